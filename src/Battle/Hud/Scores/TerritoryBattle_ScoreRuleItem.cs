/*
 * Writes a rule's name and passes the points of both sides to their scrolling numbers;
 * Territory_ScoreArea calls Refresh for its rows when it draws scores.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>One score rule with both players' points so far.</summary>
[NeedsRect]
public class TerritoryBattle_ScoreRuleItem : Component
{
    [Part] public Text ruleName = null!;
    [Part] public UI_ScrollingNumber myScore = null!;
    [Part] public UI_ScrollingNumber enemyScore = null!;

    public void Refresh(SingleBattle_PointExcelEntity rule, long mine, long theirs)
    {
        ruleName.Content = rule.rulePointName;
        myScore.SetNumber(mine);
        enemyScore.SetNumber(theirs);
    }
}
