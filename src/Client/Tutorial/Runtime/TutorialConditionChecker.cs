/*
 * Decides whether a tree node may run, which the runtime manager asks both to find the next leaf
 * and to see whether the current one is over. A node's test mode comes first, then its conditions,
 * then the play-once flag. For each condition, getValue turns both sides into culture-independent
 * text and CompareFunction applies the rule to the two texts.
 */
using System.Globalization;
using Engine;

namespace ZarnGame.Client;

/// <summary>Decides conditions, and with them whether a node is viable.</summary>
public static class TutorialConditionChecker
{
    private const string DateFormat = "yyyy-MM-dd HH:mm:ss";

    private static readonly IReadOnlyList<string> DateFormats = [DateFormat, "yyyy-MM-dd"];

    /// <summary>
    /// All conditions must hold, and a node without any passes. A test mode other than Normal skips
    /// the play-once flag as well, so a leaf set to AlwaysSuccess never meets its finish condition.
    /// </summary>
    public static bool isViableCondition(this TutorialDataNode node)
    {
        if (node.testMode != EConditionTestRule.Normal) return node.testMode == EConditionTestRule.AlwaysSuccess;
        foreach (var condition in node.conditions)
        {
            var holds = CheckCondition(condition);
            if (node.DisplayConditionLog) Log.Info($"Check Tutorial Node [{(node as TutorialDataLeaf)?.prefabName}]   {holds} condition ( {condition} )");
            if (!holds) return false;
        }
        // FinishLeaf sets this flag under the leaf's prefabName, so leaves that share a name also
        // share the flag.
        return node is not TutorialDataLeaf { OnlyPlayOnce: true } leaf
            || !ClientDataController.Instance.clientLocalData.tempFlagTable.ContainsKey(leaf.prefabName);
    }

    public static bool isFinishConditionMet(this TutorialDataLeaf leaf) => !leaf.isViableCondition();

    public static bool CheckCondition(TutorialCondition condition) =>
        CompareFunction(getValue(condition.value1_Type, condition.value1_Index),
            getValue(condition.value2_Type, condition.value2_Index), condition.compareRule);

    /// <returns><c>null</c> if the value doesn't exist.</returns>
    public static string? getValue(ETutorialConditionType eType, string index) => TutorialVocabulary.Values.GetValueOrDefault(eType)?.Invoke(index) switch
    {
        DateTime time => time.ToString(DateFormat, CultureInfo.InvariantCulture),
        IFormattable number => number.ToString(null, CultureInfo.InvariantCulture),
        var other => other?.ToString(),
    };

    /// <summary>Equality compares texts; order compares two numbers or two dates. Both fail if a value is <c>null</c>.</summary>
    public static bool CompareFunction(string? value1, string? value2, EComapreRule compareRule) => compareRule switch
    {
        EComapreRule.Value1_HasData => value1 is not null,
        EComapreRule.Value1_HasNoData => value1 is null,
        EComapreRule.Value2_HasData => value2 is not null,
        EComapreRule.Value2_HasNoData => value2 is null,
        EComapreRule.BothValue_HasData => value1 is not null && value2 is not null,
        EComapreRule.BothValue_HasNoData => value1 is null && value2 is null,
        _ when value1 is null || value2 is null => false,
        EComapreRule.Equal => value1 == value2,
        EComapreRule.NotEqual => value1 != value2,
        EComapreRule.Larger => Order(value1, value2) > 0,
        EComapreRule.Lesser => Order(value1, value2) < 0,
        EComapreRule.LargerOrEqual => Order(value1, value2) >= 0,
        EComapreRule.LesserOrEqual => Order(value1, value2) <= 0,
        _ => false,
    };

    /// <summary>
    /// Numbers are tried before dates. A mixed or unreadable pair gives null, and comparing null
    /// with 0 is false for all four order rules. "10" is larger than "9" here, though not as text;
    /// "1" and "1.0" satisfy LargerOrEqual but not Equal.
    /// </summary>
    private static int? Order(string value1, string value2) =>
        (Number(value1), Number(value2)) is ({ } a, { } b) ? a.CompareTo(b)
        : (Date(value1), Date(value2)) is ({ } earlier, { } later) ? earlier.CompareTo(later)
        : null;

    /// <summary>
    /// The style allows a sign, a decimal point and an exponent but no thousands separators, so
    /// "1,000" is no number.
    /// </summary>
    private static double? Number(string text) => double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : null;

    /// <summary>
    /// Only the two exact formats count; a date without a time means midnight.
    /// </summary>
    private static DateTime? Date(string text) =>
        DateTime.TryParseExact(text, [.. DateFormats], CultureInfo.InvariantCulture, DateTimeStyles.None, out var date) ? date : null;
}
