/*
 * Steps when the stored value is at most secondParam; if that isn't a number, unfinished progress
 * is reset instead.
 */
namespace ZarnGame;

/// <summary>Won with hardly any life left.</summary>
public sealed class MedalAchieveBase_WinWithLastHP() : BattleAchieveBase(EMissionRuleType.MedalAchieveBase_WinWithLastHP)
{
    protected override PlayerMissionDBEntity Judge(int value) => Number(excel.secondParam) is { } most ? Step(value <= most) : StepOrStartAgain(false);
}
