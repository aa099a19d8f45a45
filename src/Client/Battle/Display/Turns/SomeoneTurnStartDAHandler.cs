/*
 * Opens a player's turn in two stages. First the tokens, life bar and step numbers change, and the
 * turn bar is shown; when that bar has gone, the countdown resumes and the inputs are refreshed,
 * with the dice last.
 */
using System.Collections;
using Engine;

namespace ZarnGame;

/// <summary>A player's turn is announced; then his time runs and he can act.</summary>
public class SomeoneTurnStartDAHandler : ClientDAHandlerBase<SomeoneTurnStartDA>
{
    protected override IEnumerator ExecuteDAInternal(SomeoneTurnStartDA action, ClientBattleControllerBase controller)
    {
        var current = controller.ShowTurnOf(action.playerIndex);
        DisplayerHandler.Instance.SetPlayerHPBarLayer(action.playerIndex);
        controller.CreateStepNumbers(current);
        // Sent before the announcement, so the acknowledgement doesn't wait for the bar.
        if (controller.IS_SYNCING) controller.SendAck(EAckType.StartTurn);
        controller.PerformTurnStart(current);
        TutorialRuntimeManager.StaticRecheckTutorial();
        // The countdown resumes only after this, so the announcement doesn't use up the player's
        // time.
        yield return Announce(action, controller);

        controller.RefreshTurnTime(controller.GetActionTime());
        controller.ResumeCountDown();
        controller.RefreshInputs(EUIType.Hand | EUIType.Skill);
        controller.RefreshInputs(EUIType.Info);
        // Comes after the refresh of the hand and is awaited before the dice are refreshed.
        yield return HandUsability.Show(action.playerIndex);
        controller.RefreshInputs(EUIType.StartTurn | EUIType.Dice);
        FinishHandler(action);
    }

    private static Task Announce(SomeoneTurnStartDA action, ClientBattleControllerBase controller)
    {
        var model = controller.runtimeModel;
        var isSelf = controller.IsSelf(action.playerIndex);
        // Turns the bar's callback into a task that the routine can wait for. The bar must call it
        // just once: a second SetResult throws, and without a call the turn never opens.
        var hasGone = new TaskCompletionSource();
        OverlapUIManager.Instance.ShowBar<TurnStartEffect>().Init(
            isSelf, model.players[action.playerIndex], model.turnCount, model.players.Count, hasGone.SetResult);
        return hasGone.Task;
    }
}
