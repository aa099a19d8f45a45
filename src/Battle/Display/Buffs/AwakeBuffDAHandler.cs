/*
 * Plays the SecretCounter performance for the player's hero, whose card id comes from the deck in
 * the battle's data, and finishes the action without waiting for the performance.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A player's secret has saved them from something.</summary>
public class AwakeBuffDAHandler : ClientDAHandlerBase<AwakeBuffDA>
{
    protected override IEnumerator ExecuteDAInternal(AwakeBuffDA action, ClientBattleControllerBase controller)
    {
        var hero = controller.dataModel.players[action.playerIndex].info.playerDeck.CharacterCardId;
        DisplayerHandler.Instance.PerformanceAll(hero, controller.FindCharacter(action.playerIndex, this), CharacterEvent.SecretCounter);
        FinishHandler(action);
        yield break;
    }
}
