using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Caches unchanged visuals as pictures. Overlapping neighbours in drawing order share one picture; separate parts get their own, so that the empty space
/// between them costs nothing.
/// </summary>
internal sealed class StillPictures
{
    /// <summary>Pictures unused for this many frames are released.</summary>
    private const int Kept = 3;

    /// <summary>As many pixels.</summary>
    private const float CostOfAnyItem = 2000;

    private readonly SKPaint replace = new() { BlendMode = SKBlendMode.Src };
    private readonly Dictionary<ulong, Picture> pictures = [];
    private readonly List<Island> islands = [];
    private readonly List<int> islandOf = [];
    private long drawing;

    public void Begin() => drawing++;

    /// <param name="background">Given if the run begins with a visual that fills the viewport; its picture then overwrites the screen, which is cheaper
    /// than clearing and blending.</param>
    /// <param name="part">If given, only these pixels of the canvas are drawn, and no picture is made before such parts have cost as much.</param>
    public void Draw(ReadOnlySpan<DrawnItem> run, ItemBrush brush, SKCanvas canvas, SKRect viewport, SKColor? background, SKRect? part)
    {
        FindIslands(run);
        for (var i = 0; i < islands.Count; i++)
        {
            var island = islands[i];
            if (island.Items == 0) continue;
            if (background is { } color) island.Key.Add((uint)color);
            ref var picture = ref CollectionsMarshal.GetValueRefOrAddDefault(pictures, island.Key.Value, out _);
            picture.Used = drawing;
            if (part is { } pixels && !pixels.IntersectsWith(brush.OnCanvas(island.Cover))) continue;
            if (picture.Image is null)
            {
                if (part is { } changed && !IsWorthIt(ref picture, run, i, brush, changed))
                {
                    DrawDirectly(run, i, brush, canvas, background, changed);
                    continue;
                }
                Make(ref picture, run, i, brush, viewport, background ?? SKColors.Transparent);
            }
            canvas.ResetMatrix();
            var place = new SKPoint(picture.X, picture.Y) - brush.Shift;
            canvas.DrawImage(picture.Image, place.X, place.Y, SKSamplingOptions.Default, background is null ? null : replace);
        }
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

    /// <summary>Groups the run into islands whose covers do not touch, so their order does not matter.</summary>
    private void FindIslands(ReadOnlySpan<DrawnItem> run)
    {
        islands.Clear();
        islandOf.Clear();
        foreach (ref readonly var item in run)
        {
            var home = -1;
            var cover = item.Cover;
            for (var i = 0; i < islands.Count; i++)
            {
                if (islands[i].Items == 0 || !Covers.BelongTogether(islands[i].Cover, cover)) continue;
                if (home < 0)
                {
                    home = i;
                    cover = SKRect.Union(cover, islands[i].Cover);
                    continue;
                }
                cover = SKRect.Union(cover, islands[i].Cover);
                Merge(i, home);
            }
            if (home < 0)
            {
                home = islands.Count;
                islands.Add(new Island { Key = new DrawKey() });
            }
            var island = islands[home];
            island.Cover = cover;
            island.Items++;
            islands[home] = island;
            islandOf.Add(home);
        }
        JoinTouching();

        for (var i = 0; i < run.Length; i++)
        {
            ref var island = ref CollectionsMarshal.AsSpan(islands)[islandOf[i]];
            island.Key.Add(run[i].Key);
        }
    }

    /// <summary>Islands grow while they are gathered, so at the end some may touch.</summary>
    private void JoinTouching()
    {
        for (var again = true; again;)
        {
            again = false;
            for (var i = 0; i < islands.Count; i++)
            {
                for (var k = i + 1; k < islands.Count; k++)
                {
                    if (islands[i].Items == 0 || islands[k].Items == 0 || !Covers.BelongTogether(islands[i].Cover, islands[k].Cover)) continue;
                    Merge(k, i);
                    again = true;
                }
            }
        }
    }

    private void Merge(int from, int into)
    {
        var target = islands[into];
        target.Items += islands[from].Items;
        target.Cover = SKRect.Union(target.Cover, islands[from].Cover);
        islands[into] = target;
        islands[from] = default;
        for (var i = 0; i < islandOf.Count; i++)
        {
            if (islandOf[i] == from) islandOf[i] = into;
        }
    }

    /// <summary>Whether drawing the changed part of an island, this time and before, costs as much as a picture of all of it.</summary>
    private bool IsWorthIt(ref Picture picture, ReadOnlySpan<DrawnItem> run, int island, ItemBrush brush, SKRect changed)
    {
        var whole = 0f;
        for (var i = 0; i < run.Length; i++)
        {
            if (islandOf[i] != island) continue;
            whole += (run[i].Cover.Width * run[i].Cover.Height) + CostOfAnyItem;
            var pixels = SKRect.Intersect(changed, brush.OnCanvas(run[i].Cover));
            if (pixels != SKRect.Empty) picture.Spent += (pixels.Width * pixels.Height) + CostOfAnyItem;
        }
        return picture.Spent >= whole;
    }

    private void DrawDirectly(ReadOnlySpan<DrawnItem> run, int island, ItemBrush brush, SKCanvas canvas, SKColor? background, SKRect changed)
    {
        if (background is { } color) canvas.Clear(color);
        for (var i = 0; i < run.Length; i++)
        {
            if (islandOf[i] == island && changed.IntersectsWith(brush.OnCanvas(run[i].Cover))) brush.Draw(canvas, run[i]);
        }
        brush.LeaveClips(canvas);
    }

    private void Make(ref Picture picture, ReadOnlySpan<DrawnItem> run, int island, ItemBrush brush, SKRect viewport, SKColor background)
    {
        var cover = SKRectI.Ceiling(islands[island].Cover, outwards: true);
        cover.Intersect(SKRectI.Ceiling(viewport, outwards: true));
        using var surface = brush.BeginPicture(cover, background);
        for (var i = 0; i < run.Length; i++)
        {
            if (islandOf[i] == island) brush.Draw(surface.Canvas, run[i]);
        }
        picture.Image = brush.EndPicture(surface);
        picture.X = cover.Left;
        picture.Y = cover.Top;
    }

    private struct Island
    {
        public SKRect Cover;
        public DrawKey Key;
        public int Items;
    }

    private struct Picture
    {
        public SKImage? Image;

        /// <summary>What its visuals have cost without it, see <see cref="IsWorthIt"/>.</summary>
        public float Spent;
        public int X;
        public int Y;
        public long Used;
    }
}
