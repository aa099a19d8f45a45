/*
 * Paints a Slab in paper colours and runs a white line just inside the face that the slab returns.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The paper that popups, lists and texts lie on.</summary>
public sealed record PaperPiece(float Width, float Height, float Radius = 34) : KitPiece(Width, Height)
{
    public float Lip { get; init; } = 10;
    public float Shadow { get; init; } = .5f;

    public override float Reach => 70;

    public override float? Seam => Radius + 4;

    /// <summary>
    /// Corner, lip and 4 units more keep their shape; the defaults give 34 + 10 + 4 = 48.
    /// </summary>
    public override float? Rim => Radius + Lip + 4;

    public override void Draw(SKCanvas canvas)
    {
        var body = new Slab(Palette.Paper, Palette.PaperLow, Palette.PaperLip)
        {
            Radius = Radius,
            Outline = 5,
            Lip = Lip,
            Shadow = Shadow,
            ShadowDown = 14,
            ShadowBlur = 18,
        };
        var face = body.Draw(canvas, Area);
        // Half of the line's 4 units falls on each side of its path, so a path 2 units inside
        // keeps the line within the face.
        using var inside = Paints.Line(Palette.White, 4);
        canvas.Round(face.Grow(-2), Radius - 2, inside);
    }
}
