/*
 * Draws its pictures in memory, so the benchmark scenes need no image files for them. Each public
 * method hands Make a size and a drawing action; Make runs the action on a fresh surface and wraps
 * the snapshot as a Texture. What the action leaves unpainted stays transparent, which gives the
 * shapes their clear corners.
 */
using Engine;
using SkiaSharp;

/// <summary>Pictures with the weight of real ones: gradients, soft edges and transparent corners.</summary>
internal static class Art
{
    public static Texture Sky(int width, int height) => Make(width, height, canvas =>
    {
        using var paint = Gradient(height, new SKColor(0xFF3A43AE), new SKColor(0xFFF7BFD2));
        canvas.DrawRect(0, 0, width, height, paint);
    });

    public static Texture Tile(int size) => Make(size, size, canvas =>
    {
        using var paint = Gradient(size, new SKColor(0xFFFFF0D2), new SKColor(0xFFC9A9FF));
        canvas.DrawRoundRect(0, 0, size, size, size / 5f, size / 5f, paint);
        using var sign = new SKPaint { Color = new SKColor(0xFF3A2563), IsAntialias = true };
        canvas.DrawCircle(size / 2f, size / 2f, size / 6f, sign);
    });

    public static Texture Panel(int size) => Make(size, size, canvas =>
    {
        using var paint = Gradient(size, new SKColor(0xFF56419F), new SKColor(0xFF392873));
        // Inset by 4 with a radius of 40, so a corner ends 44 pixels from the edge, inside the 48
        // pixel border with which BattleScene slices the panel.
        canvas.DrawRoundRect(4, 4, size - 8, size - 8, 40, 40, paint);
    });

    public static Texture Ball(int size) => Make(size, size, canvas =>
    {
        using var paint = Gradient(size, new SKColor(0xFFFFE164), new SKColor(0xFFC9641A));
        // One pixel less than half the size leaves room for the smoothed edge: size 96 gives a
        // radius of 47.
        canvas.DrawCircle(size / 2f, size / 2f, (size / 2f) - 1, paint);
    });

    /// <summary>
    /// The gradient runs straight down from 0 to the given height. The caller owns the paint and
    /// disposes it.
    /// </summary>
    private static SKPaint Gradient(float height, SKColor top, SKColor bottom) => new()
    {
        IsAntialias = true,
        Shader = SKShader.CreateLinearGradient(default, new SKPoint(0, height), [top, bottom], SKShaderTileMode.Clamp),
    };

    private static Texture Make(int width, int height, Action<SKCanvas> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        draw(surface.Canvas);
        return new Texture(surface.Snapshot());
    }
}
