using SkiaSharp;

namespace Engine;

/// <summary>
/// Draws the marks of a bar in place of a picture: "_Steps" parts of the full width, seen up to "_Percent" of it,
/// every "_BigStepEverySmallSteps"th with a mark of "_BigBorderWidth" instead of "_BorderWidth".
/// </summary>
internal sealed class TicksLook() : Look("Ticks")
{
    /// <summary>Widths of marks are given in this many parts of the bar.</summary>
    private const float PartsOfWidth = 2500;

    protected internal override void DrawImage(Brush brush, SKImage image, SKRect from, SKRect to) => DrawRect(brush, to);

    protected internal override void DrawRect(Brush brush, SKRect to)
    {
        var values = brush.Values;
        var steps = values.Float("_Steps", 10);
        if (steps <= 0) return;
        var end = to.Left + (to.Width * Math.Clamp(values.Float("_Percent", 1), 0, 1));
        var bigEvery = (int)values.Float("_BigStepEverySmallSteps");
        var showSmall = values.Float("_ShowSmallStep", 1) > 0.5f;
        // More marks than pixels would only be a grey bar.
        for (var i = 1; i < Math.Min(steps, 1000); i++)
        {
            var isBig = bigEvery > 0 && i % bigEvery == 0;
            if (!isBig && !showSmall) continue;
            var x = to.Left + (to.Width * i / steps);
            if (x >= end) return;
            var half = values.Float(isBig ? "_BigBorderWidth" : "_BorderWidth", 25) / PartsOfWidth * to.Width / 2;
            brush.Canvas.DrawRect(new SKRect(x - half, to.Top, x + half, to.Bottom), brush.Paint);
        }
    }
}
