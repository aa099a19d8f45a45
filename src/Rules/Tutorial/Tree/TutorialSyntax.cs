using System.Text.RegularExpressions;

namespace ZarnGame;

/// <summary>Reads conditions and actions as the tree's files and the leaves' templates write them. Mistakes throw <see cref="FormatException"/>.</summary>
public static partial class TutorialSyntax
{
    /// <summary>Splits at blanks; quotation marks hold a word together.</summary>
    public static string[] Words(string line) => [.. Word().Matches(line).Select(static match => match.Value.Replace("\"", ""))];

    /// <summary>"PlayerLevel >= 3", "ServerFlag[MentionShop] missing". On the right, a word that is no condition type stands for itself.</summary>
    public static TutorialCondition ReadCondition(ReadOnlySpan<string> words)
    {
        var (rule, right) = words switch
        {
            [_, "present"] => (EComapreRule.Value1_HasData, ""),
            [_, "missing"] => (EComapreRule.Value1_HasNoData, ""),
            [_, "=", var value] => (EComapreRule.Equal, value),
            [_, "!=", var value] => (EComapreRule.NotEqual, value),
            [_, ">", var value] => (EComapreRule.Larger, value),
            [_, "<", var value] => (EComapreRule.Lesser, value),
            [_, ">=", var value] => (EComapreRule.LargerOrEqual, value),
            [_, "<=", var value] => (EComapreRule.LesserOrEqual, value),
            _ => throw new FormatException("a condition is a value followed by present or missing, or two values with = != < <= > >= between them"),
        };
        var first = ReadValue(words[0]) ?? throw new FormatException($"{words[0]} is no condition type");
        var second = ReadValue(right) ?? (right.Contains('[')
            ? throw new FormatException($"{right} is no condition type")
            : (ETutorialConditionType.FixedValue, right));
        return new() { value1_Type = first.Type, value1_Index = first.Index, compareRule = rule, value2_Type = second.Item1, value2_Index = second.Item2 };
    }

    /// <summary>The action's type, then "@name" if it acts on an object, then up to three parameters.</summary>
    public static TutorialActionData ReadAction(ReadOnlySpan<string> words)
    {
        if (words.IsEmpty || Member<ETutorialActionType>(words[0]) is not { } type) throw new FormatException($"\"{string.Join(' ', words)}\" is no action");
        var target = words is [_, ['@', .. var name], ..] ? name : "";
        string[] values = [.. words[(target == "" ? 1 : 2)..], "", "", ""];
        if (values.Length > 6) throw new FormatException("an action has at most three parameters");
        return new() { actionType = type, objParam = target, strParam1 = values[0], strParam2 = values[1], strParam3 = values[2] };
    }

    /// <summary>Actions separated by semicolons.</summary>
    public static List<TutorialActionData> ReadActions(string text) =>
        [.. text.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(static action => ReadAction(Words(action)))];

    private static (ETutorialConditionType Type, string Index)? ReadValue(string word)
    {
        var parts = word.TrimEnd(']').Split('[', 2);
        return Member<ETutorialConditionType>(parts[0]) is { } type ? (type, parts.ElementAtOrDefault(1) ?? "") : null;
    }

    /// <summary>By name only: a number is a fixed value.</summary>
    private static T? Member<T>(string name) where T : struct, Enum => Enum.IsDefined(typeof(T), name) ? Enum.Parse<T>(name) : null;

    [GeneratedRegex("(\"[^\"]*\"|\\S)+")]
    private static partial Regex Word();
}
