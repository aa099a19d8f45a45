using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>Ends the game once the player has confirmed the reward; at once if none is shown.</summary>
public class GameOverDAHandler_RewardMap : ClientDAHandlerBase_RewardMap<GameOverDA>
{
    protected override IEnumerator ExecuteDAInternal(GameOverDA action, ClientBattleControllerBase controller)
    {
        StopWatching();
        var panel = RewardMapInputPanel.Instance;
        yield return Wait.Until(() => panel.CanPlayGameOver || !panel.gainRewardSubPanel.Active);
        controller.GameOver(action);
    }
}
