/*
 * Draws a square tile from back to front: slab, light from above, bright edge, icon and, if
 * locked, a lock. Locked and Off share the grey plate and the icon's filter; only Locked adds the
 * lock.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The tile that leads to a feature: a big icon on a coloured plate. Its label lies over the lower edge.</summary>
/// <param name="Locked">Grey, with a lock.</param>
/// <param name="Off">Grey alone.</param>
public sealed record FeaturePiece(ArtIcon Icon, SKColor Tint, bool Locked = false, float Size = 104, bool Off = false) : KitPiece(Size, Size)
{
    private const float Radius = 30;
    private static readonly SKColor LockedTop = new(0xFFA9A1C6);
    private static readonly SKColor LockedBottom = new(0xFF776E9A);

    public override void Draw(SKCanvas canvas)
    {
        var isGrey = Locked || Off;
        // The third colour comes from Tint even when the plate is grey, so grey tiles still differ
        // by it.
        var body = new Slab(isGrey ? LockedTop : Tint.Lighter(.34f), isGrey ? LockedBottom : Tint.Darker(.06f), Tint.Darker(.5f))
        {
            Radius = Radius,
            Lip = 7,
            Shadow = .38f,
            ShadowDown = 7,
            ShadowBlur = 8,
        };
        var face = body.Draw(canvas, Area);
        using (canvas.Within(face, Radius))
        {
            using var light = Paints.Radial(
                new(face.MidX, face.Top + 10), Size * .75f, [Palette.White.Opacity(.45f), Palette.White.Opacity(0)]);
            canvas.DrawRect(face, light);
        }
        canvas.LightEdge(face, Radius, 2.5f, Palette.White, .75f, .06f, face.Height);
        canvas.DrawToy(
            Icon, Area.MidX, Area.MidY - Size * .1f, Size * .86f, new(.042f, Palette.Ink), shadow: 4,
            filter: isGrey ? ArtFilters.Locked : null);
        // Drawn last to lie over the icon, and without the grey filter. At size 104 its middle is
        // at x = 52 + 35.36 = 87.36.
        if (Locked) canvas.DrawToy("locked", Area.MidX + Size * .34f, Area.Top + 14, 42);
    }
}
