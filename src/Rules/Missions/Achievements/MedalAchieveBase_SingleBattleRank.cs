namespace ZarnGame;

/// <summary>A place in the scored event.</summary>
public sealed class MedalAchieveBase_SingleBattleRank : RankAchieveBase
{
    public override EMedalRuleType mRuleType => EMedalRuleType.SingleBattle;
}
