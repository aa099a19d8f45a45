using System.Globalization;

namespace ZarnGame.Client;

/// <summary>Turns a card's parameter names and values into the content of attribute rows.</summary>
public static class AttributeTextHandler
{
    public static string Format(float value) => value.ToString("0.###", CultureInfo.InvariantCulture);

    /// <summary>A gain with its sign: "+24%", "-1".</summary>
    public static string FormatGain(float diff, string suffix) => (diff > 0 ? "+" : "") + Format(diff) + suffix;

    /// <summary>Pairs names with values and skips unused parameters.</summary>
    public static List<CardAttributeText> GetAttributeTextList(IEnumerable<string> names, IEnumerable<string> values) =>
        [.. names.Zip(values).Where(pair => IsUsed(pair.First)).Select(pair => TextOf(pair.First, pair.Second))];

    /// <summary>Splits "Name{Key}" into the name and the info key.</summary>
    public static bool TryTrimParamName(ref string name, out string info)
    {
        var (open, close) = (name.IndexOf('{'), name.IndexOf('}'));
        info = "";
        if (open < 0 || close < open) return false;
        info = name[(open + 1)..close];
        name = name[..open];
        return true;
    }

    public static List<CardAttributeText> GetCharCardAttributeList(BaseCardExcelEntity card, CharCardLevelExcelEntity level) =>
        [.. CardAttributes.OfHero(card, level).Select(attribute => attribute.ToText())];

    internal static bool IsUsed(string name) => name != "" && name != GameDefinitions.Instance.CARD_PARAMETER_NO_USE;

    internal static CardAttributeText TextOf(string name, string value)
    {
        var hasInfo = TryTrimParamName(ref name, out var info);
        return new CardAttributeText(name, value, hasInfo, info);
    }

    /// <summary>The attribute name table's row of a parameter name, which may carry an info key.</summary>
    internal static AttrNameExtendExcelEntity RowOf(string name)
    {
        TryTrimParamName(ref name, out _);
        return AttrNameExtendExcelManager.Instance.GetDataByID(name) ?? throw new KeyNotFoundException($"The attribute {name} has no name row");
    }
}
