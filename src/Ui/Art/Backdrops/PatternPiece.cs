/*
 * Lays a gradient over the whole area and then a loose grid of faint, tilted signs on top, placed
 * from row and column alone, so that equal sizes give equal layouts.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The quiet ground of screens without a scene: a gradient with faint signs of the game.</summary>
public sealed record PatternPiece(float Width, float Height, SKColor Top, SKColor Middle, SKColor Bottom) : KitPiece(Width, Height)
{
    private static readonly string[] Signs = ["dice-six-faces-five", "card-random"];

    public override float Reach => 0;

    public override float Detail => 1;

    public override void Draw(SKCanvas canvas)
    {
        using (var ground = Paints.VerticalSteps(Area, [Top, Middle, Bottom], [0, .45f, 1])) canvas.DrawRect(Area, ground);
        for (var row = 0; row * 124 < Height + 60; row++)
        {
            for (var column = 0; column * 140 < Width + 70; column++)
            {
                // Odd rows start 70 further right, which is half a column. The tilt runs from -25
                // to 24 degrees: row 1, column 0 gets 53 % 50 - 25 = -22.
                using var placed = canvas.Placed(60 + column * 140 + row % 2 * 70, 70 + row * 124, 1, (column * 37 + row * 53) % 50 - 25);
                IconLibrary.DrawSign(canvas, Signs[(column + row) % 2], 0, 0, 54, Palette.White.Opacity(.045f));
            }
        }
    }
}
