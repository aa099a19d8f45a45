/*
 * Adds value to the CardEffectRatio of the wanted cards that the base picks out.
 */
namespace ZarnGame;

public class EnhanceCardEffectBuff(SingleBattleStartingBuffDBEntity startGameBuff, int indexList) : EnhanceCardBuffBase(startGameBuff, indexList)
{
    protected override void Enhance(AbstractZarnCardBase card) => card.CardEffectRatio += value;
}
