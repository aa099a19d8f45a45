/*
 * Paints a white disc, a smaller tinted one and a highlight over each other. What the tinted disc
 * leaves uncovered is the rim: 18 - 15.48, about 2.5, at a size of 36.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A hint dot that fills its rectangle.</summary>
public sealed record DotPiece(SKColor Tint, float Size) : KitPiece(Size, Size)
{
    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        var radius = Size / 2;
        canvas.FillCircle(radius, radius, radius, Palette.White);
        using (var face = Paints.Vertical(Area, Tint.Lighter(.35f), Tint)) canvas.DrawCircle(radius, radius, radius * .86f, face);
        canvas.FillOval(radius, Size * .28f, Size * .27f, Size * .11f, Palette.White.Opacity(.32f));
    }
}
