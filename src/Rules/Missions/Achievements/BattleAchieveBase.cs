namespace ZarnGame;

/// <summary>An achievement that counts the battle's progress stored under its rule type.</summary>
public abstract class BattleAchieveBase(EMissionRuleType rule) : MedalAchieveBase
{
    public sealed override EMedalRuleType mRuleType => EMedalRuleType.BattleWinRelated;

    public override PlayerMissionDBEntity? HandleAchieveWithBattle(Dictionary<EMissionRuleType, Dictionary<string, int>> storedAchieveProgress) =>
        CountOf(storedAchieveProgress, rule) is { } value ? Judge(value) : null;

    protected abstract PlayerMissionDBEntity Judge(int value);
}
