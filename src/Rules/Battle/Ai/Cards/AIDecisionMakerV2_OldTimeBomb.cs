namespace ZarnGame;

/// <summary>Values time bombs with the older formula, so that training can compare the two.</summary>
public class AIDecisionMakerV2_OldTimeBomb : AIDecisionMakerBaseV2
{
    public override float GetBuffValue(BattleModel model, PlayerBase player) => player.buffCarrier.buffDictionary.Values.Sum(
        buff => buff is TimeBombBuff bomb
            ? bomb.GetBuffPoint_Old(model, player)
            : buff.GetBuffPoint(model, player) * PositionTerms.GrowthOf(buff, player));
}
