using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace ZarnGame.Ui;

/// <summary>How much of each pixel a picture covers, from 0 to 1, row by row.</summary>
/// <remarks>
/// The first start draws thousands of pictures, so the loops are compiled with all optimisations at once: while the runtime measures them first, they are
/// much slower.
/// </remarks>
internal sealed class Silhouette
{
    private readonly float[] cover;

    private Silhouette(float[] cover, int width, int height)
    {
        this.cover = cover;
        Width = width;
        Height = height;
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>Beyond the picture nothing is covered.</summary>
    public float this[int x, int y] => (uint)x < (uint)Width && (uint)y < (uint)Height ? cover[y * Width + x] : 0;

    /// <param name="rgba">Four bytes for each pixel.</param>
    public static Silhouette Of(ReadOnlySpan<byte> rgba, int width, int height)
    {
        var cover = new float[width * height];
        for (var i = 0; i < cover.Length; i++) cover[i] = rgba[i * 4 + 3] / 255f;
        return new(cover, width, height);
    }

    /// <summary>A soft copy: each pixel becomes the mean of its surroundings, twice in both directions.</summary>
    /// <param name="blur">As wide as the same blur of a paint.</param>
    public Silhouette Blurred(float blur)
    {
        var reach = Math.Max(1, (int)MathF.Round((MathF.Sqrt(6 * blur * blur + 1) - 1) / 2));
        var (from, to, sums) = ((float[])cover.Clone(), new float[cover.Length], new float[Width]);
        for (var pass = 0; pass < 2; pass++)
        {
            for (var y = 0; y < Height; y++) AverageRow(Row(from, y), Row(to, y), reach);
            AverageColumns(to, from, sums, reach);
        }
        return new(from, Width, Height);
    }

    /// <summary>The silhouette with a border of that many pixels around it.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public Silhouette Widened(float border)
    {
        var across = SquaredDistancesInRows();
        var wide = new float[cover.Length];
        Array.Fill(wide, float.MaxValue);
        var reach = (int)MathF.Ceiling(border) + 1;
        for (var y = 0; y < Height; y++)
        {
            for (var other = Math.Max(0, y - reach); other <= Math.Min(Height - 1, y + reach); other++)
            {
                LowerTo(wide.AsSpan(y * Width, Width), across.AsSpan(other * Width, Width), (other - y) * (other - y));
            }
        }
        // A pixel whose middle lies on the border's edge is half covered.
        for (var i = 0; i < wide.Length; i++) wide[i] = Math.Clamp(border + .5f - MathF.Sqrt(wide[i]), 0, 1);
        return new(wide, Width, Height);
    }

    /// <summary>How far each pixel's middle lies from the silhouette within its row.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private float[] SquaredDistancesInRows()
    {
        var result = new float[cover.Length];
        for (var y = 0; y < Height; y++)
        {
            var row = result.AsSpan(y * Width, Width);
            var covered = cover.AsSpan(y * Width, Width);
            // Where the edge crosses a pixel, its cover tells how far from the middle.
            for (var x = 0; x < Width; x++) row[x] = covered[x] > 0 ? Math.Max(0, .5f - covered[x]) : Width;
            for (var x = 1; x < Width; x++) row[x] = Math.Min(row[x], row[x - 1] + 1);
            for (var x = Width - 2; x >= 0; x--) row[x] = Math.Min(row[x], row[x + 1] + 1);
            for (var x = 0; x < Width; x++) row[x] *= row[x];
        }
        return result;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void LowerTo(Span<float> row, ReadOnlySpan<float> other, float plus)
    {
        var rows = MemoryMarshal.Cast<float, Vector<float>>(row);
        var others = MemoryMarshal.Cast<float, Vector<float>>(other);
        var added = new Vector<float>(plus);
        for (var i = 0; i < rows.Length; i++) rows[i] = Vector.Min(rows[i], others[i] + added);
        for (var x = rows.Length * Vector<float>.Count; x < row.Length; x++) row[x] = Math.Min(row[x], other[x] + plus);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void AverageRow(ReadOnlySpan<float> from, Span<float> to, int reach)
    {
        var sum = 0f;
        for (var i = 0; i < Math.Min(reach, from.Length); i++) sum += from[i];
        var share = 1f / ((2 * reach) + 1);
        for (var i = 0; i < to.Length; i++)
        {
            if (i + reach < from.Length) sum += from[i + reach];
            if (i - reach - 1 >= 0) sum -= from[i - reach - 1];
            to[i] = sum * share;
        }
    }

    /// <summary>Goes down all columns at once, which reads the pixels in the order in which they lie in memory.</summary>
    private void AverageColumns(float[] from, float[] to, float[] sums, int reach)
    {
        Array.Clear(sums);
        for (var y = 0; y < Math.Min(reach, Height); y++) Add(sums, Row(from, y), 1);
        for (var y = 0; y < Height; y++)
        {
            if (y + reach < Height) Add(sums, Row(from, y + reach), 1);
            if (y - reach - 1 >= 0) Add(sums, Row(from, y - reach - 1), -1);
            var row = Row(to, y);
            row.Clear();
            Add(row, sums, 1f / ((2 * reach) + 1));
        }
    }

    private Span<float> Row(float[] pixels, int y) => pixels.AsSpan(y * Width, Width);

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Add(Span<float> row, ReadOnlySpan<float> other, float times)
    {
        var rows = MemoryMarshal.Cast<float, Vector<float>>(row);
        var others = MemoryMarshal.Cast<float, Vector<float>>(other);
        for (var i = 0; i < rows.Length; i++) rows[i] += others[i] * times;
        for (var x = rows.Length * Vector<float>.Count; x < row.Length; x++) row[x] += other[x] * times;
    }
}
