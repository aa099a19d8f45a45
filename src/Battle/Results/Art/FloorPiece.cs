/*
 * Fills a floor with an arched upper edge and outlines it, letting the sides and bottom run 8
 * units outside the piece so that their outline isn't seen.
 */
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>The curved floor along the bottom of a full-screen celebration.</summary>
public sealed record FloorPiece(float Width, float Height) : KitPiece(Width, Height)
{
    public override float Reach => 0;

    public override float Detail => 1;

    public override void Draw(SKCanvas canvas)
    {
        // The curve peaks halfway to its control point: from y 56 at the ends to 4 in the middle.
        // Invariant formatting keeps a decimal comma out of the path.
        var shape = SvgPaths.Get(FormattableString.Invariant($"M-8,56Q{Width / 2},-48 {Width + 8},56L{Width + 8},{Height + 8}L-8,{Height + 8}Z"));
        using (var floor = Paints.Vertical(Area, new(0xFF5A3CC0), Palette.Night8)) canvas.DrawPath(shape, floor);
        canvas.OutlinePath(shape, Palette.Lilac.Opacity(.5f), 4);
    }
}
