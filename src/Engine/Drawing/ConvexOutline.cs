/*
 * Builds a convex outline in two steps: AddCircle adds the corners of round shapes to a list of
 * points, and Around wraps the whole list into one closed path. Around needs at least one point
 * and leaves the caller's list sorted.
 */
using SkiaSharp;

namespace Engine;

/// <summary>The convex hull of a set of points.</summary>
internal static class ConvexOutline
{
    /// <summary>
    /// The corners lie on the circle, so the outline cuts inside it by at most about 0.5% of the
    /// radius.
    /// </summary>
    private const int PointsPerCircle = 32;

    public static void AddCircle(List<SKPoint> points, SKPoint middle, float radius)
    {
        if (radius <= 0)
        {
            points.Add(middle);
            return;
        }
        for (var i = 0; i < PointsPerCircle; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / PointsPerCircle);
            points.Add(new SKPoint(middle.X + (cos * radius), middle.Y + (sin * radius)));
        }
    }

    /// <summary>Sorts the points and walks their lower, then their upper side.</summary>
    public static SKPath Around(List<SKPoint> points)
    {
        points.Sort(static (a, b) => a.X != b.X ? a.X.CompareTo(b.X) : a.Y.CompareTo(b.Y));
        var line = new List<SKPoint>(points.Count);
        for (var side = 0; side < 2; side++)
        {
            // Keeps the second side from popping corners of the first.
            var start = line.Count;
            foreach (var point in points)
            {
                while (line.Count >= start + 2 && Turn(line[^2], line[^1], point) <= 0) line.RemoveAt(line.Count - 1);
                line.Add(point);
            }
            // Each side ends at the point where the other begins, so it is dropped here to avoid a
            // double corner.
            line.RemoveAt(line.Count - 1);
            points.Reverse();
        }
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. line], close: true);
        return builder.Detach();
    }

    /// <summary>
    /// Twice the signed area of the triangle a, b, c; zero for points in line or equal ones, which
    /// Around drops too.
    /// </summary>
    private static float Turn(SKPoint a, SKPoint b, SKPoint c) => ((b.X - a.X) * (c.Y - a.Y)) - ((b.Y - a.Y) * (c.X - a.X));
}
