/*
 * Draws black stripes on a loud ground with a question mark on top. It takes no values, so its
 * coordinates are plain numbers for a square of 96.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>The placeholder for a sprite without a recipe, deliberately conspicuous.</summary>
public sealed record MissingPiece() : KitPiece(96, 96)
{
    private static readonly SKColor Loud = new(0xFFFF00C8);

    public override float Reach => 0;

    public override void Draw(SKCanvas canvas)
    {
        canvas.FillRound(Area, 12, Loud);
        using (canvas.Within(Area, 12))
        {
            using var stripe = Paints.Fill(SKColors.Black);
            // Each stripe leans 96 to the right on its way up, so the first ones must start left
            // of the square to fill its upper left corner.
            for (var x = -96; x < 96; x += 32)
            {
                using var band = CanvasShapes.Polygon(new(x, 96), new(x + 16, 96), new(x + 112, 0), new(x + 96, 0));
                canvas.DrawPath(band, stripe);
            }
        }
        canvas.FillCircle(48, 48, 30, SKColors.White);
        canvas.DrawLineCentered("?", 48, 48, TextStyles.Heading with { Size = 52, Color = Loud });
    }
}
