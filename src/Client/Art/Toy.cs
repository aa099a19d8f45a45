using System.Collections.Concurrent;
using SkiaSharp;

namespace ZarnGame;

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
    private static readonly SKSamplingOptions Exact = new(SKFilterMode.Nearest);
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
        var frame = new ToyFrame(side, size, margin);

        using var bare = frame.Picture(canvas => DrawBare(canvas, icon, frame));
        using var shaded = look.Shading > 0 ? frame.Picture(canvas => Shade(canvas, bare, frame, look.Shading)) : null;
        return frame.Picture(canvas =>
        {
            if (look.Outline > 0)
            {
                using var edge = Outlines.Widen(bare, size * look.Outline);
                using var ink = Paints.Fill(look.OutlineColor);
                canvas.DrawImage(edge, 0, 0, Exact, ink);
            }
            canvas.DrawImage(shaded ?? bare, 0, 0, Exact);
        });
    }

    private static void DrawBare(SKCanvas canvas, ArtIcon icon, ToyFrame frame)
    {
        icon.Draw(canvas, frame.Side / 2f, frame.Side / 2f, frame.Icon);
        if (icon.Color is not { } color) return;
        // A one-colour sign gets depth from a gradient of its own before the common shading.
        using var depth = Paints.Between(
            new(frame.Margin, frame.Margin), new(frame.Margin + frame.Icon * .3f, frame.Margin + frame.Icon),
            [color.Lighter(.55f), color, color.Darker(.25f)]);
        depth.BlendMode = SKBlendMode.SrcATop;
        canvas.DrawPaint(depth);
    }

    private static void Shade(SKCanvas canvas, SKImage bare, ToyFrame frame, float strength)
    {
        var size = frame.Icon;
        canvas.DrawImage(bare, 0, 0, Exact);
        Crescent(Palette.Ink, .41f, new(-.036f * size, -.045f * size), .012f * size);
        Crescent(Palette.White, .51f, new(.023f * size, .027f * size), .008f * size);

        using var fall = Paints.Between(
            new(frame.Margin, frame.Margin), new(frame.Margin + size * .5f, frame.Margin + size),
            [Palette.White.Opacity(.18f * strength), Palette.White.Opacity(0), Palette.Ink.Opacity(.2f * strength)], [0, .45f, 1]);
        fall.BlendMode = SKBlendMode.SrcATop;
        canvas.DrawPaint(fall);

        // The part of the icon that the same icon, moved, doesn't cover.
        void Crescent(SKColor color, float opacity, SKPoint moved, float blur)
        {
            using var part = frame.Picture(layer =>
            {
                using var silhouette = Paints.Silhouette(color);
                layer.DrawImage(bare, 0, 0, Exact, silhouette);
                using var cut = new SKPaint { BlendMode = SKBlendMode.DstOut, ImageFilter = SKImageFilter.CreateBlur(blur, blur) };
                // Whole pixels: between them the blur takes several times as long.
                layer.DrawImage(bare, MathF.Round(moved.X), MathF.Round(moved.Y), Exact, cut);
            });
            using var over = new SKPaint { Color = Palette.White.Opacity(opacity * strength), BlendMode = SKBlendMode.SrcATop };
            canvas.DrawImage(part, 0, 0, Exact, over);
        }
    }

    /// <summary>The square picture a toy is made in: its side, the icon's size and the margin around the icon.</summary>
    private readonly record struct ToyFrame(int Side, int Icon, int Margin)
    {
        public SKImage Picture(Action<SKCanvas> draw) => PictureFile.Draw(Side, Side, draw);
    }
}
