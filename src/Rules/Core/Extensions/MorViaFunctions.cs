using System.Collections;
using System.Globalization;
using System.Reflection;

namespace ZarnGame;

/// <summary>Lists as texts and back, and objects as flat lists of names and values.</summary>
public static class MorViaFunctions
{
    /// <summary>1 and 22 give ".1.22.".</summary>
    public static string ParseIntListToString(List<int> numbers) => $".{string.Concat(numbers.Select(static number => $"{number}."))}";

    public static List<int> ParseStringToIntList(string? text) =>
        string.IsNullOrEmpty(text?.Trim('.', ' ', '\'')) ? [] : [.. text.Trim('.', ' ', '\'').Split('.').Select(int.Parse)];

    /// <summary>Parses the numbers between colons, skipping pieces that aren't numbers.</summary>
    public static List<int> ReadNumbers(string? text)
    {
        var numbers = new List<int>();
        foreach (var piece in (text ?? "").Split(':'))
            if (int.TryParse(piece, CultureInfo.InvariantCulture, out int number)) numbers.Add(number);
        return numbers;
    }

    /// <summary>The pieces between colons; line breaks and empty pieces don't count.</summary>
    public static List<string> StringToStringList(string? text) => CellConverter.StringToStringList(text ?? "");

    /// <summary>Flattens an object for analytics: each plain value, named by its member path.</summary>
    public static (string Name, string Value)[] ObjectToParamArray(object? value)
    {
        var parameters = new List<(string, string)>();
        PutParamToList(parameters, value, "");
        return [.. parameters];
    }

    public static void PutParamToList(List<(string Name, string Value)> parameters, object? value, string path)
    {
        switch (value)
        {
            case null:
                return;
            case IDictionary map:
                foreach (DictionaryEntry entry in map) PutParamToList(parameters, entry.Value, $"{path}[{entry.Key}]");
                return;
            case IList list:
                for (var i = 0; i < list.Count; i++) PutParamToList(parameters, list[i], $"{path}[{i}]");
                return;
        }
        foreach (var field in value.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
        {
            var name = path == "" ? field.Name : $"{path}.{field.Name}";
            if (field.FieldType.IsPrimitive || field.FieldType.IsEnum || field.FieldType == typeof(string))
                parameters.Add((name, field.GetValue(value)?.ToString() ?? ""));
            else PutParamToList(parameters, field.GetValue(value), name);
        }
    }
}
