using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>The battle is over: one side cheers, then the result takes the stage's place.</summary>
public class GameOverDAHandler : ClientDAHandlerBase<GameOverDA>
{
    protected override IEnumerator ExecuteDAInternal(GameOverDA action, ClientBattleControllerBase controller)
    {
        yield return Announce(action, controller);
        if (controller.IS_TUTORIAL_BATTLE) controller.finishBattleEvent = TutorialConclusion.Of(controller, action);
        var result = new ResultOpening(controller, hasLeft: false);
        yield return result.Show(action);
        if (result.IsMissing) yield break;
        controller.GameOver(action);
        FinishHandler(action);
        CustomWebLog.Send("Fight", "End", null);
    }

    /// <summary>Ends when the game-over bar has been shown and the player's panel has left.</summary>
    internal static IEnumerator Announce(GameOverDA action, ClientBattleControllerBase controller)
    {
        var (manager, display) = (Screens, DisplayerHandler.Instance);
        controller.RefreshInputs(EUIType.GameOver);
        manager.ClosePopupDirectly<MapSlotTipPopup>();
        var winnerRace = WinnerFor(controller, action);
        if (controller.GetSelfPlayerBase() is { } self) AudioManager.Instance.PlayBattleOver(winnerRace < 0 ? null : winnerRace == self.info.belongRace);

        var isAnnounced = false;
        manager.ShowBar<GameOverBar>(() => isAnnounced = true);
        // The camera may still be on whoever gave up, and the winner out of sight.
        controller.StartRoutine(controller.ZoomOut());
        if (!action.isTimeUp) display.SetWinner(controller, winnerRace);
        if (controller.GetInputPanel() is { } panel) yield return panel.LeaveScreen();
        display.OnGameFinish();
        yield return Wait.Until(() => isAnnounced);

        controller.finishTime = TimeControl.GetNowTime();
    }

    /// <summary>In a scored boss fight the player wins however it ends.</summary>
    private static int WinnerFor(ClientBattleControllerBase controller, GameOverDA action) =>
        controller.battleSetting.gameMode is EGameMode.PvAISpecialSingleMode or EGameMode.GuildBossFight && controller.GetSelfPlayerBase() is { } self
            ? self.info.belongRace
            : action.winnerRace;
}
