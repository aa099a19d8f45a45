using SkiaSharp;

namespace Engine;

/// <summary>A rectangle as drawings see it: its upper left corner is the origin, y goes down.</summary>
internal static class RectPlane
{
    /// <summary>The drawing's origin, from the pivot and y up.</summary>
    public static SKPoint Origin(Transform place)
    {
        if (place is not RectTransform rect) return default;
        var (min, size) = rect.LocalRect;
        return new SKPoint(min.X, min.Y + size.Y);
    }

    public static SKRect Area(Transform place)
    {
        if (place is not RectTransform rect) return SKRect.Empty;
        var size = rect.Size;
        return new SKRect(0, 0, size.X, size.Y);
    }
}
