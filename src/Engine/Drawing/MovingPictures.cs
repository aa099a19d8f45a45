using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Caches visuals that move together (an opening popup, a sliding page, a board under a moving camera) as one picture, which is transformed instead of
/// its parts. It is slightly blurrier while it moves.
/// </summary>
internal sealed class MovingPictures
{
    /// <summary>Pictures unused for this many frames are released.</summary>
    private const int Kept = 3;

    /// <summary>A group that didn't move as one is drawn part by part for this many frames.</summary>
    private const int GivenUpFor = 30;

    private const float Tolerance = 0.3f;

    private readonly Dictionary<ulong, Picture> pictures = [];
    private long drawing;

    /// <summary>Whether the last frame used at least one cached picture.</summary>
    public bool WereUsed { get; private set; }

    /// <summary>How many items from the first on share its motion.</summary>
    public static int CountTogether(ReadOnlySpan<DrawnItem> items)
    {
        ref readonly var first = ref items[0];
        if (!first.PlaneBefore.TryInvert(out var back)) return 1;
        var motion = first.Plane.PreConcat(back);
        var count = 1;
        while (count < items.Length && items[count].Calm == Calm.Moving
            && IsSame(motion.PreConcat(items[count].PlaneBefore), items[count].Plane, items[count].Visual.DrawnArea))
        {
            count++;
        }
        return count;
    }

    /// <summary>False when the parts are better drawn one by one.</summary>
    public bool TryDraw(ReadOnlySpan<DrawnItem> run, ItemBrush brush, SKCanvas canvas, SKRect viewport)
    {
        // A graphics card moves the parts as fast, and sharp.
        if (run.Length < 2 || brush.OnGraphicsCard) return false;
        var key = new DrawKey();
        foreach (ref readonly var item in run) key.Add(item.Content);
        ref var picture = ref CollectionsMarshal.GetValueRefOrAddDefault(pictures, key.Value, out var known);
        picture.Used = drawing;
        if (picture.GivenUpUntil > drawing) return false;
        if (picture.Image is null || !Fits(picture, run, out var move))
        {
            if (known && drawing - picture.MadeAt < Kept || !IsWorthIt(run, viewport, out var area))
            {
                picture.GivenUpUntil = drawing + GivenUpFor;
                return false;
            }
            Make(ref picture, run, area, brush);
            move = SKMatrix.Identity;
        }
        WereUsed = true;
        brush.DrawPicture(canvas, picture.Image!, move.PreConcat(SKMatrix.CreateTranslation(picture.Area.Left, picture.Area.Top)));
        return true;
    }

    public void Begin()
    {
        drawing++;
        WereUsed = false;
    }

    public void End()
    {
        foreach (var (key, picture) in pictures)
        {
            if (drawing - picture.Used <= Kept) continue;
            picture.Image?.Dispose();
            pictures.Remove(key);
        }
    }

    public void Release()
    {
        foreach (var (_, picture) in pictures) picture.Image?.Dispose();
        pictures.Clear();
    }

    /// <summary>Whether the cached picture can replace the parts: they moved as one, the scale is close enough, and it covers everything visible.</summary>
    private static bool Fits(in Picture picture, ReadOnlySpan<DrawnItem> run, out SKMatrix move)
    {
        move = default;
        if (!picture.Planes![0].TryInvert(out var back)) return false;
        move = run[0].Plane.PreConcat(back);
        var scale = MathF.Sqrt(MathF.Abs((move.ScaleX * move.ScaleY) - (move.SkewX * move.SkewY)));
        if (scale is < 0.7f or > 1.3f || !move.TryInvert(out var toPicture)) return false;
        var seen = SKRect.Empty;
        for (var i = 0; i < run.Length; i++)
        {
            if (!IsSame(move.PreConcat(picture.Planes[i]), run[i].Plane, run[i].Visual.DrawnArea)) return false;
            seen = seen.IsEmpty ? run[i].Cover : SKRect.Union(seen, run[i].Cover);
        }
        seen = toPicture.MapRect(seen);
        seen.Inflate(-1, -1);
        return ((SKRect)picture.Area).Contains(seen);
    }

    /// <summary>Whether two planes put an area on the same pixels.</summary>
    private static bool IsSame(in SKMatrix a, in SKMatrix b, SKRect area)
    {
        return IsNear(a, b, area.Left, area.Top) && IsNear(a, b, area.Right, area.Top) && IsNear(a, b, area.Left, area.Bottom);

        static bool IsNear(in SKMatrix a, in SKMatrix b, float x, float y)
        {
            var (here, there) = (a.MapPoint(x, y), b.MapPoint(x, y));
            return MathF.Abs(here.X - there.X) < Tolerance && MathF.Abs(here.Y - there.Y) < Tolerance;
        }
    }

    /// <summary>One large picture must cost less than its parts.</summary>
    private static bool IsWorthIt(ReadOnlySpan<DrawnItem> run, SKRect viewport, out SKRectI area)
    {
        var all = SKRect.Empty;
        var cost = 0f;
        foreach (ref readonly var item in run)
        {
            all = all.IsEmpty ? item.Reach : SKRect.Union(all, item.Reach);
            cost += (item.Cover.Width * item.Cover.Height) + 2000;
        }
        // What is still outside may come in while it moves.
        viewport.Inflate(viewport.Width / 5, viewport.Height / 5);
        area = SKRectI.Ceiling(SKRect.Intersect(all, viewport), outwards: true);
        return cost > (float)area.Width * area.Height;
    }

    private void Make(ref Picture picture, ReadOnlySpan<DrawnItem> run, SKRectI area, ItemBrush brush)
    {
        picture.Image?.Dispose();
        using var surface = brush.BeginPicture(area, SKColors.Transparent);
        picture.Planes = new SKMatrix[run.Length];
        for (var i = 0; i < run.Length; i++)
        {
            brush.Draw(surface.Canvas, run[i]);
            picture.Planes[i] = run[i].Plane;
        }
        picture.Image = brush.EndPicture(surface);
        picture.Area = area;
        picture.MadeAt = drawing;
    }

    private struct Picture
    {
        public SKImage? Image;
        public SKRectI Area;

        /// <summary>Where the parts were when it was made.</summary>
        public SKMatrix[]? Planes;
        public long MadeAt;
        public long Used;
        public long GivenUpUntil;
    }
}
