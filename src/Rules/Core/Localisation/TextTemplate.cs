using System.Text.RegularExpressions;

namespace ZarnGame;

public static partial class TextTemplate
{
    private const char NoBreakSpace = '\u00A0';

    /// <summary>
    /// Fills {0}, {1} … of a localised text and keeps its words on one line. Unlike string.Format it takes any text:
    /// a place without argument and stray braces stay as they are.
    /// </summary>
    public static string Fill(string template, IReadOnlyList<string?> arguments) =>
        Places().Replace(template.Replace(' ', NoBreakSpace), place =>
            int.TryParse(place.Groups[1].ValueSpan, out int index) && index < arguments.Count
                ? arguments[index] ?? "" : place.Value);

    [GeneratedRegex(@"\{(\d+)\}")]
    private static partial Regex Places();
}
