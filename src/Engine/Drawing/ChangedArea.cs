using SkiaSharp;

namespace Engine;

/// <summary>The pixels of the screen that a frame draws anew, as a few rectangles.</summary>
public sealed class ChangedArea
{
    /// <summary>With more of them, one large rectangle costs less.</summary>
    private const int MostParts = 6;

    private readonly List<SKRect> parts = [];
    private SKRect screen;

    public bool IsEmpty => parts.Count == 0;

    public bool IsWhole => parts is [var only] && only == screen;

    /// <summary>They have whole coordinates and don't overlap.</summary>
    public IReadOnlyList<SKRect> Parts => parts;

    internal void Clear(ScreenSize size)
    {
        parts.Clear();
        screen = new SKRect(0, 0, size.Width, size.Height);
    }

    internal void AddAll()
    {
        parts.Clear();
        parts.Add(screen);
    }

    internal void Add(SKRect area)
    {
        // Smooth edges reach into the next pixel.
        area.Inflate(1, 1);
        area = SKRect.Intersect(SKRectI.Ceiling(area, outwards: true), screen);
        if (area.Width <= 0 || area.Height <= 0) return;
        for (var i = 0; i < parts.Count; i++)
        {
            if (parts[i].Contains(area)) return;
            if (parts.Count < MostParts && !Covers.BelongTogether(parts[i], area)) continue;
            // The larger one may touch those that were passed.
            area = SKRect.Union(area, parts[i]);
            parts.RemoveAt(i);
            i = -1;
        }
        parts.Add(area);
    }
}
