/*
 * Draws the selection and the caret over a laid-out text. Show copies the editor's numbers and
 * asks for a redraw only if something differs; Draw works from that copy alone.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Draws the caret and the selection of an input field.</summary>
internal sealed class WritingMark : Graphic
{
    /// <summary>
    /// Also the margin of the drawn area; the caret is centred on its place and juts out by half of
    /// this.
    /// </summary>
    private const float Width = 3;

    private static readonly SKPaint Paint = new();

    private TextLayout? layout;
    private int start;
    private int end;
    private int mark;
    private bool isSeen;

    public WritingMark() => TakesHits = false;

    protected internal override BrushUse BrushUse => BrushUse.Alpha;

    /// <summary>At an end of the text it stands a little outside of it.</summary>
    protected internal override SKRect DrawnArea => SKRect.Inflate(Area, Width, Width);

    public void Show(TextLayout text, TextEditor editor, bool showMark)
    {
        if (ReferenceEquals(layout, text) && (start, end, mark, isSeen) == (editor.Start, editor.End, editor.Mark, showMark)) return;
        layout = text;
        start = editor.Start;
        end = editor.End;
        mark = editor.Mark;
        isSeen = showMark;
        Redraw();
    }

    protected internal override void Draw(Brush brush)
    {
        if (layout is null) return;
        Paint.Color = Faded(90);
        foreach (ref readonly var letter in layout.Letters)
        {
            // Both ranges exclude their end: with 2 to 4 selected, single-character letters at 2
            // and 3 are marked, those at 1 and 4 aren't.
            if (letter.Start < end && letter.Start + letter.Length > start) brush.Canvas.DrawRect(layout.BoxOf(letter), Paint);
        }
        // The selection stays visible even when the caret is hidden.
        if (!isSeen) return;
        Paint.Color = Faded(255);
        var at = layout.CaretAt(mark);
        brush.Canvas.DrawRect(SKRect.Create(at.Left - (Width / 2), at.Top, Width, at.Height), Paint);

        // The brush's alpha scales the given one: 90 at 0.5 becomes 45.
        SKColor Faded(byte alpha) => Color.WithAlpha((byte)(alpha * brush.Alpha));
    }
}
