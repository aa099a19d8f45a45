/*
 * Shows one rule's title and detail as given; TerritoryRuleUI fills a row for each rule.
 */
using Engine;

namespace ZarnGame.Client;

[NeedsRect]
public class TerritoryRuleItemUI : Component
{
    [Part] public Text titleText = null!;
    [Part] public Text detailText = null!;

    public void SetText(string title, string detail)
    {
        titleText.Content = title;
        detailText.Content = detail;
    }
}
