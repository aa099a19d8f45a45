namespace Engine;

/// <summary>Where a line may end: at blanks, behind hyphens, and between the signs of scripts without blanks, unless they make one word.</summary>
/// <param name="beginnings">Signs with which words begin, so that no line ends with them.</param>
/// <param name="endings">Signs with which words end, so that no line begins with them.</param>
/// <param name="words">The frequent words of two signs, with blanks between them.</param>
public sealed class LineBreaks(string beginnings = "", string endings = "", string words = "")
{
    private const string ClosingMarks = "，。、；：？！）］｝〉》」』】〕”’…—～・ー々％·,.;:?!)]}%\u2019\u201D";
    private const string OpeningMarks = "（［｛〈《「『【〔“‘＄￥([{$¥£€#";

    public static bool IsBlank(char c) => c is ' ' or '\t' or '\u3000' or '\u200B';

    /// <summary>Whether a line may end before that character, which isn't the first.</summary>
    public bool IsAllowed(string text, int index)
    {
        var (before, after) = (text[index - 1], text[index]);
        if (IsBlank(after) || after == '\n') return false;
        if (IsBlank(before)) return index < 2 || !IsCount(text[index - 2], after);
        if (before == '-') return char.IsLetter(after);
        if (!StandsAlone(before) && !StandsAlone(after)) return false;
        // A doubled sign is one word.
        return before != after && !ClosingMarks.Contains(after) && !OpeningMarks.Contains(before) && before != '\u00A0' && after != '\u00A0'
            && !endings.Contains(after) && !beginnings.Contains(before) && !IsCount(before, after)
            && !words.AsSpan().Contains([before, after], StringComparison.Ordinal);
    }

    /// <summary>A number belongs to what it counts, as in 第 3 關 and 100 點.</summary>
    private bool IsCount(char before, char after) =>
        char.IsAsciiDigit(before) ? StandsAlone(after) : beginnings.Contains(before) && char.IsAsciiDigit(after);

    /// <summary>Chinese and Japanese signs, and the wide punctuation that goes with them.</summary>
    public static bool StandsAlone(char c) =>
        c is >= '\u2E80' and <= '\uA4CF' or >= '\uF900' and <= '\uFAFF' or >= '\uFF00' and <= '\uFF60' || char.IsSurrogate(c);
}
