/*
 * Lists a stage's scoring rules under a common title. Init looks up each rule by its index and
 * drops those not found; if none is left, it hides the whole block.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The rules by which a stage's battles score.</summary>
[NeedsRect]
public class TerritoryRuleUI : Component
{
    [Part] public Text ruleBigTitleText = null!;
    [Part] public TerritoryRuleItemUI rulePattern = null!;

    [NotCopied] private readonly List<TerritoryRuleItemUI> rows = [];

    public void Init(TerritoryStageExcelEntity stage)
    {
        List<SingleBattle_PointExcelEntity> rules =
            [.. Enumerable.Range(0, stage.singleBattleRuleExcelIDs.Count).Select(stage.GetRuleExcel).OfType<SingleBattle_PointExcelEntity>()];
        // Set in both cases, so the block comes back when a later stage has rules.
        Object.Active = rules.Count > 0;
        if (rules.Count == 0) return;

        ruleBigTitleText.Content = stage.GetBattleRuleDescription();
        rows.Fill(rulePattern, rules, static (row, rule) => row.SetText(rule.rulePointName, rule.rulePointDesc));
    }
}
