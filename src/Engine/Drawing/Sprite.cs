using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>The nine-slice borders of a sprite, in pixels.</summary>
public readonly record struct SpriteBorder(float Left, float Top, float Right, float Bottom)
{
    public SpriteBorder(float all) : this(all, all, all, all) { }

    public bool IsEmpty => Left <= 0 && Top <= 0 && Right <= 0 && Bottom <= 0;
}

/// <summary>A part of a texture: one picture of a sheet, or the whole of it.</summary>
public sealed class Sprite : EngineObject
{
    private bool? hasClearEdges;

    public Sprite(Texture texture, SKRect? area = null, string name = "")
    {
        Texture = texture;
        Area = area ?? new SKRect(0, 0, texture.Width, texture.Height);
        Name = name.Length > 0 ? name : texture.Name;
    }

    public string Name { get; set; }

    public Texture Texture { get; }

    /// <summary>Where in the texture, in pixels from its upper left corner.</summary>
    public SKRect Area { get; }

    public SpriteBorder Border { get; init; }

    /// <summary>The point that a sprite renderer puts at the object's place; 0, 0 is the lower left corner.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f, 0.5f);

    /// <summary>How many pixels make one unit of the stage, or a hundred units of the interface.</summary>
    public float PixelsPerUnit { get; init; } = 100;

    /// <summary>Whether its edges are transparent, so that costly edge antialiasing can be skipped.</summary>
    internal bool HasClearEdges => hasClearEdges ??= FindClearEdges();

    /// <summary>Size on the stage.</summary>
    public Vector2 Size => new(Area.Width / PixelsPerUnit, Area.Height / PixelsPerUnit);

    private bool FindClearEdges()
    {
        // A render texture's pixels can't be inspected in advance.
        if (Texture is RenderTexture) return false;
        var image = Texture.AnyImage;
        using var pixels = image.PeekPixels();
        var (x, y) = ((float)image.Width / Texture.Width, (float)image.Height / Texture.Height);
        var area = SKRectI.Truncate(new SKRect(Area.Left * x, Area.Top * y, Area.Right * x, Area.Bottom * y));
        if (pixels is null || area.Width < 1 || area.Height < 1) return false;
        for (var column = area.Left; column < area.Right; column++)
        {
            if (pixels.GetPixelColor(column, area.Top).Alpha + pixels.GetPixelColor(column, area.Bottom - 1).Alpha > 0) return false;
        }
        for (var row = area.Top; row < area.Bottom; row++)
        {
            if (pixels.GetPixelColor(area.Left, row).Alpha + pixels.GetPixelColor(area.Right - 1, row).Alpha > 0) return false;
        }
        return true;
    }
}
