/*
 * Pays its mana when the buff is added, to the player who gets it.
 */
namespace ZarnGame;

public class AdditionalManaStartGameBuff(SingleBattleStartingBuffDBEntity startGameBuff, int indexList) : ManaBonusBuffBase(startGameBuff, indexList)
{
    public override List<DisplayActionBase>? OnAddThis(BattleModel model, int playerIndex) => [Pay(playerIndex)];
}
