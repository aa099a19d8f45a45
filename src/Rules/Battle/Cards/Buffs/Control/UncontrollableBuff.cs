/*
 * Takes control from its holder but, unlike SleepWalkBuff, doesn't itself block slot effects.
 */
namespace ZarnGame;

public class UncontrollableBuff : AbilityBuffBase
{
    public UncontrollableBuff(int roundCount)
    {
        this.roundCount = roundCount;
        buffType = EBuffType.ControlRelated;
        utilityType = EBuffUtilityType.Negative;
    }

    public override bool AbleToControlChar() => false;
}
