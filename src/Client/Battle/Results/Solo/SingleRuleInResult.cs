/*
 * Shows one point rule as a title, a description and its points. Init takes the texts from the
 * rule's table row, while Show accepts any, so a line can do without a row.
 */
using Engine;

namespace ZarnGame.Client;

[NeedsRect]
public class SingleRuleInResult : Component
{
    [Part] public Text ruleTitleText = null!;
    [Part] public Text ruleDesText = null!;
    [Part] public Text acquirePointText = null!;

    public void Init(SingleBattle_PointExcelEntity rule, long points) => Show(rule.rulePointName, rule.rulePointDesc, points);

    public void Show(string title, string description, long points)
    {
        ruleTitleText.Content = title;
        ruleDesText.Content = description;
        acquirePointText.Content = $"{points}";
    }
}
