/*
 * Draws a shape's picture when it is first asked for and keeps it under the shape's text for later
 * calls. ParticleSystem.Draw tints and scales the white picture for each particle.
 */
using System.Collections.Concurrent;
using SkiaSharp;

namespace Engine;

/// <summary>White pictures of the shapes that particles without a sprite show, each drawn once.</summary>
internal static class ParticlePictures
{
    private const int Size = 64;

    /// <summary>
    /// Entries are never removed or disposed, so callers share the images and must not dispose
    /// them.
    /// </summary>
    private static readonly ConcurrentDictionary<string, SKImage> Known = new();

    /// <summary>An SVG path fitted into a square; an empty path gives a soft dot of light.</summary>
    public static SKImage Of(string shape) => Known.GetOrAdd(shape, Make);

    private static SKImage Make(string shape)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Size, Size, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        using var path = shape.Length == 0 ? null : SKPath.ParseSvgPathData(shape);
        // A path that can't be parsed falls back to the dot, which is kept too, so later calls
        // don't log again.
        if (path is null)
        {
            if (shape.Length > 0) Log.Error($"\"{shape}\" is no path that a particle could show");
            using var light = SKShader.CreateRadialGradient(new SKPoint(Size / 2f, Size / 2f), Size / 2f,
                [SKColors.White, SKColors.White.WithAlpha(120), SKColors.White.WithAlpha(0)], [0.2f, 0.5f, 1], SKShaderTileMode.Clamp);
            paint.Shader = light;
            surface.Canvas.DrawPaint(paint);
        }
        else
        {
            var bounds = path.TightBounds;
            // Leaves 2 pixels free on each side; the lower bound avoids dividing by zero for a
            // path without extent.
            var scale = (Size - 4) / Math.Max(Math.Max(bounds.Width, bounds.Height), 1e-6f);
            surface.Canvas.Translate(Size / 2f, Size / 2f);
            surface.Canvas.Scale(scale);
            // The last transform meets the path first: centre to the origin, then scale, then to
            // the picture's middle.
            surface.Canvas.Translate(-bounds.MidX, -bounds.MidY);
            surface.Canvas.DrawPath(path, paint);
        }
        return surface.Snapshot();
    }
}
