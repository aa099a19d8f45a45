namespace Engine;

/// <summary>Divides shaped text into lines at one size.</summary>
internal sealed class LineBuilder(Glyph[] glyphs, TaggedText text, TextStyle style)
{
    /// <summary>The glyphs from <c>First</c> up to <c>End</c>; the width excludes trailing blanks at a break.</summary>
    public readonly record struct Line(int First, int End, float Width, float TallestScale);

    public List<Line> Lines { get; } = [];

    public float Width { get; private set; }

    /// <summary>A word was longer than a line and had to be divided.</summary>
    public bool DividedWord { get; private set; }

    public void Build(float size, float room)
    {
        Lines.Clear();
        Width = 0;
        DividedWord = false;
        var first = 0;
        while (first < glyphs.Length) first = AddLine(first, size, room);
        // A last line break opens an empty line.
        if (glyphs.Length == 0 || text.Text[glyphs[^1].Start] == '\n') Lines.Add(new Line(glyphs.Length, glyphs.Length, 0, 1));
    }

    /// <summary>The size of a glyph relative to the layout's size.</summary>
    public float ScaleOf(in Glyph glyph) => text.Spans[glyph.Span].Size is { } own ? own / style.Size : 1;

    public float AdvanceOf(in Glyph glyph, float size) =>
        (glyph.Advance + (glyph.Length > 0 ? style.LetterSpacing : 0)) * ScaleOf(glyph) * size;

    private int AddLine(int first, float size, float room)
    {
        float x = 0, widthAtBreak = 0, solidWidth = 0, tallest = 0;
        var breakAt = -1;
        // Letter spacing behind the last letter needs no room.
        var gap = style.LetterSpacing * size;
        for (var i = first; i < glyphs.Length; i++)
        {
            ref readonly var glyph = ref glyphs[i];
            var sign = text.Text[glyph.Start];
            if (sign == '\n') return Finish(first, i, i + 1, x - gap, tallest);
            if (i > first && glyph.Length > 0 && LineBreaks.Between(text.Text[glyph.Start - 1], sign))
            {
                breakAt = i;
                widthAtBreak = solidWidth;
            }
            x += AdvanceOf(glyph, size);
            tallest = Math.Max(tallest, ScaleOf(glyph));
            if (LineBreaks.IsBlank(sign)) continue;
            solidWidth = x - gap;
            if (solidWidth <= room + 0.01f || i == first) continue;
            if (breakAt > 0) return Finish(first, breakAt, breakAt, widthAtBreak, tallest);
            DividedWord = true;
            while (glyphs[i].Length == 0 && i > first + 1) i--;
            return Finish(first, i, i, x - AdvanceOf(glyph, size) - gap, tallest);
        }
        return Finish(first, glyphs.Length, glyphs.Length, x - gap, tallest);
    }

    private int Finish(int first, int end, int next, float width, float tallest)
    {
        if (end == first) width = 0;
        Lines.Add(new Line(first, end, width, tallest == 0 ? 1 : tallest));
        Width = Math.Max(Width, width);
        return next;
    }
}
