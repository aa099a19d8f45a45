using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>The drawing context of a <see cref="Visual"/>. It is valid for one call and reused for the next visual.</summary>
public sealed class Brush
{
    /// <summary>For pictures that are scaled, turned or seen from the side.</summary>
    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    private static readonly SKSamplingOptions Linear = new(SKFilterMode.Linear);

    internal Brush() { }

    /// <summary>Set to the visual's own plane, y down.</summary>
    public SKCanvas Canvas { get; internal set; } = null!;

    /// <summary>Carries alpha, tint, look and blending. Leave these as they are; shader, stroke and style may change.</summary>
    public SKPaint Paint { get; } = new() { IsAntialias = true };

    /// <summary>From 0 to 1: the visual's own alpha and that of the groups it is in.</summary>
    public float Alpha { get; internal set; } = 1;

    /// <summary>The camera that draws; <c>null</c> for screen-space canvases.</summary>
    public Camera? Camera { get; internal set; }

    public LookValues Values { get; internal set; }

    /// <summary>How the picture that is being drawn is sampled.</summary>
    internal SKSamplingOptions Sampling { get; private set; } = Smooth;

    internal Look Look { get; set; } = Look.Plain;

    internal CameraView View { get; set; }

    internal Matrix4x4 LocalToWorld { get; set; }

    /// <summary>The pixel at the canvas's upper left corner, when only a part of the picture is drawn.</summary>
    internal SKPoint Shift { get; set; }

    /// <summary>The sampling for a picture at a scale. Only below half of its size it needs smaller copies, which take time and memory to make.</summary>
    /// <param name="scale">Pixels on the screen for one of the picture.</param>
    public static SKSamplingOptions SamplingAt(float scale) => scale > 0.49f ? Linear : Smooth;

    /// <summary>Sets the canvas to another plane of the object (x right, y down). Returns false if that plane is seen from behind.</summary>
    public bool UsePlane(in Matrix4x4 place)
    {
        var plane = View.PlaneToPixels(place * LocalToWorld, default);
        SetMatrix(plane);
        var middle = plane.MapPoint(0, 0);
        var right = plane.MapPoint(0.01f, 0);
        var down = plane.MapPoint(0, 0.01f);
        return ((right.X - middle.X) * (down.Y - middle.Y)) - ((right.Y - middle.Y) * (down.X - middle.X)) > 0;
    }

    /// <summary>Sets the canvas to pixels, for drawings that find their points with <see cref="ToPixels"/>.</summary>
    public void UsePixels() => SetMatrix(SKMatrix.Identity);

    public SKPoint ToPixels(Vector3 world)
    {
        var point = View.ToPixels(world);
        return new SKPoint(point.X, point.Y);
    }

    /// <summary>How large a unit of the world is drawn there.</summary>
    public float PixelsPerUnitAt(Vector3 world)
    {
        var right = Camera is { } camera ? camera.Transform.Right : Vector3.UnitX;
        var (here, beside) = (View.ToPixels(world), View.ToPixels(world + right));
        return Vector3.Distance(here, beside);
    }

    /// <summary>A colour with the brush's alpha, for paints that carry their own.</summary>
    public SKColor Fade(SKColor color) => color.WithAlpha((byte)MathF.Round(color.Alpha * Alpha));

    internal void SetMatrix(SKMatrix matrix)
    {
        if (Shift != default) matrix = matrix.PostConcat(SKMatrix.CreateTranslation(-Shift.X, -Shift.Y));
        Canvas.SetMatrix(in matrix);
    }

    /// <summary>Draws a whole picture into a rectangle, the way the material's look does it.</summary>
    public void DrawImage(SKImage image, SKRect to) => DrawImage(image, new SKRect(0, 0, image.Width, image.Height), to);

    /// <summary>Draws a part of a picture into a rectangle, the way the material's look does it.</summary>
    public void DrawImage(SKImage image, SKRect from, SKRect to) => Look.DrawImage(this, image, from, to);

    /// <inheritdoc cref="DrawImage(SKImage, SKRect)"/>
    public void DrawImage(Texture texture, SKRect to) => DrawImage(texture, new SKRect(0, 0, texture.Width, texture.Height), to);

    /// <inheritdoc cref="DrawImage(SKImage, SKRect, SKRect)"/>
    public void DrawImage(Texture texture, SKRect from, SKRect to)
    {
        var plane = Canvas.TotalMatrix;
        var image = texture.ImageFor(plane, ref from, to);
        Sampling = SamplingAt(Texture.ScaleOf(plane, from, to));
        Look.DrawImage(this, image, from, to);
        Sampling = Smooth;
    }

    /// <summary>Fills a rectangle, the way the material's look does it.</summary>
    public void DrawRect(SKRect to) => Look.DrawRect(this, to);
}
