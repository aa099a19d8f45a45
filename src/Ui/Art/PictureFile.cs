using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Draws without a window, into a picture or a PNG file.</summary>
public static class PictureFile
{
    /// <summary>In the platform's order of channels: without a graphics card, any other takes three times as long to show.</summary>
    public static SKImage Draw(int width, int height, Action<SKCanvas> draw) => Draw(width, height, SKImageInfo.PlatformColorType, draw);

    public static SKImage Draw(int width, int height, SKColorType channels, Action<SKCanvas> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, channels, SKAlphaType.Premul));
        surface.Canvas.Clear();
        draw(surface.Canvas);
        return surface.Snapshot();
    }

    /// <summary>A copy of half the size, the same as the first of the smaller copies that Skia makes for itself.</summary>
    public static SKImage Halve(SKImage picture)
    {
        var (width, height) = (Math.Max(1, picture.Width / 2), Math.Max(1, picture.Height / 2));
        return Draw(width, height, canvas => canvas.DrawImage(picture, new SKRect(0, 0, width, height), Engine.Brush.Smooth));
    }

    public static void Save(string path, SKImage picture)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        using var file = File.Create(path);
        data.SaveTo(file);
    }
}
