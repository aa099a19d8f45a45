namespace ZarnGame;

/// <summary>A win against a rival with at least the given lead in levels.</summary>
public sealed class MedalAchieveBase_WinWithLvLessCondition() : BattleAchieveBase(EMissionRuleType.MedalAchieveBase_WinWithLvLessCondition)
{
    protected override PlayerMissionDBEntity Judge(int value) => Number(excel.secondParam) is { } least ? Step(value >= least) : StepOrStartAgain(false);
}
