/*
 * Builds rounded footprints as points on the ground, and wraps points of the drawing in a convex
 * silhouette path. Solids project a footprint to the canvas, join it with further points such as a
 * lid or a tip, and pass them all to Around. Nothing is kept between calls.
 */
using System.Numerics;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Outlines of solids: their footprints on the ground and their silhouettes in the drawing.</summary>
internal static class Outlines
{
    /// <summary>A rectangle with round corners about the middle.</summary>
    public static Vector2[] Rectangle(float width, float depth, float radius)
    {
        // A side shorter than .02 puts the upper limit below .01, and Math.Clamp then throws.
        radius = Math.Clamp(radius, .01f, Math.Min(width, depth) / 2);
        var steps = StepsFor(radius) / 4 + 1;
        var outline = new Vector2[4 * steps];
        for (var corner = 0; corner < 4; corner++)
        {
            var middle = new Vector2(corner is 0 or 3 ? width / 2 - radius : radius - width / 2, corner < 2 ? depth / 2 - radius : radius - depth / 2);
            for (var i = 0; i < steps; i++)
            {
                // Dividing by steps - 1 puts points on both ends of the quarter turn, where the
                // straight sides begin; steps is at least 7.
                var (sin, cos) = MathF.SinCos((corner + i / (steps - 1f)) * MathF.PI / 2);
                outline[corner * steps + i] = middle + new Vector2(cos, sin) * radius;
            }
        }
        return outline;
    }

    public static Vector2[] Circle(float radius)
    {
        var outline = new Vector2[StepsFor(radius)];
        for (var i = 0; i < outline.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / outline.Length);
            outline[i] = new Vector2(cos, sin) * radius;
        }
        return outline;
    }

    /// <summary>The convex hull of the points.</summary>
    public static SKPath Around(IEnumerable<SKPoint> points)
    {
        var sorted = points.OrderBy(point => point.X).ThenBy(point => point.Y).ToList();
        List<SKPoint> around = [];
        Walk(sorted, 1);
        var half = around.Count;
        sorted.Reverse();
        // The rightmost point already ends the first half, and half as the limit keeps that half
        // from being removed. This walk ends on the leftmost point again, so the last entry is
        // dropped; without any points that removal throws.
        Walk(sorted.Skip(1), half);
        around.RemoveAt(around.Count - 1);
        return CanvasShapes.Polygon(around.ToArray());

        void Walk(IEnumerable<SKPoint> way, int kept)
        {
            foreach (var point in way)
            {
                while (around.Count > kept && Turn(around[^2], around[^1], point) <= 0) around.RemoveAt(around.Count - 1);
                around.Add(point);
            }
        }
    }

    /// <summary>
    /// Zero for repeated points and points in one line, which Around therefore leaves out.
    /// </summary>
    private static float Turn(SKPoint from, SKPoint by, SKPoint to) => (by.X - from.X) * (to.Y - from.Y) - (by.Y - from.Y) * (to.X - from.X);

    /// <summary>Enough steps that corners look smooth at twice the usual size.</summary>
    private static int StepsFor(float radius) => 4 * (int)Math.Clamp(6 + radius, 6, 24);
}
