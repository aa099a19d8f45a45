/*
 * Paints a square with a radial glow in three shades of the tint, then faint white rays from the
 * same centre, which lies a little below the middle.
 */
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The lit window behind goods.</summary>
public sealed record ShowcasePiece(float Size, SKColor Tint) : KitPiece(Size, Size)
{
    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        var center = new SKPoint(Size / 2, Size * .54f);
        using var light = Paints.Radial(center, Size * .72f, [Tint.Lighter(.55f), Tint, Tint.Darker(.12f)], [0, .62f, 1]);
        canvas.DrawRect(Area, light);
        using var rays = Paints.Fill(Palette.White.Opacity(.16f));
        canvas.Rays(center, 12, Size, .13f, rays);
    }
}
