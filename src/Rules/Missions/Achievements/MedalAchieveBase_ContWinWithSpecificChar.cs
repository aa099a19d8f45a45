namespace ZarnGame;

/// <summary>Battles won with a character in a row. They are counted like single ones.</summary>
public sealed class MedalAchieveBase_ContWinWithSpecificChar : MedalAchieveBase
{
    public override EMedalRuleType mRuleType => EMedalRuleType.BattleWinRelated;

    public override PlayerMissionDBEntity? HandleAchieveWithBattle(Dictionary<EMissionRuleType, Dictionary<string, int>> storedAchieveProgress) =>
        CountOf(storedAchieveProgress, EMissionRuleType.MedalAchieveBase_WinWithSpecificChar, excel.secondParam) is { } value
            ? StepOrStartAgain(value == 1)
            : null;
}
