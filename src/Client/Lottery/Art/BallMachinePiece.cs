/*
 * Draws one layer of the machine per piece, so that balls can be put between the pictures. Back,
 * front and stickers share a 520 by 700 area and one set of coordinates, so they fit when laid on
 * the same spot; the knob has its own square of 120. Tint colours the front's body and cap and the
 * stars, while the back and the knob ignore it.
 */
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A layer of a machine with a glass globe. Balls lie between the back and the front; the knob is a square of its own.</summary>
public sealed record BallMachinePiece(BallMachinePiece.Layer Shown, SKColor Tint) : KitPiece(Shown == Layer.Knob ? 120 : 520, Shown == Layer.Knob ? 120 : 700)
{
    private const float GlobeRadius = 230;

    /// <summary>
    /// The glass and its shine follow this point, but the front's blocks have coordinates of their
    /// own and must be moved along by hand.
    /// </summary>
    private static readonly SKPoint Globe = new(260, 262);

    public enum Layer
    {
        Back,
        Front,
        Knob,
        Stickers,
    }

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        switch (Shown)
        {
            case Layer.Back:
                // Drawn first and 7 wider than the glass, which leaves a dark rim. With it the
                // globe spans 23 to 497 across, inside the 520.
                canvas.FillCircle(Globe.X, Globe.Y, GlobeRadius + 7, Palette.Ink);
                // The centre lies up and left of the globe's, so the light seems to come from
                // there. The farthest glass is about 324 away, so the radius of 330 just covers
                // it.
                using (var glass = Paints.Radial(new(200, 190), 330, [new(0xFFF2FDFF), new(0xFFB4E4FF), new(0xFF8C9BF2)]))
                    canvas.DrawCircle(Globe, GlobeRadius, glass);
                break;
            case Layer.Front:
                DrawFront(canvas);
                break;
            case Layer.Knob:
                canvas.DrawPiece(new BallPiece(Palette.Gold, IsCapsule: false, 120), 0, 0);
                // A radius of 13 is half the height of 26, which rounds the ends of the grip
                // fully.
                Block(canvas, Rects.Around(60, 60, 88, 26), 13, Palette.Paper);
                break;
            case Layer.Stickers:
                // Stars and sparkles mirror each other about the middle at 260: 130 lies as far
                // from it as 390.
                canvas.Star(130, 540, 30, Tint);
                canvas.Star(390, 540, 30, Tint);
                canvas.Sparkle(112, 604, 16, Palette.White);
                canvas.Sparkle(408, 604, 16, Palette.White);
                break;
        }
    }

    private void DrawFront(SKCanvas canvas)
    {
        using (var shine = Paints.Line(Palette.White.Opacity(.75f), 18))
        {
            // Skia counts angles clockwise from the right, so the long arc runs from 196 to 240 at
            // the upper left, and the short one follows after a gap of 10 degrees.
            canvas.DrawArc(Rects.Around(Globe.X, Globe.Y, 392), 196, 44, useCenter: false, shine);
            canvas.DrawArc(Rects.Around(Globe.X, Globe.Y, 392), 250, 5, useCenter: false, shine);
        }
        Block(canvas, Rects.Around(260, 36, 190, 54), 24, Tint);
        // Order matters from here: the gold collar covers the body's top edge, and the gold base
        // its bottom edge.
        Block(canvas, new SKRect(72, 462, 448, 668), 40, Tint);
        Block(canvas, new SKRect(96, 432, 424, 478), 22, Palette.Gold);
        Block(canvas, new SKRect(44, 646, 476, 692), 22, Palette.Gold);
        canvas.FillRound(new SKRect(204, 602, 316, 668), 28, Palette.Ink);
        canvas.FillRound(new SKRect(212, 612, 308, 660), 22, Palette.Night7);
    }

    private static void Block(SKCanvas canvas, SKRect area, float radius, SKColor color)
    {
        // The radius grows with the area, so the outline stays evenly wide around the corners.
        canvas.FillRound(area.Grow(6), radius + 6, Palette.Ink);
        using var face = Paints.Vertical(area, color.Lighter(.3f), color.Darker(.14f));
        canvas.Round(area, radius, face);
        canvas.FillRound(new SKRect(area.Left + 14, area.Top + 5, area.Right - 14, area.Top + 12), 4, Palette.White.Opacity(.45f));
    }
}
