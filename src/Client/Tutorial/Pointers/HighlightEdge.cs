/*
 * Paints three rings around the same rounded hole, widest first, so that each narrower ring covers
 * the inner part of the one before. Of the dark ring only the strip from 7 to 12 stays visible
 * outside the gold.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>Shades everything around its rectangle, and rims the rounded hole in gold.</summary>
internal sealed class HighlightEdge : Graphic
{
    public const float Width = 12;

    private const float Radius = 34;

    public SKColor Shade { get; init; }

    public float Reach { get; init; }

    /// <summary>
    /// The rings lie outside the rectangle, so the drawn area has to grow with them.
    /// </summary>
    protected override SKRect DrawnArea => Area.Grow(Reach);

    protected override void Draw(Brush brush)
    {
        Ring(Reach, Shade);
        Ring(Width, Palette.Ink);
        Ring(7, Palette.Gold);

        void Ring(float width, SKColor color)
        {
            // Rims keep their corners parallel to the hole: 34 + 12 = 46 and 34 + 7 = 41. The
            // shade's width equals Reach, which gives it square corners.
            using var outer = new SKRoundRect(Area.Grow(width), width < Reach ? Radius + width : 0);
            using var hole = new SKRoundRect(Area, Radius);
            using var paint = Paints.Fill(color);
            brush.Canvas.DrawRoundRectDifference(outer, hole, paint);
        }
    }
}
