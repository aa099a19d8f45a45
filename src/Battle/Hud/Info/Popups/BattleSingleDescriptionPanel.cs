using Engine;

namespace ZarnGame.Battle;

/// <summary>The picture and description of a card rule, a slot, a wonder or an NPC.</summary>
[NeedsRect]
public partial class BattleSingleDescriptionPanel : Component
{
    [Part] public Image iconImage = null!;

    /// <summary>Lies over the middle of slots that have more than one picture.</summary>
    public RawImage? centerImage;
    [Part] public Text rangeText = null!;
    [Part] public Text titleText = null!;
    [Part] public Text descText = null!;

    public void SetData_DistanceRule(DistanceStruct distance) =>
        Show(CardRuleExcelManager.Instance.GetDistanceExcel(distance.rule), $"{distance.range}", rule =>
            rule.GetDisplayString(distance.range, isAreaRect: false));

    /// <summary>A square is described by its sides: range 1 is 3x3.</summary>
    public void SetData_AreaRule(DistanceStruct area)
    {
        var isSquare = area.rule is EDistanceRule.RectangleDistance;
        var side = (2 * area.range) + 1;
        var range = area.range == 0 ? "" : isSquare ? $"{side}x{side}" : $"{area.range}";
        Show(CardRuleExcelManager.Instance.GetAreaExcel(area), range, rule => rule.GetDisplayString(area.range, isSquare));
    }

    public void SetData_TargetType(EBattleTargetType target) =>
        Show(CardRuleExcelManager.Instance.GetTargetExcel(target), "", static rule => rule.GetDisplayString());

    public void SetData_String(string text) => descText.Content = text;

    private void Show(CardRuleExcelEntity? rule, string range, Func<CardRuleExcelEntity, string> words)
    {
        if (rule is null) return;
        iconImage.Sprite = StaticDataGetter.LoadCardInfoIconImage(rule.pic);
        rangeText.Object.Active = !rule.hideRangeText;
        rangeText.Content = range;
        titleText.Content = rule.GetRuleMetaString();
        descText.Content = words(rule);
    }
}
