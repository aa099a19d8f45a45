/*
 * Stacks a shadow, an ink silhouette, a darker side and a lighter top with a ring and a dark spot,
 * which together look like a flat cylinder seen from above.
 */
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>The disc that a hero stands on, in a side's colour.</summary>
public sealed record PedestalPiece(float Width, float Height, SKColor Tint) : KitPiece(Width, Height)
{
    private const float Outline = 5;

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        // The shares leave room below for the shadow: at a height of 170 its oval ends at about
        // 163, and the outlined body at about 156.
        var (x, y, thickness) = (Width / 2, Height * .41f, Height * .15f);
        var (radiusX, radiusY) = (Width * .44f, Height * .33f);
        canvas.FillOval(x, y + thickness + 12, radiusX + 6, radiusY, Palette.Ink.Opacity(.45f), 6);
        // The same body is drawn twice, first 5 units larger in ink, so that a rim remains as the
        // outline.
        DrawCylinder(Outline, Palette.Ink);
        DrawCylinder(0, Tint.Mix(Palette.Ink, .4f));
        using (var face = Paints.Vertical(Rects.Around(x, y, radiusX * 2, radiusY * 2), Tint.Lighter(.45f), Tint))
            canvas.DrawOval(x, y, radiusX, radiusY, face);
        using (var ring = Paints.Line(Palette.White.Opacity(.7f), 4)) canvas.DrawOval(x, y, radiusX * .84f, radiusY * .8f, ring);
        canvas.FillOval(x, y + 2, radiusX * .5f, radiusY * .42f, Palette.Ink.Opacity(.25f), 6);

        void DrawCylinder(float grow, SKColor color)
        {
            canvas.FillOval(x, y, radiusX + grow, radiusY + grow, color);
            // Joins the two ovals. It grows only sideways, because the ovals already cover its top
            // and bottom.
            canvas.FillRound(new(x - radiusX - grow, y, x + radiusX + grow, y + thickness), 0, color);
            canvas.FillOval(x, y + thickness, radiusX + grow, radiusY + grow, color);
        }
    }
}
