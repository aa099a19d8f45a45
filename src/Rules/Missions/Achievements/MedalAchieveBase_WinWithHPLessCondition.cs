namespace ZarnGame;

/// <summary>Won although the other had so much more life.</summary>
public sealed class MedalAchieveBase_WinWithHPLessCondition() : BattleAchieveBase(EMissionRuleType.MedalAchieveBase_WinWithHPLessCondition)
{
    protected override PlayerMissionDBEntity Judge(int value) => Number(excel.secondParam) is { } least ? Step(value >= least) : StepOrStartAgain(false);
}
