using SkiaSharp;

namespace Engine;

/// <summary>Caches pictures of small figures in recurring poses, such as a walk cycle. Poses seen only once are not cached.</summary>
internal sealed class PosePictures : FrameSystem
{
    /// <summary>Pixels a side. Larger figures are few, and would fill the memory.</summary>
    public const int Largest = 256;

    private const int MostPixels = 12_000_000;

    private const int FramesKept = 600;

    private readonly Dictionary<ulong, Entry> poses = [];
    private readonly Brush brush = new();
    private GRRecordingContext? graphics;
    private int pixels;

    /// <summary>Returns the pose's cached picture, or <c>null</c> and whether it is worth caching.</summary>
    public SKImage? Find(ulong key, SKCanvas on, out bool comesBack)
    {
        comesBack = false;
        if (!ReferenceEquals(on.Context, graphics)) Reset();
        graphics = on.Context;
        var frame = World.Clock.FrameCount;
        if (!poses.TryGetValue(key, out var known))
        {
            poses.Add(key, new Entry { Used = frame });
            return null;
        }
        // A pose seen twice in one frame may just be two cameras or figures; it only recurs if seen in a later frame.
        comesBack = known.Image is null && known.Used != frame && pixels < MostPixels;
        known.Used = frame;
        return known.Image;
    }

    public SKImage Keep(ulong key, SKCanvas on, SKSizeI size, Action<Brush> draw)
    {
        var info = new SKImageInfo(Math.Max(size.Width, 1), Math.Max(size.Height, 1), SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        using var surface = (on.Context is null ? null : SKSurface.Create(on.Context, true, info)) ?? SKSurface.Create(info);
        surface.Canvas.Clear(SKColors.Transparent);
        brush.Canvas = surface.Canvas;
        brush.Paint.Color = SKColors.White;
        draw(brush);
        pixels += info.Width * info.Height;
        return poses[key].Image = surface.Snapshot();
    }

    protected internal override void Draw()
    {
        var now = World.Clock.FrameCount;
        if (now % 60 != 0) return;
        foreach (var (key, entry) in poses)
        {
            if (now - entry.Used < FramesKept) continue;
            Drop(entry);
            poses.Remove(key);
        }
    }

    protected internal override void Reset()
    {
        foreach (var entry in poses.Values) Drop(entry);
        poses.Clear();
    }

    private void Drop(Entry entry)
    {
        if (entry.Image is not { } image) return;
        pixels -= image.Width * image.Height;
        image.Dispose();
    }

    private sealed class Entry
    {
        public SKImage? Image { get; set; }

        public long Used { get; set; }
    }
}
