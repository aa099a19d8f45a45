using System.Numerics;

namespace Engine;

/// <summary>The drawing area in pixels, as the window or the headless host has it now.</summary>
public sealed class ScreenSize
{
    public int Width { get; private set; } = 1920;

    public int Height { get; private set; } = 1080;

    /// <summary>Pixels per point of the desktop: 2 on a dense screen.</summary>
    public float Density { get; private set; } = 1;

    public float Aspect => (float)Width / Height;

    public Vector2 Size => new(Width, Height);

    /// <summary>Counts up with every change.</summary>
    public int Version { get; private set; }

    public void Set(int width, int height, float density = 1)
    {
        width = Math.Max(width, 1);
        height = Math.Max(height, 1);
        if (width == Width && height == Height && density == Density) return;
        Width = width;
        Height = height;
        Density = density;
        Version++;
    }
}
