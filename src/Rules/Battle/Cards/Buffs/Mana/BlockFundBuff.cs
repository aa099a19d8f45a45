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
}
