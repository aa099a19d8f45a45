using System.Collections;

namespace ZarnGame.Client;

/// <summary>
/// A player has left before the end. For the one at this device the battle is over, so the handler doesn't report and nothing more is shown;
/// the others play on.
/// </summary>
public class PlayerLeaveDAHandler : ClientDAHandlerBase<PlayerLeaveDA>
{
    protected override IEnumerator ExecuteDAInternal(PlayerLeaveDA action, ClientBattleControllerBase controller)
    {
        if (controller.GetSelfPlayerBase()?.info.playerAccountId != action.playerKey)
        {
            FinishHandler(action);
            yield break;
        }
        controller.RefreshInputs(EUIType.GameOver);
        if (controller.GetInputPanel() is { } panel) yield return panel.LeaveScreen();
        DisplayerHandler.Instance.OnGameFinish();
        controller.finishTime = TimeControl.GetNowTime();
        var result = new ResultOpening(controller, hasLeft: true);
        yield return result.Show(end: null);
        if (result.IsMissing) yield break;
        controller.PlayerLeaveBeforeGameOver(action.playerKey);
        StopWatching();
        if (controller is ClientRoomBattleController) ConnectionController.Instance.SendLeaveBattleRoomRequest();
        CustomWebLog.Send("Fight", "End", null);
    }
}
