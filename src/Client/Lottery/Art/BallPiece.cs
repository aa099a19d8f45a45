/*
 * Paints a ball in a space of 100 units around its centre, which is scaled to Size, so the numbers
 * hold for every size. The ink disc comes first, then the shaded ball, then a capsule's lower half
 * and seam, and the highlight last so that nothing covers it.
 */
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A glossy ball. As a capsule it has a pale lower half and a seam.</summary>
public sealed record BallPiece(SKColor Tint, bool IsCapsule, float Size) : KitPiece(Size, Size)
{
    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        using var restore = canvas.Placed(Size / 2, Size / 2, Size / 100);
        // Reaches 49.5 of the 50 units available; the ball's 45.5 leaves a rim of 4.
        canvas.FillCircle(0, 0, 49.5f, Palette.Ink);
        Shade(canvas, Tint);
        if (IsCapsule)
        {
            // Clips to what lies below 2, so the same round shading in a pale colour repaints just
            // the lower half.
            using var lowerHalf = canvas.Within(new SKRect(-50, 2, 50, 50), 0);
            Shade(canvas, Palette.Paper);
            canvas.FillRound(new SKRect(-47, 2, 47, 5.5f), 0, Palette.Ink);
        }
        using (canvas.Placed(-17, -27, 1, -30)) canvas.FillOval(0, 0, 16, 8, Palette.White.Opacity(.7f));
    }

    private static void Shade(SKCanvas canvas, SKColor color)
    {
        using var paint = Paints.Radial(new(-14, -18), 72, [color.Lighter(.35f), color, color.Mix(new(0xFF4A1F86), .42f)], [0, .55f, 1]);
        canvas.DrawCircle(0, 0, 45.5f, paint);
    }
}
