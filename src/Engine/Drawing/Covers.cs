using SkiaSharp;

namespace Engine;

internal static class Covers
{
    /// <summary>Whether one picture for both areas is cheaper than two.</summary>
    public static bool BelongTogether(SKRect a, SKRect b)
    {
        if (a.IntersectsWith(b)) return true;
        var both = SKRect.Union(a, b);
        return both.Width * both.Height <= (((a.Width * a.Height) + (b.Width * b.Height)) * 1.25f) + 4096;
    }
}
