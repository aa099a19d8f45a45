using System.Text.RegularExpressions;
using SkiaSharp;

namespace Engine;

/// <summary>The faults of one visible text.</summary>
internal sealed partial class TextInspection(Text text, DrawnItem item, ScreenSize screen)
{
    /// <summary>In units of the reference screen.</summary>
    private const float SmallestReadable = 13;

    /// <summary>How far a text may stick out, as a share of its font size: lines are taller than their letters.</summary>
    private const float Slack = 0.35f;

    private const int LongestQuote = 60;

    private readonly TextLayout layout = text.Layout;

    [GeneratedRegex(@"\{\w+([:,][^}]*)?\}")]
    private static partial Regex Placeholder { get; }

    [GeneratedRegex(@"</?[a-zA-Z]+(=[^>]*)?>|\\n")]
    private static partial Regex RawTag { get; }

    /// <summary>Players may type anything. Their words are shown with tags off, or escaped.</summary>
    private bool IsTyped => !text.ObeysTags || text.Content.Contains(TaggedText.Literal) || text.Object.GetComponentInParent<InputField>() != null;

    public IEnumerable<ScreenFault> Faults(Func<string, string?> findForeignWord)
    {
        if (string.IsNullOrWhiteSpace(layout.Text)) yield break;
        if (!IsTyped)
        {
            if (Placeholder.Match(layout.Text) is { Success: true } open) yield return Fault(ScreenFaultKind.Placeholder, $"{open} is not filled in");
            if (RawTag.Match(layout.Text) is { Success: true } tag) yield return Fault(ScreenFaultKind.RawTag, $"{tag} is shown as written");
            if (findForeignWord(layout.Text) is { } word) yield return Fault(ScreenFaultKind.Untranslated, $"\"{word}\" is of another language");
        }
        if (layout.FindMissingGlyph() is { } missing) yield return Fault(ScreenFaultKind.MissingGlyph, $"no font has U+{missing.Value:X4}");

        // Texts of the stage move and scale with the camera, and an input field scrolls its text.
        if (text.Canvas is not { Root.Mode: not CanvasMode.World } || text.Object.GetComponentInParent<InputField>() != null) yield break;
        var lines = layout.LineArea;
        if (layout.IsCut) yield return Fault(ScreenFaultKind.TextCutOff, $"only {layout.VisibleCharacters} characters fit");
        else if (Overflows(lines))
            yield return Fault(ScreenFaultKind.TextOverflow, $"needs {lines.Width:0} x {lines.Height:0} and has {layout.Box.Width:0} x {layout.Box.Height:0}");
        else if (IsClipped(lines)) yield return Fault(ScreenFaultKind.TextCutOff, "a mask or the edge of the window cuts it");

        var size = item.Plane.MapVector(0, layout.Size).Length * Canvas.SizeFor(screen.Aspect).Y / screen.Height;
        if (size < SmallestReadable - 0.1f) yield return Fault(ScreenFaultKind.TextTooSmall, $"its size is {size:0.#}, below {SmallestReadable}");
    }

    /// <summary>A box without width or height is only an anchor, and a single line may be taller than its box.</summary>
    private bool Overflows(SKRect lines) =>
        (layout.Box.Width > 1 && lines.Width > layout.Box.Width + Slack * layout.Size)
        || (layout.Box.Height > 1 && layout.Lines.Length > 1 && lines.Height > layout.Box.Height + 2 * Slack * layout.Size);

    private bool IsClipped(SKRect lines)
    {
        if (text.Object.GetComponentInParent<ScrollView>() != null) return false;
        lines.Inflate(-Math.Min(Slack * layout.Size, lines.Width / 4), -Slack * layout.Size);
        return !item.Cover.Contains(item.Plane.MapRect(lines));
    }

    private ScreenFault Fault(ScreenFaultKind kind, string detail)
    {
        var quote = layout.Text.ReplaceLineEndings(" ");
        return new(kind, text.Object.Path, $"{detail}, in \"{(quote.Length > LongestQuote ? quote[..LongestQuote] + "…" : quote)}\"");
    }
}
