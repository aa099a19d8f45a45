/*
 * Adds value to the AttackRatio of the wanted cards that the base picks out.
 */
namespace ZarnGame;

public class EnhanceDamageBuff(SingleBattleStartingBuffDBEntity startGameBuff, int indexList) : EnhanceCardBuffBase(startGameBuff, indexList)
{
    protected override void Enhance(AbstractZarnCardBase card) => card.AttackRatio += value;
}
