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
        if (controller.IS_SYNCING) controller.SendAck(EAckType.StartTurn);
        controller.PerformTurnStart(current);
        TutorialRuntimeManager.StaticRecheckTutorial();
        yield return null;

        controller.RefreshTurnTime(controller.GetActionTime());
        controller.ResumeCountDown();
        controller.RefreshInputs(EUIType.Hand | EUIType.Skill);
        controller.RefreshInputs(EUIType.Info);
        controller.RefreshInputs(EUIType.StartTurn | EUIType.Dice);
        FinishHandler(action);
    }
}
