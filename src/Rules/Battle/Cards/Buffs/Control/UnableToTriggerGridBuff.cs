/*
 * Blocks its holder's slot effects but, unlike SleepWalkBuff, doesn't itself take away control.
 */
namespace ZarnGame;

public class UnableToTriggerGridBuff : AbilityBuffBase
{
    public UnableToTriggerGridBuff(int roundCount)
    {
        this.roundCount = roundCount;
        buffType = EBuffType.ControlRelated;
        utilityType = EBuffUtilityType.Negative;
    }

    public override bool AbleToTriggerGrid() => false;
}
