namespace Engine;

/// <summary>Divides shaped text into lines at one size.</summary>
internal sealed class LineBuilder(Glyph[] glyphs, TaggedText text, TextStyle style, LineBreaks breaks)
{
    /// <summary>In scripts without blanks, a paragraph's last line would often hold the second half of a word, or one sign and its full stop.</summary>
    private const int FewestSignsInLastLine = 3;

    /// <summary>The glyphs from <c>First</c> up to <c>End</c>; the width excludes trailing blanks at a break.</summary>
    public readonly record struct Line(int First, int End, float Width, float TallestScale);

    public List<Line> Lines { get; } = [];

    /// <summary>The letters' width as a share of their usual one.</summary>
    public float Narrowing { get; set; } = 1;

    public float Width { get; private set; }

    /// <summary>A word was longer than a line and had to be divided.</summary>
    public bool DividedWord { get; private set; }

    public void Build(float size, float room)
    {
        Lines.Clear();
        Width = 0;
        DividedWord = false;
        var first = 0;
        while (first < glyphs.Length)
        {
            first = AddLine(first, size, room);
            FillLastLine(size, room);
        }
        // A last line break opens an empty line.
        if (glyphs.Length == 0 || text.Text[glyphs[^1].Start] == '\n') Lines.Add(new Line(glyphs.Length, glyphs.Length, 0, 1));
    }

    /// <summary>The size of a glyph relative to the layout's size.</summary>
    public float ScaleOf(in Glyph glyph) => text.Spans[glyph.Span].Size is { } own ? own / style.Size : 1;

    public float AdvanceOf(in Glyph glyph, float size) =>
        (glyph.Advance + (glyph.Length > 0 ? style.LetterSpacing : 0)) * ScaleOf(glyph) * size * Narrowing;

    private int AddLine(int first, float size, float room)
    {
        float x = 0, widthAtBreak = 0, solidWidth = 0, tallest = 0;
        var breakAt = -1;
        // Letter spacing behind the last letter needs no room.
        var gap = style.LetterSpacing * size * Narrowing;
        for (var i = first; i < glyphs.Length; i++)
        {
            ref readonly var glyph = ref glyphs[i];
            var sign = text.Text[glyph.Start];
            if (sign == '\n') return Finish(first, i, i + 1, x - gap, tallest);
            if (i > first && glyph.Length > 0 && breaks.IsAllowed(text.Text, glyph.Start))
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

    /// <summary>Moves the last break back if the paragraph has just ended in a line that is too short.</summary>
    private void FillLastLine(float size, float room)
    {
        if (Lines is not [.., var before, var last] || before.End != last.First || last.End - last.First >= FewestSignsInLastLine) return;
        if (last.End < glyphs.Length && text.Text[glyphs[last.End].Start] != '\n' || LineBreaks.IsBlank(text.Text[glyphs[last.First].Start - 1])) return;

        var start = last.First;
        while (last.End - start < FewestSignsInLastLine || !CanBreakAt(start))
        {
            if (--start <= before.First || last.First - start > FewestSignsInLastLine) return;
        }
        var (upper, lower) = (Measure(before.First, start, size), Measure(start, last.End, size));
        if (lower.Width > Math.Min(room, upper.Width)) return;
        Lines[^2] = upper;
        Lines[^1] = lower;
        Width = Lines.Max(static line => line.Width);
    }

    private bool CanBreakAt(int index) => glyphs[index].Length > 0 && breaks.IsAllowed(text.Text, glyphs[index].Start);

    private Line Measure(int first, int end, float size)
    {
        float x = 0, width = 0, tallest = 0;
        for (var i = first; i < end; i++)
        {
            x += AdvanceOf(glyphs[i], size);
            tallest = Math.Max(tallest, ScaleOf(glyphs[i]));
            if (!LineBreaks.IsBlank(text.Text[glyphs[i].Start])) width = x - style.LetterSpacing * size * Narrowing;
        }
        return new Line(first, end, width, tallest);
    }

    private int Finish(int first, int end, int next, float width, float tallest)
    {
        if (end == first) width = 0;
        Lines.Add(new Line(first, end, width, tallest == 0 ? 1 : tallest));
        Width = Math.Max(Width, width);
        return next;
    }
}
