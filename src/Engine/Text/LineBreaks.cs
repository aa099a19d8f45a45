namespace Engine;

/// <summary>Where a line may end: at blanks, behind hyphens, and between the signs of scripts without blanks.</summary>
public static class LineBreaks
{
    /// <summary>Closing marks, and Chinese endings, as in 骰子, 你們 and 右鍵.</summary>
    private const string NeverFirst = "，。、；：？！）］｝〉》」』】〕”’…—～・ー々％·,.;:?!)]}%\u2019\u201D子們鍵";
    private const string NeverLast = "（［｛〈《「『【〔“‘＄￥([{$¥£€#";

    public static bool IsBlank(char c) => c is ' ' or '\t' or '\u3000' or '\u200B';

    /// <summary>Whether the line may end between two neighbouring characters.</summary>
    public static bool Between(char before, char after)
    {
        if (IsBlank(after) || after == '\n') return false;
        if (IsBlank(before)) return true;
        if (before == '-') return char.IsLetter(after);
        if (!StandsAlone(before) && !StandsAlone(after)) return false;
        // A doubled sign is one word.
        return before != after && !NeverFirst.Contains(after) && !NeverLast.Contains(before) && before != '\u00A0' && after != '\u00A0';
    }

    /// <summary>Chinese and Japanese signs, and the wide punctuation that goes with them.</summary>
    public static bool StandsAlone(char c) =>
        c is >= '\u2E80' and <= '\uA4CF' or >= '\uF900' and <= '\uFAFF' or >= '\uFF00' and <= '\uFF60' || char.IsSurrogate(c);
}
