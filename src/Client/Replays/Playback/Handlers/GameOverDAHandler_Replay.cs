/*
 * Resets the speed, plays the end announcement, and opens the result once the bar reports that it
 * is done. The result comes last because its popup removes this battle's stage on covering it, so
 * the action is finished before.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>The end of a replay: nobody at this device has lost, and no conclusion is awaited.</summary>
public class GameOverDAHandler_Replay : ClientDAHandlerBase_Replay<GameOverDA>
{
    protected override IEnumerator ExecuteDAInternal(GameOverDA action, ClientBattleControllerBase controller)
    {
        var replay = (ClientReplayBattleController)controller;
        replay.SetSpeed(1);
        replay.RefreshInputs(EUIType.GameOver);
        var isAnnounced = false;
        Screens.ShowBar<GameOverBar>(() => isAnnounced = true);
        replay.PlayFanfare();
        replay.StartRoutine(replay.ZoomOut());
        // A battle that ran out of time sets no winner.
        if (!action.isTimeUp) DisplayerHandler.Instance.SetWinner(replay, action.winnerRace);
        DisplayerHandler.Instance.OnGameFinish();
        yield return Wait.Until(() => isAnnounced);
        Screens.HideBar<GameOverBar>();
        replay.GameOver(action);
        FinishHandler(action);
        replay.ShowBattleResult();
    }
}
