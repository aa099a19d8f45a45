using Engine;

namespace ZarnGame.Ui;

/// <summary>Shortens what doesn't fit the text on the same object, and ends it with three dots.</summary>
[NeedsRect]
public class TruncateTextToEllipsis : Component
{
    private const string Dots = "...";

    [NotCopied] private Text? m_text;
    [NotCopied] private RectTransform? m_rt;

    public string Truncate(string text)
    {
        if (m_text == null) m_text = GetComponent<Text>();
        if (m_rt == null) m_rt = Transform as RectTransform;
        if (m_text == null || m_rt == null) return text;

        var whole = text.KeepTogether();
        var fitting = GetVisibleCharacterCount(whole, m_text, m_rt);
        if (fitting >= whole.Length) return text;
        var end = Math.Max(0, fitting - Dots.Length);
        // Half a sign would show as a wrong one.
        if (end > 0 && char.IsHighSurrogate(whole[end - 1])) end--;
        return whole[..end] + Dots;
    }

    /// <summary>How much of a text has room in the rectangle.</summary>
    public static int GetVisibleCharacterCount(string text, Text m_text, RectTransform m_rt)
    {
        var layout = TextLayout.Get(text, m_text.Style,
            new TextBox { Width = m_rt.Width, Height = m_rt.Height, Cut = true, SmallestSize = m_text.SmallestSize, Tags = m_text.ObeysTags });
        return layout.IsCut ? layout.VisibleCharacters : text.Length;
    }
}
