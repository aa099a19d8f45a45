/*
 * Extends the streak when the stored count is 1; another value restarts it unless already reached.
 */
namespace ZarnGame;

/// <summary>Battles won in a row.</summary>
public sealed class MedalAchieveBase_ContinuousWin() : BattleAchieveBase(EMissionRuleType.MedalAchieveBase_ContinuousWin)
{
    protected override PlayerMissionDBEntity Judge(int value) => StepOrStartAgain(value == 1);
}
