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

    /// <summary>What a mana point that comes for sure is worth to the AI: it buys some twenty points of damage, of which the enemy dodges most.</summary>
    private const float PointsPerMana = 10;

    public override bool GrowsWithItsNumbers => true;

    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player) => roundCount * mana * PointsPerMana;

    public override List<DisplayActionBase>? OnTurnEnd(BattleModel battleModel) =>
        [new ModifyManaDA(buffCarrier.ownerPlayer.playerIndex, mana, EModifyManaSourceType.TurnEnd, false, false, true)];
}
