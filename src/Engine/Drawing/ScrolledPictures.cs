using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Caches each visual of a scrolling list as a picture and copies that to the nearest whole pixel. In software, such a copy is many times faster than
/// drawing the visual between pixels. Unlike <see cref="MovingPictures"/> it needs no fixed group, so rows can come and go.
/// </summary>
internal sealed class ScrolledPictures
{
    /// <summary>In pixels a frame. Each part is rounded on its own, which would show as a tremble in a slower list.</summary>
    private const float LeastSpeed = 2;

    private readonly Dictionary<ulong, Picture> pictures = [];
    private long drawing;

    /// <summary>Whether the last frame used at least one cached picture.</summary>
    public bool WereUsed { get; private set; }

    public void Begin()
    {
        drawing++;
        WereUsed = false;
    }

    /// <summary>False when the item is better drawn directly.</summary>
    public bool TryDraw(in DrawnItem item, ItemBrush brush, SKCanvas canvas, SKRect viewport)
    {
        var plane = item.Plane;
        var speed = MathF.Abs(plane.TransX - item.PlaneBefore.TransX) + MathF.Abs(plane.TransY - item.PlaneBefore.TransY);
        if (brush.OnGraphicsCard || speed < LeastSpeed || item.Reach.Width > viewport.Width || item.Reach.Height > viewport.Height) return false;
        var key = new DrawKey();
        key.Add(item.Content);
        key.Add(plane.ScaleX, plane.ScaleY);
        key.Add(plane.SkewX, plane.SkewY);
        ref var picture = ref CollectionsMarshal.GetValueRefOrAddDefault(pictures, key.Value, out var known);
        picture.Used = drawing;
        // A single jump, such as a notch of the wheel, isn't worth a picture, and neither is a list that also grows or turns.
        if (!known) return false;
        if (picture.Image is null) Make(ref picture, item, brush, canvas);
        WereUsed = true;
        brush.EnterClips(canvas, item.Clip);
        var corner = new SKPoint(plane.TransX, plane.TransY) + picture.Corner;
        brush.DrawPicture(canvas, picture.Image!, SKMatrix.CreateTranslation(MathF.Round(corner.X), MathF.Round(corner.Y)));
        return true;
    }

    public void End()
    {
        foreach (var (key, picture) in pictures)
        {
            if (picture.Used == drawing) continue;
            picture.Image?.Dispose();
            pictures.Remove(key);
        }
    }

    public void Release()
    {
        foreach (var (_, picture) in pictures) picture.Image?.Dispose();
        pictures.Clear();
    }

    private static void Make(ref Picture picture, in DrawnItem item, ItemBrush brush, SKCanvas canvas)
    {
        var area = SKRectI.Ceiling(item.Reach, outwards: true);
        brush.LeaveClips(canvas);
        using var surface = brush.BeginPicture(area, SKColors.Transparent);
        brush.Draw(surface.Canvas, item with { Clip = null });
        picture.Image = brush.EndPicture(surface);
        picture.Corner = new SKPoint(area.Left - item.Plane.TransX, area.Top - item.Plane.TransY);
    }

    private struct Picture
    {
        public SKImage? Image;

        /// <summary>The picture's upper left corner, from the origin of the item's plane.</summary>
        public SKPoint Corner;
        public long Used;
    }
}
