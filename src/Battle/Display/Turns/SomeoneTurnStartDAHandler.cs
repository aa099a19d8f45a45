/*
 * Opens a turn in a fixed order: tokens, health bars and music, then the banner, the clock and the
 * hand, the flying mana, and last the dice. The coroutine waits for the banner and for the mana
 * number, each through a flag that the display's callback sets, so a callback that never came
 * would stop the turn here. Without an input panel the mana flight is left out and the rest still
 * runs.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A player's turn is announced; then their time runs and they can act.</summary>
public class SomeoneTurnStartDAHandler : ClientDAHandlerBase<SomeoneTurnStartDA>
{
    private const float ManaTime = 0.5f;

    /// <summary>The turn plate is at the screen's upper edge, so the number starts below it and has room to rise.</summary>
    private static readonly Vector3 BelowPlate = new(0, -130, 0);

    protected override IEnumerator ExecuteDAInternal(SomeoneTurnStartDA action, ClientBattleControllerBase controller)
    {
        var current = controller.ShowTurnOf(action.playerIndex);
        DisplayerHandler.Instance.SetPlayerHPBarLayer(action.playerIndex);
        controller.CreateStepNumbers();
        controller.PlayMusic();
        // Sent before the banner, so the wait for it doesn't hold back the server.
        if (controller.IS_SYNCING) controller.SendAck(EAckType.StartTurn);
        if (controller.IsSelf(action.playerIndex)) DisplayerHandler.Instance.SetEffect(TriggerEvent.OwnTurn);
        controller.PerformTurnStart(current);
        var panel = controller.GetInputPanel();
        if (panel != null)
        {
            // Stays false while the banner is awaited and is set again below, so no early exit may
            // come between the two.
            panel.isNotPlayingTurnStart = false;
            panel.playerInfoRootPanel.RefreshBattleInfo();
        }

        IScreenSurroundings.Current.RecheckLessons();
        yield return Announce(action, controller);

        // The time is read after the announcement, so the countdown resumes with a fresh value and
        // not one from before the banner.
        controller.RefreshTurnTime(controller.GetActionTime());
        controller.ResumeCountDown();
        controller.RefreshInputs(EUIType.Hand | EUIType.Skill);
        if (panel != null)
        {
            panel.isNotPlayingTurnStart = true;
            yield return FlyMana(action, panel.playerInfoRootPanel);
        }

        controller.RefreshInputs(EUIType.Info);
        HandUsability.Show(action.playerIndex);
        controller.RefreshInputs(EUIType.StartTurn | EUIType.Dice);
        FinishHandler(action);
    }

    /// <summary>The turn's mana flies from the turn plate to the player's counter.</summary>
    private IEnumerator FlyMana(SomeoneTurnStartDA action, BattlePlayerInfoRootPanel blocks)
    {
        // Counts two levels: the turn's own mana actions and the mana actions directly under them.
        // An income of 3 with bonuses of 1 and 2 gives 6; anything nested deeper is not added.
        var gain = action.subActions.OfType<ModifyManaDA>().Sum(static income => income.displayManaValue + BonusesOn(income));
        if (gain == 0 || !displayController.ShouldShowUI) yield break;

        var plate = blocks.turnInfo_TOP.Object.Active ? blocks.turnInfo_TOP : blocks.turnInfo_LEFT;
        // The offset is in the text's own space, so it scales with the panel. A plate without a
        // mana text starts the number from its turn text.
        var start = (plate.gainManaText != null ? plate.gainManaText.Transform : plate.turnText.Transform).TransformPoint(BelowPlate);
        var isOver = false;
        DisplayerHandler.Instance.ShowValueUIToUI(action.playerIndex, gain, ManaTime, start, EWordType.Mana_Add, () => isOver = true);
        yield return Wait.Until(() => isOver);
    }

    private static int BonusesOn(ModifyManaDA income) => income.subActions.OfType<ModifyManaDA>().Sum(static bonus => bonus.displayManaValue);

    /// <summary>
    /// Ends when the banner reports that it has gone. An open popup skips the banner, and the turn
    /// goes on at once.
    /// </summary>
    private static IEnumerator Announce(SomeoneTurnStartDA action, ClientBattleControllerBase controller)
    {
        // Bars lie above popups, and the banner would hide the question or the options that the player is reading.
        if (OverlapUIManager.Instance.currentPopup is { IsShow: true }) yield break;
        yield return Wait.Until(static () => !DisplayerHandler.Instance.IsNumberBeingRead);
        var model = controller.runtimeModel;
        var isSelf = controller.IsSelf(action.playerIndex);
        var hasGone = false;
        OverlapUIManager.Instance.ShowBar<TurnStartEffect>().Init(
            isSelf, model.players[action.playerIndex], model.turnCount, model.players.Count, () => hasGone = true);
        yield return Wait.Until(() => hasGone);
    }
}
