/*
 * Covers both sides of a meeting: the holder's own move goes through Ramming.Meet, another
 * player's move through OnOtherPlayerPassBy.
 */
namespace ZarnGame;

/// <summary>Gives mana whenever the holder and an enemy meet on a slot.</summary>
public class AdditionalManaOnPassingEnemy(SingleBattleStartingBuffDBEntity startGameBuff, int indexList) : ManaBonusBuffBase(startGameBuff, indexList)
{
    public override List<DisplayActionBase>? OnPlayerMoveThrough(BattleModel model) =>
        Ramming.Meet(buffCarrier.ownerPlayer, model, (_, _) => [Pay(buffCarrier.ownerPlayer.playerIndex)]);

    /// <summary>
    /// The mana goes to the holder, not the walker, and a passing ally brings none.
    /// </summary>
    public override List<DisplayActionBase>? OnOtherPlayerPassBy(BattleModel model, PlayerBase walkingPlayer) =>
        walkingPlayer.IsAllyOf(buffCarrier.ownerPlayer) ? [] : [Pay(buffCarrier.ownerPlayer.playerIndex)];
}
