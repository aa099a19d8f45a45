/*
 * Keeps a dice count that is fixed at construction and reports it as additional dice, while
 * subclasses such as CarBuff add their own effects.
 */
namespace ZarnGame;

/// <summary>Its holder throws more dice.</summary>
public abstract class VehicleBuff : AbilityBuffBase
{
    protected readonly int diceCount;

    protected VehicleBuff(int diceCount)
    {
        this.diceCount = diceCount;
        utilityType = EBuffUtilityType.PositiveEquip;
    }

    public override int GetAdditionalDice() => diceCount;
}
