using System.Text.RegularExpressions;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Finds lines that begin where Chinese texts must not be divided.</summary>
internal static partial class ChineseLines
{
    /// <summary>Where a line has to end earlier than the layout ends it; -1 when all lines are right.</summary>
    public static int FindBreak(string text, TextLayout layout)
    {
        // With tags, the layout counts other characters than the text has.
        if (layout.Text.Length != text.Length) return -1;
        var fallback = -1;
        for (var line = 1; line < layout.Lines.Length; line++)
        {
            var (before, start) = (layout.Lines[line - 1].Start, layout.Lines[line].Start);
            if (start >= text.Length || text[start - 1] == '\n') continue;

            // A break at the start of the line before would change nothing, for ever.
            if (StartOfWhole(text, start) is var whole && whole > before && whole < start) return whole;
            if (!CantBeFront(text[start])) continue;
            var ending = PunctuationAtEnd().Match(text, before, start - before);
            if (ending.Success)
            {
                if (ending.Index > before) return ending.Index;
            }
            else if (start - 1 > before) fallback = start - 1;
        }
        return fallback;
    }

    /// <summary>Where the number or word begins that the line start divides; the line start itself when it divides none.</summary>
    private static int StartOfWhole(string text, int start)
    {
        if (!CantCut(text[start])) return start;
        var first = start;
        while (first > 0 && CantCut(text[first - 1])) first--;
        // What can't begin a line takes the character before it along.
        return first < start && first > 0 && CantBeFront(text[first]) ? first - 1 : first;
    }

    private static bool CantCut(char sign) => char.IsAsciiLetterOrDigit(sign) || "%.-,，。、)".Contains(sign);

    private static bool CantBeFront(char sign) => "！？，。《》）：“‘、；,.".Contains(sign);

    [GeneratedRegex(@".[！？，。《》）：“‘、；,.]+$")]
    private static partial Regex PunctuationAtEnd();
}
