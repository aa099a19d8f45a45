/*
 * Draws the plate in a space of 100 by 100 units around its centre, scaled to Size. The ink
 * silhouette comes first, a lighter and smaller one covers all but its edge, and the shaded face
 * goes on top.
 */
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The plate behind a rank's number: a disc with a ring of petals, or with none.</summary>
public sealed record RosettePiece(SKColor Tint, int Petals, float Size) : KitPiece(Size, Size)
{
    private const float PetalDistance = 36;
    private const float PetalRadius = 10;
    private const float Outline = 3.5f;

    /// <summary>
    /// The drawing stays inside its square: the petals end at 36 + 10 + 3.5 = 49.5 of the 50 units.
    /// </summary>
    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        using var restore = canvas.Placed(Size / 2, Size / 2, Size / 100);
        // The whole outline is laid down before any fill, so no ink line separates the petals from
        // the disc.
        DrawRim(canvas, Outline, Palette.Ink);
        DrawRim(canvas, 0, Tint.Lighter(.45f));
        using var face = Paints.Radial(new(-12, -16), 62, [Tint.Lighter(.25f), Tint, Tint.Mix(new(0xFF4A1F86), .35f)], [0, .55f, 1]);
        canvas.DrawCircle(0, 0, PetalDistance - 2, face);
    }

    private void DrawRim(SKCanvas canvas, float growth, SKColor color)
    {
        canvas.FillCircle(0, 0, PetalDistance + 3 + growth, color);
        for (var petal = 0; petal < Petals; petal++)
        {
            // Petal 0 lies at (0, 36), the bottom, as y grows downwards. With 8 petals, petal 2
            // lies at (36, 0).
            var (sin, cos) = MathF.SinCos(petal * MathF.Tau / Petals);
            canvas.FillCircle(PetalDistance * sin, PetalDistance * cos, PetalRadius + growth, color);
        }
    }
}
