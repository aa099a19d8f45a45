namespace ZarnGame;

/// <summary>A win against a rival with at least the given lead in life.</summary>
public sealed class MedalAchieveBase_WinWithHPLessCondition() : BattleAchieveBase(EMissionRuleType.MedalAchieveBase_WinWithHPLessCondition)
{
    protected override PlayerMissionDBEntity Judge(int value) => Number(excel.secondParam) is { } least ? Step(value >= least) : StepOrStartAgain(false);
}
