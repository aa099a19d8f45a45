namespace ZarnGame;

/// <summary>Its holder's turns start without income.</summary>
public class BlockFundBuff : AbilityBuffBase
{
    public BlockFundBuff(int roundCount)
    {
        this.roundCount = roundCount;
        buffType = EBuffType.BlockFunds;
    }
}
