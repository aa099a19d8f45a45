/*
 * Turns a card's distance, area and target rules into three icons with short numbers, and keeps
 * each rule's title and words for later. SetIcon looks the rules up in the rule table, paints the
 * icons and fills the rules array; OnClick_Icon reads that array to fill a popup. The order reach,
 * area, target is shared by the array, the captions and the click index, so it must change in all
 * three together.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A card's reach, area and target as three icons. A click on one explains it.</summary>
[NeedsRect]
public class IconPanel : Component
{
    [Part] public Image distanceImage = null!;
    [Part] public Image areaImage = null!;
    [Part] public Image targetImage = null!;
    [Part] public Text distanceText = null!;
    [Part] public Text areaText = null!;

    /// <summary>Where the explanation appears.</summary>
    [Part] public RectTransform iconInfo = null!;

    /// <summary>The three rules in words, beside their icons; may be empty.</summary>
    public List<Text> captions = [];

    /// <summary>
    /// Empty until the first SetIcon; a click before that opens the popup with an empty text.
    /// </summary>
    [NotCopied] private (string Title, string Words)[] rules = [];

    public void SetIcon(BaseCardExcelEntity card) => SetIcon(card.distanceRule, card.distance, card.areaRule, card.areaDistance, card.targetType);

    public void SetIcon(EDistanceRule disRule, int disDis, EDistanceRule areaRule, int areaDis, EBattleTargetType targetType)
    {
        var table = CardRuleExcelManager.Instance;
        var (distanceExcel, areaExcel, targetExcel) = (table.GetDistanceExcel(disRule), table.GetAreaExcel(areaRule), table.GetTargetExcel(targetType));
        distanceImage.Sprite = IconOf(distanceExcel, "Rule_RectangleDistance");
        areaImage.Sprite = IconOf(areaExcel, "Rule_RectangleDistance");
        targetImage.Sprite = IconOf(targetExcel, "Rule_AnyPlayer");

        var isSquare = areaRule == EDistanceRule.RectangleDistance;
        distanceText.Content = disDis == 0 ? "" : $"{disDis}";
        // A distance of 0 leaves the text blank. A square extends to both sides of its middle, so
        // a distance of 2 gives 2 * 2 + 1 = 5 and reads 5x5.
        areaText.Content = areaDis == 0 ? "" : isSquare ? $"{2 * areaDis + 1}x{2 * areaDis + 1}" : $"{areaDis}";

        rules = [Describe(distanceExcel, disDis, false), Describe(areaExcel, areaDis, isSquare), Describe(targetExcel, 0, false)];
        // Zip stops at the shorter side, so an empty or short caption list needs no check.
        foreach (var (caption, rule) in captions.Zip(rules)) caption.Content = rule.Words;
    }

    /// <param name="i">0 reach, 1 area, 2 target.</param>
    public void OnClick_Icon(int i)
    {
        var text = i >= 0 && i < rules.Length ? $"{rules[i].Title}:\n{rules[i].Words}" : "";
        Screens.ShowBar<DescriptionPopup>().Init(iconInfo, text, EShowDirection.CopyTarget);
    }

    private static (string, string) Describe(CardRuleExcelEntity? rule, int distance, bool isSquare) =>
        rule == null ? ("", "") : (rule.GetRuleMetaString(), rule.GetDisplayString(distance, isSquare));

    /// <summary>
    /// The fallback serves two cases: no row for the rule, and a row whose picture isn't found.
    /// </summary>
    private static Sprite IconOf(CardRuleExcelEntity? rule, string fallback) =>
        rule != null && StaticDataGetter.FindAsset<Sprite>("Sprite/CardInfoIcon/", rule.pic) is { } icon
            ? icon
            : StaticDataGetter.LoadCardInfoIconImage(fallback);
}
