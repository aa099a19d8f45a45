using System.Globalization;

namespace Engine;

/// <summary>
/// Which way each character runs, after the Unicode bidirectional algorithm without its control characters. The levels nest: text runs to the
/// right on even ones and to the left on odd ones.
/// </summary>
internal static class WritingDirections
{
    private const byte Neutral = byte.MaxValue;

    /// <returns><c>null</c> if all of the text runs to the right.</returns>
    public static byte[]? LevelsOf(string text)
    {
        if (!HasLeftwardLetters(text)) return null;
        var levels = new byte[text.Length];
        for (var start = 0; start < text.Length;)
        {
            var end = text.IndexOf('\n', start);
            if (end < 0) end = text.Length;
            Resolve(text.AsSpan(start, end - start), levels.AsSpan(start, end - start));
            start = end + 1;
        }
        return levels;
    }

    /// <summary>Puts the parts of a line, given in reading order, into the order in which they stand from left to right.</summary>
    public static void Arrange(Span<int> parts, Func<int, byte> levelOf)
    {
        for (byte level = 2; level > 0; level--)
        {
            for (var first = 0; first < parts.Length; first++)
            {
                var end = first;
                while (end < parts.Length && levelOf(parts[end]) >= level) end++;
                parts[first..end].Reverse();
                first = end;
            }
        }
    }

    private static bool HasLeftwardLetters(ReadOnlySpan<char> text) =>
        text.ContainsAnyInRange('\u0590', '\u08FF') || text.ContainsAnyInRange('\uFB1D', '\uFDFF') || text.ContainsAnyInRange('\uFE70', '\uFEFC');

    private static bool IsLeftward(char sign) => sign is (>= '\u0590' and <= '\u08FF') or (>= '\uFB1D' and <= '\uFDFF') or (>= '\uFE70' and <= '\uFEFC');

    private static void Resolve(ReadOnlySpan<char> text, Span<byte> levels)
    {
        // The game's sentences often begin with a player's name, so the first letter doesn't tell their direction, but most letters do.
        int leftward = 0, rightward = 0;
        foreach (var sign in text)
        {
            if (!char.IsLetter(sign)) continue;
            if (IsLeftward(sign)) leftward++;
            else rightward++;
        }
        var whole = (byte)(leftward > rightward ? 1 : 0);
        var ofRightward = (byte)(whole * 2);

        var last = whole;
        for (var i = 0; i < text.Length; i++)
        {
            if (char.IsLetter(text[i])) last = IsLeftward(text[i]) ? (byte)1 : ofRightward;
            levels[i] = char.IsLetter(text[i]) ? last
                : char.IsDigit(text[i]) || DividesNumber(text, i) ? last == 1 ? (byte)2 : last
                : char.GetUnicodeCategory(text[i]) == UnicodeCategory.NonSpacingMark && i > 0 ? levels[i - 1]
                : Neutral;
        }

        // What stands between two letters of one direction goes with them, everything else with the whole.
        for (var first = 0; first < text.Length; first++)
        {
            if (levels[first] != Neutral) continue;
            var end = first;
            while (end < text.Length && levels[end] == Neutral) end++;
            var before = first > 0 ? SideOf(levels[first - 1]) : whole;
            var after = end < text.Length ? SideOf(levels[end]) : whole;
            levels[first..end].Fill(before == after ? before : whole);
            first = end - 1;
        }

        // A number in text that runs to the left counts as part of it.
        byte SideOf(byte level) => level == 2 && whole == 0 ? (byte)1 : level;
    }

    private static bool DividesNumber(ReadOnlySpan<char> text, int index) =>
        text[index] is '.' or ',' or ':' or '/' && index > 0 && index + 1 < text.Length && char.IsDigit(text[index - 1]) && char.IsDigit(text[index + 1]);
}
