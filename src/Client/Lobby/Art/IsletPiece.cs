/*
 * Draws the ground and then the left thing, the building and the right thing, each looked up by
 * name, so that later ones cover earlier ones where they overlap; Scale .32 makes everything
 * small.
 */
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>A small island far away, with a building between two trees.</summary>
public sealed record IsletPiece(string Building, string Left, string Right) : KitPiece(200, 200)
{
    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        using var placed = canvas.Placed(Width / 2, 84, .32f);
        new IslandGround(default, 30, 30, 8, .8f) { Boldness = 2.6f }.Draw(canvas, IslandTheme.Meadow);
        BoardThings.Get(Left).Draw(canvas, new(-6, 0, 3), 1.1f);
        BoardThings.Get(Building).Draw(canvas, default);
        BoardThings.Get(Right).Draw(canvas, new(6, 0, 2));
    }
}
