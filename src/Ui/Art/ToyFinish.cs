using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// Gives a flat icon its outline, light and shade. All of it is computed in one walk over the pixels, which takes a
/// quarter of the time that the same layers take as drawings.
/// </summary>
internal static class ToyFinish
{
    private const float ShadeOpacity = .41f;
    private const float LightOpacity = .51f;

    private static readonly Vector4 White = Vector4.One;
    private static readonly Vector4 Ink = ToVector(Palette.Ink);

    /// <param name="bare">The icon with an equal margin on all sides, as RGBA.</param>
    /// <param name="size">The icon's size without the margin, in pixels.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static SKImage Apply(SKImage bare, int size, ToyLook look)
    {
        using var source = bare.PeekPixels();
        var pixels = source.GetPixelSpan<byte>();
        var (width, height) = (source.Width, source.Height);
        var icon = Silhouette.Of(pixels, width, height);
        var outline = look.Outline > 0 ? icon.Widened(size * look.Outline) : null;
        var outlineColor = ToVector(look.OutlineColor);
        var (shade, light) = look.Shading > 0 ? (icon.Blurred(size * .012f), icon.Blurred(size * .008f)) : (null, null);
        // Where the icon, moved by this much, leaves itself free, it is dark or light.
        var (shadeX, shadeY) = Pixels(-.036f * size, -.045f * size);
        var (lightX, lightY) = Pixels(.023f * size, .027f * size);
        var margin = (width - size) / 2;

        var finished = new byte[pixels.Length];
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                var at = (y * width + x) * 4;
                var color = new Vector4(pixels[at], pixels[at + 1], pixels[at + 2], pixels[at + 3]) / 255;
                var cover = color.W;
                if (cover > 0 && shade != null && light != null)
                {
                    color = Over(color, Ink, ShadeOpacity * look.Shading * cover * (1 - shade[x - shadeX, y - shadeY]));
                    color = Over(color, White, LightOpacity * look.Shading * cover * (1 - light[x - lightX, y - lightY]));
                    color = Fall(color, (x - margin) / (float)size, (y - margin) / (float)size, look.Shading);
                }
                if (outline != null) color += outlineColor * (outline[x, y] * (1 - cover));
                color *= 255;
                finished[at] = (byte)(color.X + .5f);
                finished[at + 1] = (byte)(color.Y + .5f);
                finished[at + 2] = (byte)(color.Z + .5f);
                finished[at + 3] = (byte)(color.W + .5f);
            }
        }
        return SKImage.FromPixelCopy(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), finished, width * 4);
    }

    /// <summary>Lays a colour over a pixel without covering more of it. Colours are multiplied by their cover.</summary>
    private static Vector4 Over(Vector4 pixel, Vector4 color, float opacity) => pixel * (1 - opacity) + color * (opacity * pixel.W);

    /// <summary>The whole icon is lighter at the upper left and darker at the lower right.</summary>
    private static Vector4 Fall(Vector4 pixel, float right, float down, float strength)
    {
        // Along a line that leads one down and half a one to the right.
        var way = (right * .5f + down) / 1.25f;
        return way < .45f
            ? Over(pixel, White, .18f * strength * Math.Min(1, 1 - way / .45f))
            : Over(pixel, Ink, .2f * strength * Math.Min(1, (way - .45f) / .55f));
    }

    private static (int X, int Y) Pixels(float x, float y) => ((int)MathF.Round(x), (int)MathF.Round(y));

    private static Vector4 ToVector(SKColor color) => new Vector4(color.Red, color.Green, color.Blue, 255) / 255;
}
