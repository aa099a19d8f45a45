/*
 * Stacks three stars, ink, orange and a smaller yellow one; the ink star is 5 units larger and 1
 * lower, so the outline is heavier at the foot.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The star that a player's level stands on.</summary>
public sealed record LevelStarPiece(float Size = 50) : KitPiece(Size, Size)
{
    public override void Draw(SKCanvas canvas)
    {
        var radius = Size / 2;
        canvas.Star(radius, radius + 1, radius + 5, Palette.Ink);
        canvas.Star(radius, radius, radius, new(0xFFFFB52E));
        canvas.Star(radius, radius - 1, radius * .8f, new(0xFFFFD95E));
    }
}
