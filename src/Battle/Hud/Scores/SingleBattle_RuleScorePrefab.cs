/*
 * Writes a rule's name and passes its points to the scrolling number; SingleBattle_ScoreArea calls
 * Refresh for its rows when it draws scores.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>One score rule with its points so far.</summary>
[NeedsRect]
public class SingleBattle_RuleScorePrefab : Component
{
    [Part] public Text ruleName = null!;
    [Part] public UI_ScrollingNumber ruleScore = null!;

    public void Refresh((SingleBattle_PointExcelEntity row, long points) score)
    {
        ruleName.Content = score.row.rulePointName;
        ruleScore.SetNumber(score.points);
    }
}
