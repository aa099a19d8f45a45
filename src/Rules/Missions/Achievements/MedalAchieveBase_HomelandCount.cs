/*
 * Gains a step whenever the reported amount is no lower than secondParam.
 */
namespace ZarnGame;

/// <summary>Decorations owned.</summary>
public sealed class MedalAchieveBase_HomelandCount : AmountAchieveBase
{
    public override EMedalRuleType mRuleType => EMedalRuleType.HomelandRelated;
}
