/*
 * Paints a pill on an ink pill 3 units larger, with a pale gloss over its upper half.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A small coloured label: "NEW", a level, a rarity.</summary>
public sealed record TagPiece(float Width, float Height, KitColor Color) : KitPiece(Width, Height)
{
    public override float Reach => 4;

    /// <summary>
    /// The ends are half circles, so the seam lies 5 units past them: at height 30 it is 20.
    /// </summary>
    public override float? Seam => Height / 2 + 5;

    public override void Draw(SKCanvas canvas)
    {
        canvas.FillRound(Area.Grow(3), Height / 2 + 3, Palette.Ink);
        using (var face = Paints.Vertical(Area, Color.Top, Color.Bottom)) canvas.Round(Area, Height / 2, face);
        canvas.FillRound(new(5, 3, Width - 5, Height * .45f), Height / 4, Palette.White.Opacity(.25f));
    }
}
