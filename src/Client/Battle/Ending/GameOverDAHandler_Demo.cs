using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>A demonstration battle has no result screen; its owner starts the next one.</summary>
public class GameOverDAHandler_Demo : ClientDAHandlerBase_Demo<GameOverDA>
{
    private const float Pause = 5;

    protected override IEnumerator ExecuteDAInternal(GameOverDA action, ClientBattleControllerBase controller)
    {
        StopWatching();
        DisplayerHandler.Instance.SetWinner(controller, action.winnerRace);
        DisplayerHandler.Instance.OnGameFinish();
        yield return Wait.Seconds(Pause);
        controller.GameOver(action);
    }
}
