/*
 * Works out where the parts of a figure lie in its current pose and draws them, or shows one
 * cached picture of the whole. DrawnArea, ReadAhead and Draw begin with Place, which fills placed,
 * area and order again only when OwnStamp differs from placedAt. The arrays are built by the Poses
 * getter, on first use after the skeleton was set. Draw tries DrawKept first and goes through the
 * single parts only if that shows nothing.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

public sealed partial class SkeletonRenderer
{
    [NotCopied] private PartPose[] poses = [];
    [NotCopied] private Placed[] placed = [];
    [NotCopied] private int[] order = [];
    [NotCopied] private int[] parents = [];
    [NotCopied] private SKRect area;
    [NotCopied] private long placedAt;

    protected internal override SKRect DrawnArea
    {
        get
        {
            Place();
            return area;
        }
    }

    private PartPose[] Poses
    {
        get
        {
            if (poses.Length == 0 && skeleton is { Parts.Count: > 0 }) BeginPose(skeleton.Parts);
            return poses;
        }
    }

    internal override void ReadAhead(in SKMatrix plane)
    {
        // All parts are on one sheet.
        Place();
        if (placed.FirstOrDefault(static part => part.Picture is not null) is not { Picture: { } picture, Matrix: var matrix }) return;
        picture.Sprite.Texture.ReadAhead(plane.PreConcat(matrix), picture.Sprite.Area, AreaOf(picture.Sprite));
    }

    protected internal override void Draw(Brush brush)
    {
        Place();
        if (DrawKept(brush)) return;
        // Parts lie over each other: a faded figure is faded as a whole.
        var faded = brush.Alpha < 1;
        if (faded)
        {
            // If each part faded alone, two at half alpha would cover 75% where they overlap. The
            // layer takes alpha, filter and blend mode, so the parts are painted without them.
            brush.Canvas.SaveLayer(area, brush.Paint);
            brush.Paint.Color = SKColors.White;
            brush.Paint.ColorFilter = null;
            brush.Paint.BlendMode = SKBlendMode.SrcOver;
        }
        DrawParts(brush, brush.Canvas.TotalMatrix);
        if (faded) brush.Canvas.Restore();
    }

    /// <summary>Small figures in a pose that they had before are shown as one picture.</summary>
    private bool DrawKept(Brush brush)
    {
        var plane = brush.Canvas.TotalMatrix;
        if (skeleton is null || plane.Persp0 != 0 || plane.Persp1 != 0 || plane.Persp2 != 1) return false;
        // With the shift taken out, a figure moving across the screen in one pose keeps its key.
        // The shift comes back when the picture is placed.
        var (x, y) = (plane.TransX, plane.TransY);
        plane.TransX = 0;
        plane.TransY = 0;
        // Rounded outwards to whole pixels, so that no edge is cut off: -10.3 to 20.2 becomes -11
        // to 21, a width of 32.
        var cover = SKRectI.Ceiling(plane.MapRect(area), outwards: true);
        if (cover.Width > PosePictures.Largest || cover.Height > PosePictures.Largest) return false;

        var key = new DrawKey();
        key.Add(RuntimeHelpers.GetHashCode(skeleton));
        key.Add(skin.GetHashCode());
        key.Add(plane);
        foreach (ref readonly var pose in poses.AsSpan()) pose.AddTo(ref key);
        var pictures = Object.World.System<PosePictures>();
        var picture = pictures.Find(key.Value, brush.Canvas, out var comesBack);
        // A pose not seen before gives null and is drawn by parts. Keep needs the entry that Find
        // has made or found.
        if (comesBack) picture = Keep(pictures, key.Value, brush.Canvas, cover, plane);
        if (picture is null) return false;

        var place = SKMatrix.CreateTranslation(x + cover.Left, y + cover.Top);
        brush.Canvas.SetMatrix(in place);
        brush.DrawImage(picture, new SKRect(0, 0, picture.Width, picture.Height));
        return true;
    }

    private SKImage Keep(PosePictures pictures, ulong key, SKCanvas canvas, SKRectI cover, SKMatrix plane)
    {
        plane.TransX = -cover.Left;
        plane.TransY = -cover.Top;
        return pictures.Keep(key, canvas, cover.Size, brush => DrawParts(brush, plane));
    }

    /// <summary>
    /// Draw replaces the canvas matrix for each sprite, so the plane is passed in; this way the
    /// same code serves the screen and a cached picture.
    /// </summary>
    private void DrawParts(Brush brush, SKMatrix plane)
    {
        brush.Paint.IsAntialias = false;
        foreach (var part in order)
        {
            if (placed[part].Picture is { Behind: { } behind }) Draw(brush, plane, behind, placed[part].Matrix);
        }
        foreach (var part in order)
        {
            if (placed[part].Picture is { } picture) Draw(brush, plane, picture.Sprite, placed[part].Matrix);
        }
        brush.Paint.IsAntialias = true;
    }

    private static void Draw(Brush brush, in SKMatrix plane, Sprite sprite, in SKMatrix matrix)
    {
        var place = plane.PreConcat(matrix);
        brush.Canvas.SetMatrix(in place);
        brush.DrawImage(sprite.Texture, sprite.Area, AreaOf(sprite));
    }

    private static SKRect AreaOf(Sprite sprite)
    {
        // The pivot is the origin, and its y counts from the bottom: 10 by 20 with pivot 0.5, 0.25
        // gives left -5 and top -15.
        var size = sprite.Size;
        return SKRect.Create(-size.X * sprite.Pivot.X, -size.Y * (1 - sprite.Pivot.Y), size.X, size.Y);
    }

    private void BeginPose(List<SkeletonPart> parts)
    {
        poses = [.. parts.Select(part => new PartPose(!part.Hidden))];
        placed = new Placed[parts.Count];
        order = [.. Enumerable.Range(0, parts.Count)];
        // A name that isn't found gives -1 too, so that part hangs on the figure itself.
        parents = [.. parts.Select(part => part.On is null ? -1 : parts.FindIndex(other => other.Name == part.On))];
        placedAt = -1;
    }

    /// <summary>Works out where each part is, once for each pose.</summary>
    private void Place()
    {
        if (skeleton is null || Poses.Length == 0 || placedAt == OwnStamp) return;
        placedAt = OwnStamp;
        area = SKRect.Empty;
        var worn = Worn(skeleton.Skins);
        for (var i = 0; i < poses.Length; i++)
        {
            var part = skeleton.Parts[i];
            var matrix = poses[i].MatrixAt(part);
            // Needs the parent's matrix of this same pose, hence parents first in the list. An
            // inactive part loses only its picture: its children still follow its matrix.
            if (parents[i] >= 0) matrix = placed[parents[i]].Matrix.PreConcat(matrix);
            placed[i] = new Placed(matrix, poses[i].Active ? worn?.Pictures.GetValueOrDefault(part.Name) : null, part.Order + poses[i].Order);
            if (placed[i].Picture is not { } picture) continue;
            Cover(matrix.MapRect(AreaOf(picture.Sprite)));
            if (picture.Behind is { } behind) Cover(matrix.MapRect(AreaOf(behind)));
        }
        Sort();
    }

    private SkeletonSkin? Worn(List<SkeletonSkin> skins)
    {
        foreach (var known in skins)
        {
            if (known.Name == skin) return known;
        }
        return skins.Count > 0 ? skins[0] : null;
    }

    /// <summary>
    /// A union with the empty start would pull in the point 0, 0.
    /// </summary>
    private void Cover(SKRect part) => area = area.IsEmpty ? part : SKRect.Union(area, part);

    /// <summary>Nearly sorted already, and equal ones must keep their order.</summary>
    private void Sort()
    {
        for (var i = 1; i < order.Length; i++)
        {
            for (var k = i; k > 0 && IsBefore(order[k], order[k - 1]); k--) (order[k], order[k - 1]) = (order[k - 1], order[k]);
        }

        // Equal orders go by index because the array still holds the last pose's sequence: after
        // 2, 0, 1, a part 2 that is back at equal order returns to the end.
        bool IsBefore(int a, int b) => placed[a].Order < placed[b].Order || placed[a].Order == placed[b].Order && a < b;
    }

    private readonly record struct Placed(SKMatrix Matrix, PartPicture? Picture, float Order);
}
