using SkiaSharp;

namespace Engine;

/// <summary>What a <see cref="Visual"/> draws with. It is lent for one call and used again for the next visual.</summary>
public sealed class Brush
{
    /// <summary>For pictures that are scaled, turned or seen from the side.</summary>
    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    internal Brush() { }

    /// <summary>Set to the visual's own plane, y down.</summary>
    public SKCanvas Canvas { get; internal set; } = null!;

    /// <summary>Carries alpha, tint, look and blending. Leave these as they are; shader, stroke and style may change.</summary>
    public SKPaint Paint { get; } = new() { IsAntialias = true };

    /// <summary>From 0 to 1: the visual's own alpha and that of the groups it is in.</summary>
    public float Alpha { get; internal set; } = 1;

    /// <summary>The camera that draws; none for what lies flat on the screen.</summary>
    public Camera? Camera { get; internal set; }

    public LookValues Values { get; internal set; }

    internal Look Look { get; set; } = Look.Plain;

    /// <summary>Draws a whole picture into a rectangle, the way the material's look does it.</summary>
    public void DrawImage(SKImage image, SKRect to) => DrawImage(image, new SKRect(0, 0, image.Width, image.Height), to);

    /// <summary>Draws a part of a picture into a rectangle, the way the material's look does it.</summary>
    public void DrawImage(SKImage image, SKRect from, SKRect to) => Look.DrawImage(this, image, from, to);

    /// <summary>Fills a rectangle, the way the material's look does it.</summary>
    public void DrawRect(SKRect to) => Look.DrawRect(this, to);
}
