/*
 * Steps forward once per event whose value is at least the mission's secondParam.
 */
namespace ZarnGame;

/// <summary>An arena reached.</summary>
public sealed class MedalAchieveBase_ArenaLvUp : AmountAchieveBase
{
    public override EMedalRuleType mRuleType => EMedalRuleType.AreanaLvUp;
}
