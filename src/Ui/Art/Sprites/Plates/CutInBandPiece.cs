/*
 * Draws a slanted band in layers: outline, ground, then glow, streaks and edge lines, which are
 * clipped to the band. The streaks are computed from their number, without a random source, so
 * equal sizes and colours give the same picture each time.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A band across the whole screen that leans forward, with light that rushes through it.</summary>
public sealed record CutInBandPiece(float Width, float Height, KitColor Color) : KitPiece(Width, Height)
{
    /// <summary>
    /// How far the edges rise from left to right. At a height of 200, the left end spans 52 to 194
    /// and the right end 6 to 148.
    /// </summary>
    private const float Lean = 46;
    private const float Outline = 6;

    public override float Reach => 0;

    public override float Detail => 1;

    public override void Draw(SKCanvas canvas)
    {
        var (top, bottom) = (Outline, Height - Outline);
        // Its ends lie outside the screen.
        using var band = CanvasShapes.Polygon(new(-40, top + Lean), new(Width + 40, top), new(Width + 40, bottom - Lean), new(-40, bottom));
        // Comes before the ground, which covers whatever part of the outline falls inside the
        // band.
        canvas.OutlinePath(band, Palette.Ink, Outline * 2);
        using (var ground = Paints.Between(new(0, 0), new(Width, 0), [Color.Top, Color.Bottom, Color.Lip])) canvas.DrawPath(band, ground);
        using (new SKAutoCanvasRestore(canvas, true))
        {
            // Streaks and the lower shade reach past the band, so they need this clip.
            canvas.ClipPath(band, antialias: true);
            canvas.Glow(Width * .22f, Height * .5f, Height * 1.1f, Palette.White, .5f);
            for (var i = 0; i < 26; i++) DrawStreak(canvas, i);
            using var light = Paints.Line(Palette.White.Opacity(.6f), 5);
            canvas.DrawLine(0, top + Lean + 8, Width, top + 8, light);
            using var shade = Paints.Line(Color.Lip.Mix(Palette.Ink, .3f).Opacity(.8f), 16);
            canvas.DrawLine(0, bottom - 4, Width, bottom - Lean - 4, shade);
        }
    }

    private void DrawStreak(SKCanvas canvas, int number)
    {
        // The remainders scatter the starting points: at 1920 by 300, streak 5 starts at x 65, y
        // 155.
        var (x, y) = (number * 397 % (int)Width, number * 151 % (int)Height);
        var length = 160 + number * 83 % 360;
        using var streak = Paints.Line(Palette.White.Opacity(.08f + number % 4 * .05f), 3 + number % 3 * 3);
        // Rises by Lean over the full width, nearly parallel to the edges.
        canvas.DrawLine(x, y, x + length, y - length * Lean / Width, streak);
    }
}
