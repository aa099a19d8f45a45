using SkiaSharp;

namespace Engine;

/// <summary>Cuts off what lies below it in the hierarchy at the edges of its rectangle.</summary>
public sealed class RectMask : Component
{
    private float radius;

    /// <summary>Rounds the corners.</summary>
    public float Radius
    {
        get => radius;
        set => radius = Math.Max(value, 0);
    }

    internal SKRect Area => RectPlane.Area(Transform);

    internal SKPoint Origin => RectPlane.Origin(Transform);
}
