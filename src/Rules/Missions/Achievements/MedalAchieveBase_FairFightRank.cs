namespace ZarnGame;

/// <summary>A place in the fair-fight event.</summary>
public sealed class MedalAchieveBase_FairFightRank : RankAchieveBase
{
    public override EMedalRuleType mRuleType => EMedalRuleType.PVPFairFight;
}
