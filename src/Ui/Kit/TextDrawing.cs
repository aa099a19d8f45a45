using Engine;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Which point of a line is given: its start, middle or end.</summary>
public enum TextAnchor
{
    Start,
    Middle,
    End,
}

/// <summary>Puts texts into drawings that are made of kit pieces.</summary>
public static class TextDrawing
{
    /// <summary>Draws one line on a base line; it shrinks where it is wider than allowed. Returns its width.</summary>
    public static float DrawLine(
        this SKCanvas canvas, string text, float x, float baseLine, TextStyle style, TextAnchor anchor = TextAnchor.Start,
        float maxWidth = float.PositiveInfinity)
    {
        var layout = Line(text, style, maxWidth);
        canvas.DrawLayout(layout, x - layout.Lines[0].Width * (int)anchor / 2, baseLine);
        return layout.Lines[0].Width;
    }

    /// <summary>Draws one line so that its capitals stand around a point.</summary>
    public static void DrawLineCentered(
        this SKCanvas canvas, string text, float x, float y, TextStyle style, float maxWidth = float.PositiveInfinity)
    {
        var layout = Line(text, style, maxWidth);
        canvas.DrawLayout(layout, x - layout.Lines[0].Width / 2, y + layout.Size * CapitalsHalf);
    }

    /// <summary>Draws a text in lines of a given width, the first one on the base line.</summary>
    public static void DrawWrapped(this SKCanvas canvas, string text, float x, float baseLine, float width, TextStyle style) =>
        canvas.DrawLayout(TextLayout.Get(text, style, new TextBox { Width = width, Tags = false }), x, baseLine);

    public static float WidthOf(string text, TextStyle style) => Line(text, style, float.PositiveInfinity).Lines[0].Width;

    /// <summary>Half the height of capitals and digits, as a share of the size.</summary>
    public const float CapitalsHalf = .35f;

    private static TextLayout Line(string text, TextStyle style, float maxWidth) => TextLayout.Get(
        text, style, new TextBox { Width = maxWidth, Wrap = false, SmallestSize = float.IsFinite(maxWidth) ? style.Size / 2 : 0, Tags = false });

    private static void DrawLayout(this SKCanvas canvas, TextLayout layout, float x, float baseLine) =>
        layout.Draw(canvas, x, baseLine - layout.Lines[0].BaseLine);
}
