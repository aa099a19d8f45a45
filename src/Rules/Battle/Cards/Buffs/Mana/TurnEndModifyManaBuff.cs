/*
 * Returns a mana action from the turn end hook for as long as the buff lasts; the base keeps the
 * duration, which is counted at turn ends.
 */
namespace ZarnGame;

/// <summary>Pays at the holder's next turn ends. Several add up.</summary>
public class TurnEndModifyManaBuff : AbilityBuffBase
{
    public readonly int mana;

    public TurnEndModifyManaBuff(int roundCount, int mana)
    {
        this.roundCount = roundCount;
        mBuffSustainRule = EBuffSustainRule.TurnEnd;
        this.mana = mana;
        buffType = EBuffType.TurnEndModifyMana;
        utilityType = EBuffUtilityType.Positive;
    }

    public override bool GrowsWithItsNumbers => true;

    /// <summary>
    /// All the mana still to come, in points: 3 rounds of 2 mana count as 6 times PointsPerMana.
    /// </summary>
    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player) => roundCount * mana * PositionTerms.PointsPerMana;

    public override List<DisplayActionBase>? OnTurnEnd(BattleModel battleModel) =>
        [new ModifyManaDA(buffCarrier.ownerPlayer.playerIndex, mana, EModifyManaSourceType.TurnEnd, false, false, true)];
}
