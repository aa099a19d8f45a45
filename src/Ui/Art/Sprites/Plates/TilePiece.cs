/*
 * Builds the tile from a Slab and lays light, a bright edge and the icon on the face that
 * Slab.Draw returns.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>An icon on a rounded plate: skills, effects, features. Plate and icon differ in colour.</summary>
public sealed record TilePiece(ArtIcon Icon, SKColor Tint, float Size) : KitPiece(Size, Size)
{
    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        // Keeps the outline visible on small tiles and slim on large ones: 40 gives 2.5 instead of
        // 1.8, and 92 gives 4 instead of 4.14.
        var outline = Math.Clamp(Size * .045f, 2.5f, 4);
        var radius = Size * .28f;
        // Shrinks the plate to leave room for the outline inside the sprite.
        var plate = Area.Grow(-outline);
        var face = new Slab(Tint.Lighter(.34f), Tint.Darker(.06f), Tint.Darker(.5f)) { Radius = radius,
            Outline = outline, Lip = Size * .06f }.Draw(canvas, plate);
        // The clip ends with this block, so it doesn't cut the icon.
        using (canvas.Within(face, radius))
        {
            using var light = Paints.Radial(new(face.MidX, face.Top), Size * .75f, [Palette.White.Opacity(.42f), Palette.White.Opacity(0)]);
            canvas.DrawRect(face, light);
        }
        canvas.LightEdge(face, radius, Size * .022f, Palette.White, .75f, .06f, face.Height);
        canvas.DrawToy(Icon, face.MidX, face.MidY, Size * .7f, shadow: Size * .03f);
    }
}
