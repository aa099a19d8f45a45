using SkiaSharp;

namespace ZarnGame;

/// <summary>
/// Finds the line around a picture's silhouette. It measures how far each pixel lies from the silhouette, in two
/// passes over the picture, which takes a tenth of the time that drawing the silhouette in a circle does.
/// </summary>
internal static class Outlines
{
    private const float Far = 1e9f;

    /// <summary>The silhouette, wider by the given number of pixels, as a picture that takes its colour from the paint.</summary>
    public static SKImage Widen(SKImage picture, float width)
    {
        using var pixels = picture.PeekPixels();
        var (columns, rows) = (pixels.Width, pixels.Height);
        var distances = SquaredDistances(pixels.GetPixelSpan<byte>(), columns, rows);

        var coverage = new byte[distances.Length];
        for (var i = 0; i < coverage.Length; i++)
        {
            // A pixel whose middle lies on the edge is half covered.
            coverage[i] = (byte)(255 * Math.Clamp(width + .5f - MathF.Sqrt(distances[i]), 0, 1));
        }
        var info = new SKImageInfo(columns, rows, SKColorType.Alpha8, SKAlphaType.Premul);
        return SKImage.FromPixelCopy(info, coverage, columns);
    }

    private static float[] SquaredDistances(ReadOnlySpan<byte> rgba, int columns, int rows)
    {
        var field = new float[columns * rows];
        for (var i = 0; i < field.Length; i++)
        {
            // Where the edge crosses a pixel, its coverage tells how far from the middle.
            var alpha = rgba[i * 4 + 3] / 255f;
            var toEdge = Math.Max(0, .5f - alpha);
            field[i] = alpha == 0 ? Far : toEdge * toEdge;
        }
        var line = new DistanceLine(Math.Max(columns, rows));
        for (var x = 0; x < columns; x++) line.Spread(field, x, columns, rows);
        for (var y = 0; y < rows; y++) line.Spread(field, y * columns, 1, columns);
        return field;
    }

    /// <summary>
    /// Spreads squared distances along one row or column: every value opens a parabola, and the lowest parabola at
    /// a place is its distance.
    /// </summary>
    private sealed class DistanceLine(int longest)
    {
        private readonly float[] values = new float[longest];
        private readonly int[] lowest = new int[longest];
        private readonly float[] from = new float[longest + 1];

        public void Spread(float[] field, int start, int step, int count)
        {
            for (var i = 0; i < count; i++) values[i] = field[start + i * step];

            var last = 0;
            lowest[0] = 0;
            from[0] = float.NegativeInfinity;
            from[1] = float.PositiveInfinity;
            for (var i = 1; i < count; i++)
            {
                var crossing = Crossing(lowest[last], i);
                while (crossing <= from[last]) crossing = Crossing(lowest[--last], i);
                lowest[++last] = i;
                from[last] = crossing;
                from[last + 1] = float.PositiveInfinity;
            }

            for (int i = 0, part = 0; i < count; i++)
            {
                while (from[part + 1] < i) part++;
                var away = i - lowest[part];
                field[start + i * step] = away * away + values[lowest[part]];
            }
        }

        private float Crossing(int left, int right) =>
            (values[right] - values[left] + (float)right * right - (float)left * left) / (2 * (right - left));
    }
}
