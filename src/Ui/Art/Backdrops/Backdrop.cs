using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// What lies behind a board or a lobby: a sky in the arena's own colours, light, stars and clouds.
/// It is drawn for 1920 x 1080; wider areas show more sky at both sides.
/// </summary>
/// <param name="sky">Five colours from top to bottom.</param>
public sealed class Backdrop(SKColor[] sky)
{
    /// <summary>The evening sky that the game begins under.</summary>
    public static readonly Backdrop Dusk = new([new(0xFF3A43AE), new(0xFF5E66DC), new(0xFF8C8BF2), new(0xFFC6A9F4), new(0xFFF7BFD2)]);

    private static readonly float[] SkySteps = [0, .26f, .52f, .78f, 1];

    /// <summary>Far clouds first: place, size and opacity.</summary>
    private static readonly (float X, float Y, float Scale, float Opacity)[] Places =
    [
        (420, 330, 1, .45f), (1530, 300, 1.1f, .45f), (980, 210, .8f, .3f),
        (170, 640, 1.7f, .7f), (1760, 640, 1.8f, .7f),
        (500, 800, 2, .75f), (1420, 820, 2.1f, .75f),
        (60, 990, 2.6f, .85f), (960, 1040, 2.4f, .7f), (1880, 1000, 2.7f, .85f),
    ];

    public SKColor Clouds { get; init; } = Palette.White;

    /// <summary>The glow behind the middle of the scene.</summary>
    public SKColor Light { get; init; } = new(0xFFD9CCFF);

    /// <summary>Sun or moon, between the middle and the right; transparent hides it.</summary>
    public SKColor Disc { get; init; }

    public bool HasStars { get; init; }

    /// <summary>The bare sky.</summary>
    public SKPaint Air(SKRect area) => Paints.VerticalSteps(area, sky, SkySteps);

    public void Draw(SKCanvas canvas, SKRect area)
    {
        using (var air = Air(area)) canvas.DrawRect(area, air);
        using var restore = new SKAutoCanvasRestore(canvas, true);
        canvas.ClipRect(area);
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(area.Height / 1080);
        canvas.Translate(-960, -540);

        if (HasStars) DrawStars(canvas);
        canvas.Glow(960, 470, 860, Light, .62f);
        using (var ray = Paints.Fill(Palette.White.Opacity(.055f))) canvas.Rays(new(960, 460), 14, 1500, .2f, ray);
        if (Disc.Alpha > 0) DrawDisc(canvas);
        foreach (var (x, y, scale, opacity) in Places) Cloud.Draw(canvas, x, y, scale, Clouds, opacity);
    }

    private void DrawDisc(SKCanvas canvas)
    {
        var (x, y) = (1290, 170);
        // Half white: plain yellow over blue would look green.
        canvas.Glow(x, y, 300, Disc.Lighter(.6f), .6f);
        canvas.FillCircle(x, y, 74, Disc);
        canvas.FillCircle(x - 20, y - 20, 17, Palette.White.Opacity(.35f));
        canvas.FillCircle(x + 26, y + 20, 10, Palette.White.Opacity(.3f));
    }

    private static void DrawStars(SKCanvas canvas)
    {
        // Pseudo-random positions, the same on every machine.
        for (var i = 1; i <= 90; i++)
        {
            var x = i * 618.034f % 1920;
            var y = i * i * 37.7f % 430;
            var size = 2 + i * 7 % 5 * .7f;
            if (i % 9 == 0) canvas.Sparkle(x, y, size * 3.4f, Palette.White.Opacity(.9f));
            else canvas.FillCircle(x, y, size * .6f, Palette.White.Opacity(.3f + i % 4 * .15f));
        }
    }
}
