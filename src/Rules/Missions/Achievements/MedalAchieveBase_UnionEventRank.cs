namespace ZarnGame;

/// <summary>The union's place in its event.</summary>
public sealed class MedalAchieveBase_UnionEventRank : RankAchieveBase
{
    public override EMedalRuleType mRuleType => EMedalRuleType.UnionEvent;
}
