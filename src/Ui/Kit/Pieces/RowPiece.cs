/*
 * Picks slab colours by owner, then gives both kinds the same radius, outline and lip, so that
 * only colour tells them apart.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A row of a list; the player's own is blue.</summary>
public sealed record RowPiece(float Width, float Height = 84, bool Mine = false) : KitPiece(Width, Height)
{
    /// <summary>
    /// Lies 5 units past the corner radius of 19, so stretching leaves the corners alone.
    /// </summary>
    public override float? Seam => 24;

    public override void Draw(SKCanvas canvas)
    {
        var body = Mine
            ? new Slab(new(0xFFE6F5FF), new(0xFFBFE2FF), new(0xFF5E9BDD))
            : new Slab(new(0xFFFFFDF6), new(0xFFFCEBCB), Palette.PaperLip);
        var face = (body with { Radius = 19, Outline = 3.5f, Lip = 5 }).Draw(canvas, Area);
        canvas.LightEdge(face, 19, 2.5f, Palette.White, 1, 0, face.Height * .7f);
    }
}
