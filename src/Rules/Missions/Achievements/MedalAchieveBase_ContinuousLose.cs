/*
 * Steps on a stored count of exactly 1, while any other count clears unfinished progress.
 */
namespace ZarnGame;

/// <summary>Battles lost in a row.</summary>
public sealed class MedalAchieveBase_ContinuousLose() : BattleAchieveBase(EMissionRuleType.MedalAchieveBase_ContinuousLose)
{
    protected override PlayerMissionDBEntity Judge(int value) => StepOrStartAgain(value == 1);
}
