namespace ZarnGame;

/// <summary>The mark of the chest side that a player holds.</summary>
public abstract class AbstractChestBuff : AbilityBuffBase
{
    protected AbstractChestBuff()
    {
        buffType = EBuffType.Chest;
        utilityType = EBuffUtilityType.Chest;
    }

    public abstract MapSlotChestType mapSlotChestType { get; }
}
