/*
 * Fills a round area, shades its inner edge and rings it in white.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A sunken area that groups things on paper.</summary>
public sealed record WellPiece(float Width, float Height, float Radius = 20) : KitPiece(Width, Height)
{
    private static readonly SKColor InnerShadow = new(0xFFDDC08D);

    public override float Reach => 4;

    public override float? Seam => Radius + 8;

    public override void Draw(SKCanvas canvas)
    {
        canvas.FillRound(Area, Radius, Palette.Well);
        using (canvas.Within(Area, Radius))
        {
            using var shadow = Paints.Line(InnerShadow, 8).Blurred(3);
            // The rectangle is pushed outwards unevenly, so the clip lets 3 units of the 8 wide
            // line show at the top, 1 at each side and only blur, if anything, at the foot.
            canvas.Round(new(Area.Left - 3, Area.Top - 1, Area.Right + 3, Area.Bottom + 12), Radius, shadow);
        }
        using var rim = Paints.Line(Palette.White, 2);
        canvas.Round(Area.Grow(1), Radius + 1, rim);
    }
}
