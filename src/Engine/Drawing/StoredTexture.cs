using SkiaSharp;

namespace Engine;

/// <summary>
/// A picture that is read when something shows it, and given up when the memory is needed for others. A copy of half its size is read instead if no more
/// can be seen.
/// </summary>
public sealed class StoredTexture : Texture
{
    /// <summary>An opening popup overshoots its size a little, which isn't worth the large picture.</summary>
    private const float MostOfHalf = 0.53f;

    private readonly Func<bool, SKImage> read;
    private readonly PictureMemory memory;
    private Lazy<SKImage>? whole;
    private Lazy<SKImage>? half;

    /// <param name="read">Reads the picture, or its half-size copy. Any thread may call it.</param>
    /// <param name="memory">The program's own, if not given.</param>
    public StoredTexture(string name, int width, int height, Func<bool, SKImage> read, PictureMemory? memory = null) : base(name)
    {
        Width = width;
        Height = height;
        this.read = read;
        this.memory = memory ?? PictureMemory.Shared;
    }

    public override int Width { get; }

    public override int Height { get; }

    /// <summary>The whole picture. It is valid until the end of the frame.</summary>
    public override SKImage Image => Read(ref whole, isHalf: false);

    internal override SKImage AnyImage => whole is not null ? Image : Read(ref half, isHalf: true);

    /// <summary>The drawing in which it was last shown.</summary>
    internal long Used { get; private set; }

    internal long Bytes => BytesOf(whole) + BytesOf(half);

    internal override void ReadAhead(in SKMatrix plane, SKRect from, SKRect to)
    {
        if (whole is not null) return;
        var isHalf = ScaleOf(plane, from, to) <= MostOfHalf;
        if (isHalf && half is not null) return;
        var begun = isHalf ? Begin(ref half, isHalf) : Begin(ref whole, isHalf);
        Task.Run(() => begun.Value);
    }

    /// <summary>Frees the memory. Nobody may be drawing with it.</summary>
    /// <returns>False if a worker is just reading a part of it.</returns>
    internal bool GiveUp()
    {
        Free(ref whole);
        Free(ref half);
        return whole is null && half is null;
    }

    private protected override SKImage ImageAt(float scale) =>
        scale <= MostOfHalf && whole is null ? Read(ref half, isHalf: true) : Image;

    private protected override void OnDestroying() => GiveUp();

    private static long BytesOf(Lazy<SKImage>? size) => size is { IsValueCreated: true, Value: var image } ? 4L * image.Width * image.Height : 0;

    private static void Free(ref Lazy<SKImage>? size)
    {
        if (size is not { IsValueCreated: true }) return;
        size.Value.Dispose();
        size = null;
    }

    private SKImage Read(ref Lazy<SKImage>? size, bool isHalf)
    {
        Used = memory.Drawing;
        // Waits if another thread is reading it.
        return (Volatile.Read(ref size) ?? Begin(ref size, isHalf)).Value;
    }

    private Lazy<SKImage> Begin(ref Lazy<SKImage>? size, bool isHalf)
    {
        Lazy<SKImage> mine = new(() => memory.Hold(this, read(isHalf)));
        return Interlocked.CompareExchange(ref size, mine, null) ?? mine;
    }
}
