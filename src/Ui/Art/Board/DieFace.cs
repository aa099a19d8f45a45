using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>One face of a die: a rounded plate with its pips.</summary>
public static class DieFace
{
    private static readonly SKColor Pip = new(0xFF3A2563);
    private static readonly SKColor One = new(0xFFF0445A);

    private static readonly (float X, float Y)[][] Places =
    [
        [(0, 0)],
        [(-1, -1), (1, 1)],
        [(-1, -1), (0, 0), (1, 1)],
        [(-1, -1), (1, 1), (-1, 1), (1, -1)],
        [(-1, -1), (1, 1), (-1, 1), (1, -1), (0, 0)],
        [(-1, -1), (1, 1), (-1, 1), (1, -1), (-1, 0), (1, 0)],
    ];

    /// <param name="size">The die's whole side; the plate leaves room for its round edges.</param>
    /// <param name="pips">A transparent colour gives the usual ones: dark, with a red one.</param>
    public static void Draw(SKCanvas canvas, int value, float size, SKColor color, SKColor pips = default)
    {
        var half = size / 2;
        var plate = Rects.Around(0, 0, size * .857f);
        canvas.FillRound(plate, size * .145f, color);
        var (radius, pip) = value == 1 ? (half * .3f, One) : (half * .19f, Pip);
        if (pips.Alpha > 0) pip = pips;
        foreach (var (x, y) in Places[value - 1])
        {
            var (left, top) = (x * half * .5f, y * half * .5f);
            canvas.FillCircle(left, top, radius, pip);
            canvas.FillCircle(left - half * .05f, top - half * .06f, half * .06f, Palette.White.Opacity(.35f));
        }
    }
}
