/*
 * Builds the outline of a cloud and its lit rim once, from overlapping circles, and then draws
 * both at any place, size and colour with gradients in the cloud's own coordinates.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A round cloud, about 350 wide at scale 1, that fades towards its foot.</summary>
internal static class Cloud
{
    private static readonly (float X, float Y, float Radius)[] Puffs =
        [(-128, 6, 40), (-74, -24, 56), (4, -50, 74), (80, -24, 56), (132, 4, 42), (-30, 0, 60), (50, 4, 60)];

    /// <summary>
    /// Static fields are set in the order they are written: this needs Puffs above it, and Rim
    /// needs this.
    /// </summary>
    private static readonly SKPath Shape = Unite();

    /// <summary>The rim that catches the light: what the cloud, moved down, leaves free.</summary>
    private static readonly SKPath Rim = MakeRim();

    public static void Draw(SKCanvas canvas, float x, float y, float scale, SKColor color, float opacity)
    {
        using (canvas.Placed(x, y, scale))
        {
            SKColor[] fading = [color.Opacity(opacity), color.Opacity(opacity * .55f), color.Opacity(0)];
            // The body spans about -124 to 64, so it has faded out shortly before its lowest edge.
            using (var body = Paints.Between(new(0, -120), new(0, 52), fading, [0, .5f, 1])) canvas.DrawPath(Shape, body);
            using var light = Paints.Between(new(0, -120), new(0, 10), [Palette.White.Opacity(opacity * .8f), Palette.White.Opacity(0)]);
            canvas.DrawPath(Rim, light);
        }
    }

    private static SKPath Unite()
    {
        using var puffs = new SKPathBuilder();
        foreach (var (x, y, radius) in Puffs) puffs.AddCircle(x, y, radius);
        using var overlapping = puffs.Detach();
        return overlapping.Simplify();
    }

    private static SKPath MakeRim()
    {
        using var lower = new SKPath(Shape);
        // Moved right as well as down, the copy leaves a strip free along the upper left.
        lower.Transform(SKMatrix.CreateTranslation(7, 11));
        return Shape.Op(lower, SKPathOp.Difference);
    }
}
