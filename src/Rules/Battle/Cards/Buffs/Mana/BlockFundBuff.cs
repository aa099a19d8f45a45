namespace ZarnGame;

/// <summary>Its holder's turns start without income, from the next one on.</summary>
public class BlockFundBuff : AbilityBuffBase
{
    public BlockFundBuff(int roundCount)
    {
        this.roundCount = roundCount;
        mBuffSustainRule = EBuffSustainRule.TurnEnd;
        buffType = EBuffType.BlockFunds;
        StartsNextTurn = true;
    }

    /// <summary>The turns that are still to start without income.</summary>
    public int TurnsToCome => StartsNextTurn ? roundCount : roundCount - 1;

    public override bool GrowsWithItsNumbers => true;

    /// <summary>No turns follow the last round, so nothing is lost then.</summary>
    public override float GetBuffPoint(BattleModel battleModel, PlayerBase player) =>
        -PositionTerms.PointsPerMana * Enumerable.Range(battleModel.turnCount + 1, TurnsToCome)
            .Where(static round => round <= GameDefinitions.Instance.GAME_MAX_ROUND).Sum(ManaExcelManager.Instance.GetManaGained);
}
