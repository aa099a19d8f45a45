using System.Collections.Concurrent;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// Turns a flat icon into a glossy toy: ink outline, light from the top left, shade at the lower right.
/// Every icon of the game goes through here. A toy is slow to make, so it belongs into baked pictures,
/// not into a frame.
/// </summary>
public static class Toy
{
    /// <summary>A toy's picture is larger than the icon by this share on each side, for the outline.</summary>
    private const float Margin = .12f;
    private const int MostKept = 400;

    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);
    private static readonly SKSamplingOptions Linear = new(SKFilterMode.Linear);
    private static readonly ConcurrentDictionary<(ArtIcon, int, ToyLook), Lazy<SKImage>> Made = new();

    /// <summary>Draws a toy around the centre.</summary>
    /// <param name="shadow">How far down its shadow lies; 0 for none.</param>
    /// <param name="filter">Recolours the finished toy, as for things that are locked.</param>
    public static void DrawToy(
        this SKCanvas canvas, ArtIcon icon, float x, float y, float size, ToyLook? look = null,
        float degrees = 0, float shadow = 0, bool mirrored = false, SKColorFilter? filter = null)
    {
        if (icon.Currency is { } currency)
        {
            // The game's own signs are toys already.
            canvas.DrawCurrency(currency, x, y, size * .86f);
            return;
        }
        var picture = Picture(icon, (int)MathF.Ceiling(size), look ?? ToyLook.For(size));
        var area = Rects.Around(0, 0, size * (1 + 2 * Margin));
        if (shadow > 0)
        {
            using var dark = Paints.Silhouette(Palette.Ink.Opacity(.38f));
            Place(y + shadow, dark);
        }
        using var plain = new SKPaint { ColorFilter = filter };
        Place(y, plain);

        void Place(float centerY, SKPaint paint)
        {
            using var placed = canvas.Placed(x, centerY, 1, degrees);
            if (mirrored) canvas.Scale(-1, 1);
            canvas.DrawImage(picture, area, SamplingFor(canvas, area.Width / picture.Width), paint);
        }
    }

    /// <summary>Smaller copies of a picture take long to make, and are needed only below half of its size.</summary>
    private static SKSamplingOptions SamplingFor(SKCanvas canvas, float scale)
    {
        var matrix = canvas.TotalMatrix;
        var area = MathF.Abs(matrix.ScaleX * matrix.ScaleY - matrix.SkewX * matrix.SkewY);
        return MathF.Sqrt(area) * scale > .49f ? Linear : Smooth;
    }

    private static SKImage Picture(ArtIcon icon, int size, ToyLook look)
    {
        if (Made.Count > MostKept) Made.Clear();
        return Made.GetOrAdd((icon, size, look), key => new(() => Make(key.Item1, key.Item2 * 2, key.Item3))).Value;
    }

    private static SKImage Make(ArtIcon icon, int size, ToyLook look)
    {
        var margin = (int)(size * Margin);
        var side = size + 2 * margin;
        using var bare = PictureFile.Draw(side, side, SKColorType.Rgba8888, canvas =>
        {
            icon.Draw(canvas, side / 2f, side / 2f, size);
            if (icon.Color is { } color) AddDepth(canvas, color, Rects.At(margin, margin, size, size));
        });
        return ToyFinish.Apply(bare, size, look);
    }

    /// <summary>A one-colour sign gets depth from a gradient of its own before the common shading.</summary>
    private static void AddDepth(SKCanvas canvas, SKColor color, SKRect icon)
    {
        using var depth = Paints.Between(
            new(icon.Left, icon.Top), new(icon.Left + icon.Width * .3f, icon.Bottom), [color.Lighter(.55f), color, color.Darker(.25f)]);
        depth.BlendMode = SKBlendMode.SrcATop;
        canvas.DrawPaint(depth);
    }
}
