/*
 * Counts battles whose stored value for the character in secondParam is 1, without requiring them
 * to be consecutive.
 */
namespace ZarnGame;

/// <summary>Battles won with a character.</summary>
public sealed class MedalAchieveBase_WinWithSpecificChar : MedalAchieveBase
{
    public override EMedalRuleType mRuleType => EMedalRuleType.BattleWinRelated;

    /// <summary>
    /// Any other value gives null before the goal is reached, and the unchanged record afterwards.
    /// </summary>
    public override PlayerMissionDBEntity? HandleAchieveWithBattle(Dictionary<EMissionRuleType, Dictionary<string, int>> storedAchieveProgress) =>
        CountOf(storedAchieveProgress, EMissionRuleType.MedalAchieveBase_WinWithSpecificChar, excel.secondParam) is { } value && (value == 1 || IsReached)
            ? Step(value == 1)
            : null;
}
