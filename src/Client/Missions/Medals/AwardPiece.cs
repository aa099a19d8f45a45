/*
 * Draws the award from back to front: tails, two rings of petals, then a MedalPiece. The rosette's
 * coordinates belong to a square of 100 that is scaled to Size, while the medal is placed by
 * fractions of Size.
 */
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A medal on a rosette with two tails.</summary>
internal sealed record AwardPiece(ArtIcon Icon, SKColor Tint, KitColor Ribbon, float Size) : KitPiece(Size, Size)
{
    private const int Petals = 14;

    /// <summary>In a square of 100.</summary>
    private const string Tails = "M32,60L20,92L33,88L41,97L52,66ZM68,60L80,92L67,88L59,97L48,66Z";

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        using (canvas.Placed(0, 0, Size / 100))
        {
            using var tails = SKPath.ParseSvgPathData(Tails);
            using var outline = Paints.Line(Palette.Ink, 5);
            using var cloth = Paints.Vertical(new SKRect(0, 50, 100, 100), Ribbon.Lip, Ribbon.Bottom);
            canvas.DrawPath(tails, outline);
            canvas.DrawPath(tails, cloth);
            // The same petals drawn larger in ink leave a rim of 10.5 - 8 = 2.5 units around the
            // coloured ones.
            DrawPetals(canvas, 10.5f, Palette.Ink, Palette.Ink);
            DrawPetals(canvas, 8, Ribbon.Top, Ribbon.Bottom);
        }
        // The medal's middle falls at .16 + .34 = .50 across and .09 + .34 = .43 down, which is
        // the centre of the petals.
        using (canvas.Placed(Size * .16f, Size * .09f, 1)) new MedalPiece(Icon, Tint, Size * .68f).Draw(canvas);
    }

    private static void DrawPetals(SKCanvas canvas, float radius, SKColor top, SKColor bottom)
    {
        using var paint = Paints.Vertical(new SKRect(0, 0, 100, 86), top, bottom);
        for (var i = 0; i < Petals; i++)
        {
            // Petal 0 is at the top, at (50, 11), and the others follow clockwise around (50, 43).
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Petals);
            canvas.DrawCircle(50 + 32 * sin, 43 - 32 * cos, radius, paint);
        }
    }
}
