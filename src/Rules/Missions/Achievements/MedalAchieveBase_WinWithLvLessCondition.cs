namespace ZarnGame;

/// <summary>Won although the other had so much higher levels.</summary>
public sealed class MedalAchieveBase_WinWithLvLessCondition() : BattleAchieveBase(EMissionRuleType.MedalAchieveBase_WinWithLvLessCondition)
{
    protected override PlayerMissionDBEntity Judge(int value) => Number(excel.secondParam) is { } least ? Step(value >= least) : StepOrStartAgain(false);
}
