/*
 * Stacks ever smaller discs, so each ring is what the next disc leaves visible; the order of the
 * calls matters. At a size of 92 the gold runs from radius 42.3 in to 35.4, and the face begins at
 * 32.7.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>An icon on a round plate with a golden rim: ranks, badges, achievements.</summary>
public sealed record MedalPiece(ArtIcon Icon, SKColor Tint, float Size) : KitPiece(Size, Size)
{
    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        var (middle, radius) = (Size / 2, Size / 2);
        canvas.FillCircle(middle, middle, radius, Palette.Ink);
        using (var rim = Paints.Vertical(Area, KitColor.Gold.Top, KitColor.Gold.Bottom)) canvas.DrawCircle(middle, middle, radius * .92f, rim);
        canvas.FillCircle(middle, middle, radius * .77f, Palette.Ink);
        using (var face = Paints.Vertical(Area, Tint.Lighter(.3f), Tint.Darker(.12f))) canvas.DrawCircle(middle, middle, radius * .71f, face);
        // The arc has .84 of the radius, the middle of the golden ring, and covers its upper left.
        using (var glint = Paints.Line(Palette.White.Opacity(.7f), radius * .05f))
            canvas.DrawArc(Rects.Around(middle, middle, radius * 1.68f), 200, 60, false, glint);
        canvas.DrawToy(Icon, middle, middle, Size * .56f, shadow: Size * .02f);
    }
}
