/*
 * Parse picks a converter by the member's type, and the StringTo methods can also be called
 * singly. Numbers and dates are read with the invariant culture, so a sheet gives the same values
 * on every machine. For a general list, ParseList splits the cell and hands each part back to
 * Parse.
 */
using System.Globalization;
using Morvia.Core.Data;

namespace Morvia.Game.Entity;

/// <summary>Turns the text of a sheet's cell into the value of a member. A text that does not fit is a <see cref="FormatException"/>.</summary>
public static class CellConverter
{
    /// <summary>
    /// A text without a time of day gives midnight.
    /// </summary>
    private static readonly string[] DateFormats = ["yyyy-MM-dd HH:mm:ss", "yyyy-MM-dd HH:mm", "yyyy-MM-dd"];

    public static int StringToInt(string text) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int value) ? value : throw Unfit(text, "a whole number");

    /// <summary>
    /// TryParse also accepts NaN and infinity, and turns a number that is too large into infinity,
    /// so the result must be checked as finite.
    /// </summary>
    public static float StringToFloat(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float value) && float.IsFinite(value)
            ? value
            : throw Unfit(text, "a number");

    public static bool StringToTFBool(string text) =>
        text.Equals("TRUE", StringComparison.OrdinalIgnoreCase) ? true
        : text.Equals("FALSE", StringComparison.OrdinalIgnoreCase) ? false
        : throw Unfit(text, "TRUE or FALSE");

    /// <summary>By member name alone: a number would hide a typing mistake.</summary>
    public static object StringToEnumObject(string text, Type enumType) =>
        Enum.IsDefined(enumType, text) ? Enum.Parse(enumType, text) : throw Unfit(text, $"a member of {enumType.Name}");

    /// <summary>
    /// Line breaks are removed before the split, so they join text and don't separate items. Empty
    /// parts are dropped: "a::b" gives two items, and an empty cell an empty list.
    /// </summary>
    public static List<string> StringToStringList(string text) =>
        [.. text.Replace("\r", "").Replace("\n", "").Split(':', StringSplitOptions.RemoveEmptyEntries)];

    public static List<int> StringToIntList(string text) => [.. StringToStringList(text).Select(StringToInt)];

    /// <summary>Lists within a list: the outer one is joined by ";", the inner ones by ":".</summary>
    public static List<StringList> StringToStringLists(string text) =>
        [.. text.Split(';', StringSplitOptions.RemoveEmptyEntries).Select(part => new StringList { List = StringToStringList(part) })];

    /// <summary>"from-to", both included.</summary>
    public static IntRange StringToIntRange(string text)
    {
        // A minus sign counts as a separator too, so "-5-10" has three parts and is refused.
        var ends = text.Split('-');
        // The written end is included, while the second argument is one past it: "1-10" gives
        // IntRange(1, 11).
        return ends.Length == 2 ? new IntRange(StringToInt(ends[0]), StringToInt(ends[1]) + 1) : throw Unfit(text, "a range like 1-10");
    }

    public static DateTime StringToDateTime(string text) =>
        DateTime.TryParseExact(text, DateFormats, CultureInfo.InvariantCulture, DateTimeStyles.None, out var value)
            ? value
            : throw Unfit(text, "a date like 2026-01-31 18:00:00");

    /// <summary>
    /// The format "c" reads a time with or without days, so "06:30:00" fits as well.
    /// </summary>
    public static TimeSpan StringToTimeSpan(string text) =>
        TimeSpan.TryParseExact(text, ["c", @"d\.hh\:mm\:ss"], CultureInfo.InvariantCulture, out var value)
            ? value
            : throw Unfit(text, "a time like 1.06:30:00");

    /// <summary>Reads the text by the type it is for.</summary>
    public static object Parse(string text, Type type)
    {
        if (type == typeof(string)) return text;
        if (type == typeof(int)) return StringToInt(text);
        if (type == typeof(float)) return StringToFloat(text);
        if (type == typeof(bool)) return StringToTFBool(text);
        if (type == typeof(long)) return long.Parse(text, NumberStyles.Integer, CultureInfo.InvariantCulture);
        if (type == typeof(IntRange)) return StringToIntRange(text);
        // Must stay ahead of the general list case, which would split at ":" and then find no
        // converter for StringList.
        if (type == typeof(List<StringList>)) return StringToStringLists(text);
        if (type == typeof(byte)) return (byte)StringToInt(text);
        if (type == typeof(DateTime)) return StringToDateTime(text);
        if (type == typeof(TimeSpan)) return StringToTimeSpan(text);
        if (type.IsEnum) return StringToEnumObject(text, type);
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>)) return ParseList(text, type);
        throw new NotSupportedException($"No sheet converter for {type}");
    }

    private static System.Collections.IList ParseList(string text, Type type)
    {
        // The element type is known only at run time, so the list is made by reflection and filled
        // through the untyped IList.
        var list = (System.Collections.IList)Activator.CreateInstance(type)!;
        // For List<int>, "3:5" is split into "3" and "5", and each is parsed as an int.
        foreach (var part in StringToStringList(text)) list.Add(Parse(part, type.GenericTypeArguments[0]));
        return list;
    }

    /// <summary>
    /// Returns the exception and leaves the throwing to the caller, so that it fits into a throw
    /// expression.
    /// </summary>
    private static FormatException Unfit(string text, string wanted) => new($"\"{text}\" is not {wanted}");
}
