/*
 * Paints a vertical gradient, then pale stripes with gaps of the same width, and a column of
 * sparkles down the middle of each gap.
 */
using SkiaSharp;

namespace ZarnGame.Client;

public sealed record WallpaperPiece(float Width, float Height, SKColor Tint) : KitPiece(Width, Height)
{
    private const float Stripe = 26;

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        using var wall = Paints.Vertical(Area, Tint.Darker(.1f), Tint.Lighter(.08f));
        canvas.DrawRect(Area, wall);
        using var stripe = Paints.Fill(Palette.White.Opacity(.06f));
        for (float x = 0; x < Width; x += 2 * Stripe)
        {
            canvas.DrawRect(x, 0, Stripe, Height, stripe);
            // Staggers neighbouring columns: at x = 0 and 104 the sparkles start at y = 26, at x =
            // 52 and 156 at y = 52.
            for (var y = x % (4 * Stripe) == 0 ? Stripe : 2 * Stripe; y < Height; y += 2 * Stripe)
                canvas.Sparkle(x + 1.5f * Stripe, y, 6, Palette.White.Opacity(.12f));
        }
    }
}
