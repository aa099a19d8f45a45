using SkiaSharp;

namespace Engine;

/// <summary>A line of a laid out text; Start and End count its characters, without tags.</summary>
public readonly record struct TextLine(int Start, int End, float X, float Width, float Top, float Height, float BaseLine);

/// <summary>A character's position; one glyph can stand for several characters.</summary>
/// <param name="RunsLeft">It belongs to a script that is read from right to left.</param>
public readonly record struct TextLetter(int Start, int Length, int Line, float X, float Width, bool RunsLeft = false)
{
    /// <summary>Where a reader enters and leaves it, as a share of its width.</summary>
    public float At(float share) => X + (Width * (RunsLeft ? 1 - share : share));
}

/// <summary>
/// A text divided into lines and placed in its box, whose upper left corner is (0, 0), y down. It never changes:
/// measure it, ask it for lines, letters and links, and draw it as often as needed.
/// </summary>
public sealed partial class TextLayout
{
    private readonly TextStyle style;
    private readonly TaggedText tagged;
    private readonly Glyph[] glyphs;
    private readonly TextLine[] lines;
    private readonly TextLetter[] letters;
    private readonly SKPoint[] places;
    private readonly int visibleGlyphs;
    private readonly float narrowing;

    /// <summary>See <see cref="WritingDirections"/>; <c>null</c> for nearly all texts.</summary>
    private readonly byte[]? levels;

    private TextLayout(FontLibrary fonts, string text, TextStyle style, in TextBox box)
    {
        this.style = style;
        Source = text;
        Box = box;
        tagged = box.Tags ? TaggedText.Parse(text) : TaggedText.Plain(text);
        levels = WritingDirections.LevelsOf(tagged.Text);
        glyphs = fonts.Shaper.Shape(fonts, style, tagged, levels);
        var builder = new LineBuilder(glyphs, tagged, style, fonts.LineBreaks);
        var metrics = LineMetrics.Of(fonts, style);
        Size = ChooseSize(builder, metrics, style.Size, box);
        narrowing = builder.Narrowing;

        var lineHeight = metrics.LineHeight * Size;
        foreach (var line in builder.Lines) PreferredHeight += lineHeight * line.TallestScale;
        PreferredWidth = builder.Width;

        var shown = box.Cut ? LinesWithin(builder.Lines, lineHeight, box.Height) : builder.Lines.Count;
        IsCut = shown < builder.Lines.Count;
        lines = new TextLine[shown];
        places = new SKPoint[glyphs.Length];
        var found = new List<TextLetter>(glyphs.Length);
        visibleGlyphs = Place(builder, metrics, box, found);
        letters = [.. found];
    }

    /// <summary>Lays a text out, or returns the cached layout for the same arguments.</summary>
    public static TextLayout Get(string text, TextStyle style, in TextBox box)
    {
        var fonts = FontLibrary.Current;
        if (fonts.Cache.Find(text, style, box) is { } known) return known;
        var layout = new TextLayout(fonts, text, style, box);
        fonts.Cache.Add(text, style, box, layout);
        return layout;
    }

    /// <summary>A text on as many lines as it has itself.</summary>
    public static TextLayout Get(string text, TextStyle style) => Get(text, style, new TextBox());

    public TextBox Box { get; }

    public TextStyle Style => style;

    /// <summary>The text as it was given, with its tags.</summary>
    public string Source { get; }

    /// <summary>The text without its tags.</summary>
    public string Text => tagged.Text;

    /// <summary>The font size used: smaller than the style's when the text had to shrink.</summary>
    public float Size { get; }

    /// <summary>What the text wants, blanks at both ends counted.</summary>
    public float PreferredWidth { get; }

    public float PreferredHeight { get; }

    /// <summary>Lines were left out because the height has no room for them.</summary>
    public bool IsCut { get; }

    public ReadOnlySpan<TextLine> Lines => lines;

    public ReadOnlySpan<TextLetter> Letters => letters;

    /// <summary>How many characters of the text stand in its box.</summary>
    public int VisibleCharacters => IsCut ? lines[^1].End : Text.Length;

    private static float ChooseSize(LineBuilder builder, in LineMetrics metrics, float largest, in TextBox box)
    {
        var room = box.Wrap ? box.Width : float.PositiveInfinity;
        builder.Build(largest, room);
        if (box.Narrowest < 1 && builder.Width > box.Width)
        {
            builder.Narrowing = Math.Max(box.Narrowest, box.Width / builder.Width);
            builder.Build(largest, room);
        }
        if (box.SmallestSize <= 0 || box.SmallestSize >= largest || Fits(builder, metrics, largest, box)) return largest;

        // Whole sizes below the largest, so that texts beside each other seldom differ by a hair.
        var low = box.SmallestSize;
        var steps = (int)MathF.Ceiling(largest - low) - 1;
        var fitting = 0;
        for (var beyond = steps + 1; beyond - fitting > 1;)
        {
            var middle = (fitting + beyond) / 2;
            builder.Build(low + middle, room);
            if (Fits(builder, metrics, low + middle, box)) fitting = middle;
            else beyond = middle;
        }
        builder.Build(low + fitting, room);
        return low + fitting;
    }

    private static bool Fits(LineBuilder builder, in LineMetrics metrics, float size, in TextBox box)
    {
        if (builder.DividedWord || builder.Width > box.Width + 0.01f) return false;
        var height = 0f;
        foreach (var line in builder.Lines) height += metrics.LineHeight * size * line.TallestScale;
        // The last line needs no distance to a next one.
        return height - ((metrics.LineHeight - 1) * size) <= box.Height + 0.01f;
    }

    /// <summary>How many lines have room. The first always shows: a box a little too low must not lose its text.</summary>
    private static int LinesWithin(List<LineBuilder.Line> all, float lineHeight, float room)
    {
        var bottom = 0f;
        for (var i = 0; i < all.Count; i++)
        {
            bottom += lineHeight * all[i].TallestScale;
            if (i > 0 && bottom > room + (lineHeight * 0.2f)) return i;
        }
        return all.Count;
    }

    /// <summary>Positions every line, letter and glyph; returns the number of glyphs to draw.</summary>
    private int Place(LineBuilder builder, in LineMetrics metrics, in TextBox box, List<TextLetter> found)
    {
        var height = 0f;
        for (var i = 0; i < lines.Length; i++) height += metrics.LineHeight * Size * builder.Lines[i].TallestScale;
        var boxWidth = float.IsFinite(box.Width) ? box.Width : PreferredWidth;
        var boxHeight = float.IsFinite(box.Height) ? box.Height : height;
        var column = (int)box.Alignment % 3;
        var top = ((int)box.Alignment / 3) switch
        {
            0 => 0,
            1 => ((boxHeight - height) / 2) + (metrics.RiseWhenCentred * Size),
            _ => boxHeight - height,
        };

        var end = 0;
        for (var i = 0; i < lines.Length; i++)
        {
            var line = builder.Lines[i];
            var lineHeight = metrics.LineHeight * Size * line.TallestScale;
            var left = column * (boxWidth - line.Width) / 2;
            var baseLine = top + (metrics.BaseLine * Size * line.TallestScale);
            var x = left;
            var order = levels is null ? null : FromLeftToRight(builder, i);
            var firstLetter = found.Count;
            for (var g = line.First; g < line.End; g++)
            {
                var at = order?[g - line.First] ?? g;
                ref readonly var glyph = ref glyphs[at];
                var scale = builder.ScaleOf(glyph) * Size;
                places[at] = new SKPoint(x + (glyph.OffsetX * scale * builder.Narrowing), baseLine - (glyph.OffsetY * scale));
                var advance = builder.AdvanceOf(glyph, Size);
                if (glyph.Length > 0) found.Add(new TextLetter(glyph.Start, glyph.Length, i, x, advance, levels?[glyph.Start] == 1));
                x += advance;
            }
            if (order is not null) found.Sort(firstLetter, found.Count - firstLetter, Comparer<TextLetter>.Create(static (a, b) => a.Start.CompareTo(b.Start)));
            var start = line.First < glyphs.Length ? glyphs[line.First].Start : Text.Length;
            var next = line.End < glyphs.Length ? glyphs[line.End].Start : Text.Length;
            lines[i] = new TextLine(start, next, left, line.Width, top, lineHeight, baseLine);
            top += lineHeight;
            end = line.End;
        }
        return end;
    }

    private int[] FromLeftToRight(LineBuilder builder, int line)
    {
        var (first, end, _, _) = builder.Lines[line];
        int[] order = [.. Enumerable.Range(first, end - first)];
        // Blanks at a break have no room in the line, so they stay behind it.
        var isWrapped = line + 1 < builder.Lines.Count && builder.Lines[line + 1].First == end;
        while (isWrapped && end > first && LineBreaks.IsBlank(Text[glyphs[end - 1].Start])) end--;
        WritingDirections.Arrange(order.AsSpan(0, end - first), glyph => levels![glyphs[glyph].Start]);
        return order;
    }
}

/// <summary>Heights of a style's lines as shares of the size, the same whatever scripts a line mixes.</summary>
internal readonly record struct LineMetrics(float LineHeight, float BaseLine, float RiseWhenCentred)
{
    public static LineMetrics Of(FontLibrary fonts, TextStyle style)
    {
        var face = fonts.MainFace(style.Font, style.Weight);
        var (ascent, descent, capitals) = face is null ? (0.95f, 0.25f, 0.7f) : (face.Ascent, face.Descent, face.CapHeight);
        var height = style.LineHeight > 0 ? style.LineHeight : ascent + descent;
        var baseLine = ((height - ascent - descent) / 2) + ascent;
        // In the middle of a button the capitals count, not the room for accents and tails.
        return new LineMetrics(height, baseLine, (height / 2) + (capitals / 2) - baseLine);
    }
}
