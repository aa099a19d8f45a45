using SkiaSharp;

namespace ZarnGame;

/// <summary>The evening sky that all scenes of the game stand under.</summary>
public static class Sky
{
    private static readonly SKColor[] Colors =
        [new(0xFF3A43AE), new(0xFF5E66DC), new(0xFF8C8BF2), new(0xFFC6A9F4), new(0xFFF7BFD2)];

    private static readonly float[] Stops = [0, .26f, .52f, .78f, 1];

    /// <summary>Middle and radius of the balls that a cloud is made of.</summary>
    private static readonly (float X, float Y, float Radius)[] Balls =
        [(-128, 6, 40), (-74, -24, 56), (4, -50, 74), (80, -24, 56), (132, 4, 42), (-30, 0, 60), (50, 4, 60)];

    public static void Draw(SKCanvas canvas, SKRect area)
    {
        using var sky = Paints.VerticalSteps(area, Colors, Stops);
        canvas.DrawRect(area, sky);
    }

    /// <summary>A soft light with rays, behind what the player should look at.</summary>
    public static void DrawLight(SKCanvas canvas, SKPoint center)
    {
        canvas.Glow(center.X, center.Y, 860, new SKColor(0xFFD9CCFF), .62f);
        using var rays = Paints.Fill(Palette.White.Opacity(.055f));
        canvas.Rays(center, 14, 1500, .2f, rays);
    }

    public static void DrawCloud(SKCanvas canvas, float x, float y, float scale, float opacity)
    {
        using var placed = canvas.Placed(x, y, scale);
        using var cloud = Shape();
        using (var body = Fading(opacity, 52)) canvas.DrawPath(cloud, body);

        // The upper left rim catches the light.
        using var moved = new SKPath(cloud);
        moved.Transform(SKMatrix.CreateTranslation(7, 11));
        using var rim = cloud.Op(moved, SKPathOp.Difference);
        using var light = Fading(opacity * .8f, 10);
        if (rim is not null) canvas.DrawPath(rim, light);
    }

    private static SKPaint Fading(float opacity, float bottom) =>
        Paints.Between(new(0, -120), new(0, bottom), [Palette.White.Opacity(opacity), Palette.White.Opacity(0)]);

    private static SKPath Shape()
    {
        using var shape = new SKPathBuilder();
        foreach (var (x, y, radius) in Balls) shape.AddCircle(x, y, radius);
        using var balls = shape.Detach();
        return balls.Simplify() ?? new SKPath(balls);
    }
}
