using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>
/// A text whose lines end as Chinese readers expect: numbers and words stay whole, and no line begins with a
/// punctuation mark. It breaks its lines anew whenever the words or the room change.
/// </summary>
public class ChineseText : Text
{
    /// <summary>The words as they were given.</summary>
    private string source = "";

    /// <summary>The text with line breaks for the current width.</summary>
    private string? arranged;
    [NotCopied] private Vector2 arrangedFor;

    protected override void OnOutdated()
    {
        if (Content != arranged) source = Content;
        if (IsActiveAndEnabled) Arrange();
    }

    protected override void OnEnabled() => Arrange();

    protected override void OnLateFrame()
    {
        if (Rect.Size != arrangedFor) Arrange();
    }

    private void Arrange()
    {
        arrangedFor = Rect.Size;
        var text = source.Trim().KeepTogether();
        while (ChineseLines.FindBreak(text, _UseFitSettings(text)) is >= 0 and var at) text = text.Insert(at, "\n");
        arranged = text;
        Content = text;
    }

    /// <summary>Lays a text out at the largest size at which all of it is seen.</summary>
    private TextLayout _UseFitSettings(string text)
    {
        var box = new TextBox { Width = Rect.Width, Height = Rect.Height, Alignment = Alignment, Wrap = Wraps, Cut = SmallestSize > 0, Tags = ObeysTags };
        var layout = TextLayout.Get(text, Style, box);
        for (var size = FontSize - 1; layout.IsCut && size >= SmallestSize; size--) layout = TextLayout.Get(text, Style with { Size = size }, box);
        return layout;
    }
}
