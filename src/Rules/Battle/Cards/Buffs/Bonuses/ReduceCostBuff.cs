/*
 * Lowers the ManaOffset of the wanted card by value when it is drawn or the hand is enhanced: with
 * a value of 2, an offset of 0 becomes -2.
 */
namespace ZarnGame;

public class ReduceCostBuff(SingleBattleStartingBuffDBEntity startGameBuff, int indexList) : EnhanceCardBuffBase(startGameBuff, indexList)
{
    protected override void Enhance(AbstractZarnCardBase card) => card.ManaOffset -= value;

    /// <summary>Gained cards cost nothing anyway.</summary>
    public override List<DisplayActionBase>? OnGetAdditionCard(PlayerBase player, AbstractZarnCardBase card, BattleModel model) => null;
}
