using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Draws what one camera sees. It first lists the visuals in order, which tells whether a redraw is needed. Unchanged visuals are cached in shared
/// pictures for the following frames.
/// </summary>
internal sealed class Painter
{
    /// <summary>By sorting layer, order, then farther first; ties by hierarchy.</summary>
    private static readonly Comparison<StageUnit> InOrder = static (a, b) =>
    {
        var result = a.Sorted.LayerNumber.CompareTo(b.Sorted.LayerNumber);
        if (result == 0) result = a.Sorted.Order.CompareTo(b.Sorted.Order);
        if (result == 0) result = b.Distance.CompareTo(a.Distance);
        return result != 0 ? result : a.Index.CompareTo(b.Index);
    };

    private readonly List<DrawnItem> items = [];
    private readonly List<StageUnit> units = [];
    private readonly StillWatch watch = new();
    private readonly StillPictures pictures = new();
    private readonly MovingPictures movingPictures = new();
    private readonly ScrolledPictures scrolledPictures = new();
    private readonly ItemBrush brush = new();
    private readonly List<PaintedItem> painted = [];
    private ulong surroundings;
    private ulong paintedSurroundings;

    public IReadOnlyList<DrawnItem> Items => items;

    /// <summary>The pixels that the listed visuals cover at most.</summary>
    public SKRect Cover
    {
        get
        {
            var cover = SKRect.Empty;
            foreach (ref readonly var item in CollectionsMarshal.AsSpan(items)) cover = cover.IsEmpty ? item.Cover : SKRect.Union(cover, item.Cover);
            return cover;
        }
    }

    /// <summary>Lists what is to be drawn and returns a hash of it; an unchanged hash means an unchanged picture.</summary>
    public ulong Prepare(StageItems stage, Camera? camera, in CameraView view, long frame)
    {
        items.Clear();
        units.Clear();
        foreach (var unit in CollectionsMarshal.AsSpan(stage.Units))
        {
            if (!IsSeenBy(unit, camera)) continue;
            var distance = DistanceOf(unit, camera);
            // In a perspective view, the projection itself cuts off what lies behind.
            if (distance >= 0 || !camera!.Orthographic) units.Add(unit with { Distance = distance });
        }
        units.Sort(InOrder);

        foreach (var unit in CollectionsMarshal.AsSpan(units))
        {
            if (unit.Component is Canvas canvas)
            {
                foreach (var graphic in CollectionsMarshal.AsSpan(canvas.Graphics))
                {
                    TryAdd(graphic.Graphic, graphic.Alpha, graphic.Clip, graphic.Separate, view, frame);
                }
            }
            else TryAdd((Visual)unit.Component, unit.Alpha, null, null, view, frame);
        }

        var key = new DrawKey();
        key.Add(view.Viewport);
        key.Add(view.Shift.X, view.Shift.Y);
        if (camera != null) key.Add(((uint)camera.Background) | ((ulong)camera.Clear << 32));
        surroundings = key.Value;
        foreach (ref readonly var item in CollectionsMarshal.AsSpan(items)) key.Add(item.Key);
        // Parts that came to rest are cached at once, or the first change of a separate picture would wait for all of them.
        if (items.Exists(static item => item.Separate is not null)) key.Add(CountStill());
        // A moved picture is blurrier than its parts, so force another frame before the screen comes to rest.
        if (movingPictures.WereUsed || scrolledPictures.WereUsed) key.Add(frame);
        watch.Forget(frame);
        return key.Value;
    }

    /// <summary>Has workers read the pictures that the drawing needs and that aren't in memory: it then waits for the slowest, not for all.</summary>
    public void ReadAhead()
    {
        foreach (ref readonly var item in CollectionsMarshal.AsSpan(items))
        {
            item.Visual.ReadAhead(item.Plane);
        }
    }

    /// <summary>Adds where the list made last differs from the one before it that was painted.</summary>
    public void FindChanges(in CameraView view, ChangedArea changed)
    {
        var all = CollectionsMarshal.AsSpan(items);
        var next = 0;
        var (window, shift) = (view.Window, view.Shift);
        if (surroundings != paintedSurroundings) changed.Add(window);
        foreach (ref readonly var item in all)
        {
            var before = next;
            while (before < painted.Count && !ReferenceEquals(painted[before].Visual, item.Visual)) before++;
            if (before == painted.Count)
            {
                Add(item.Cover);
                continue;
            }
            for (; next < before; next++) Add(painted[next].Cover);
            // What moves is drawn from a blurrier picture, also in the first frame after it.
            if (painted[next].Key != item.Key || painted[next].WasMoving || IsMoving(item))
            {
                Add(painted[next].Cover);
                Add(item.Cover);
            }
            next++;
        }
        for (; next < painted.Count; next++) Add(painted[next].Cover);

        painted.Clear();
        foreach (ref readonly var item in all) painted.Add(new PaintedItem(item.Visual, item.Key, item.Cover, IsMoving(item)));
        paintedSurroundings = surroundings;

        static bool IsMoving(in DrawnItem item) => item.Calm is Calm.Moving or Calm.Scrolling;

        void Add(SKRect cover)
        {
            cover.Offset(-shift.X, -shift.Y);
            cover = SKRect.Intersect(cover, window);
            if (cover != SKRect.Empty) changed.Add(cover);
        }
    }

    /// <summary>Draws the list made last.</summary>
    /// <param name="changed">If given, only this is drawn, for the canvas shows the rest.</param>
    public void Paint(SKCanvas canvas, Camera? camera, in CameraView view, ChangedArea? changed = null)
    {
        brush.Begin(canvas, camera, view);
        pictures.Begin();
        movingPictures.Begin();
        scrolledPictures.Begin();
        if (changed is null) PaintPart(canvas, camera, view, null);
        foreach (var part in changed?.Parts ?? []) PaintPart(canvas, camera, view, part);
        pictures.End();
        movingPictures.End();
        scrolledPictures.End();
    }

    /// <summary>Gives up the pictures of still parts; the next drawing makes them again.</summary>
    public void ReleasePictures()
    {
        pictures.Release();
        movingPictures.Release();
        scrolledPictures.Release();
    }

    /// <param name="part">Pixels of the canvas; <c>null</c> for all that the view fills.</param>
    private void PaintPart(SKCanvas canvas, Camera? camera, in CameraView view, SKRect? part)
    {
        var all = CollectionsMarshal.AsSpan(items);
        var start = canvas.Save();
        canvas.ResetMatrix();
        canvas.ClipRect(view.Window);
        if (part is { } pixels) canvas.ClipRect(pixels);
        SKColor? background = camera != null && camera.Clear == CameraClear.Color ? camera.Background : null;
        if (background is { } color && !(all.Length > 0 && all[0].Calm == Calm.Still && all[0].Cover == view.Viewport))
        {
            canvas.Clear(color);
            background = null;
        }
        for (var i = 0; i < all.Length;)
        {
            var end = i + 1;
            if (all[i].Calm == Calm.Still)
            {
                while (end < all.Length && all[end].Calm == Calm.Still && ReferenceEquals(all[end].Separate, all[i].Separate)) end++;
                brush.LeaveClips(canvas);
                pictures.Draw(all[i..end], brush, canvas, view.Viewport, background, part);
                background = null;
            }
            else if (all[i].Calm == Calm.Scrolling)
            {
                if (!scrolledPictures.TryDraw(all[i], brush, canvas, view.Viewport)) brush.Draw(canvas, all[i]);
            }
            else
            {
                if (all[i].Calm == Calm.Moving)
                {
                    brush.LeaveClips(canvas);
                    end = i + MovingPictures.CountTogether(all[i..]);
                }
                if (!movingPictures.TryDraw(all[i..end], brush, canvas, view.Viewport))
                {
                    foreach (ref readonly var item in all[i..end])
                    {
                        if (part?.IntersectsWith(brush.OnCanvas(item.Cover)) ?? true) brush.Draw(canvas, item);
                    }
                }
            }
            i = end;
        }
        brush.LeaveClips(canvas);
        canvas.RestoreToCount(start);
    }

    private static bool IsSeenBy(in StageUnit unit, Camera? camera)
    {
        // Objects on the screen's canvas are drawn with that canvas only, whatever their layer.
        if (unit.Around is { } canvas && canvas.Root is { Mode: not CanvasMode.World } root) return root.IsFlat ? camera == null : root.Camera == camera;
        return camera != null && (camera.Layers & (1 << unit.Component.Object.ObjectLayer)) != 0;
    }

    private long CountStill()
    {
        var count = 0;
        foreach (ref readonly var item in CollectionsMarshal.AsSpan(items)) count += item.Calm == Calm.Still ? 1 : 0;
        return count;
    }

    private void TryAdd(Visual visual, float alpha, Clip? clip, SeparatePicture? separate, in CameraView view, long frame)
    {
        if (visual.HasFailed) return;
        try
        {
            Add(visual, alpha, clip, separate, view, frame);
        }
        catch (Exception fault)
        {
            visual.Fail(fault);
        }
    }

    private void Add(Visual visual, float alpha, Clip? clip, SeparatePicture? separate, in CameraView view, long frame)
    {
        alpha *= visual.BrushAlpha;
        if (alpha <= 0) return;
        var origin = visual.Origin;
        var world = visual.Transform.LocalToWorld;
        var plane = view.PlaneToPixels(world, origin);
        var flip = visual.Flip;
        if (flip.X < 0 || flip.Y < 0) plane = plane.PreConcat(SKMatrix.CreateScale(flip.X, flip.Y));
        var reach = visual.CoverIn(view, plane);
        var cover = SKRect.Intersect(reach, view.Viewport);
        if (cover.IsEmpty) return;

        var key = new DrawKey();
        key.Add(visual.OwnStamp);
        key.Add(visual.Stamp);
        key.Add(visual.DrawnArea);
        key.Add(alpha, 0);
        var moves = visual.ChangesByItself;
        if (moves) key.Add(frame);
        // A solid shows other faces when it or the camera rotates, so the angles are part of the key.
        if (visual.IsSolid) key.AddAngles(world, plane);
        var content = key.Value;
        key.Add(plane);
        for (var at = clip; at is not null; at = at.Outer) cover = AddClip(ref key, at, view, cover);
        if (cover.IsEmpty) return;

        var calm = watch.Judge(visual, content, key.Value, plane, frame, out var before);
        if (moves || visual.Look.Blend != SKBlendMode.SrcOver) calm = Calm.None;
        // Can't be cached while moving: perspective changes with position.
        else if (calm == Calm.Moving && (plane.Persp0 != 0 || plane.Persp1 != 0)) calm = Calm.None;
        else if (calm == Calm.Moving && clip is not null) calm = Calm.Scrolling;
        items.Add(new DrawnItem
        {
            Visual = visual,
            Plane = plane,
            PlaneBefore = before,
            Reach = reach,
            Cover = cover,
            Alpha = alpha,
            Clip = clip,
            Separate = separate,
            Content = content,
            Key = key.Value,
            Calm = calm,
        });
    }

    /// <summary>Adds a clip to the key and returns the area that can still be visible.</summary>
    private static SKRect AddClip(ref DrawKey key, Clip clip, in CameraView view, SKRect cover)
    {
        if (clip.Shape is { } shape)
        {
            var plane = view.PlaneToPixels(shape.Transform.LocalToWorld, shape.Origin);
            key.Add(shape.Stamp);
            key.Add(plane);
            key.Add(shape.DrawnArea);
            return SKRect.Intersect(cover, view.Cover(plane, shape.DrawnArea));
        }
        var rect = clip.Rect!;
        var border = view.PlaneToPixels(rect.Transform.LocalToWorld, rect.Origin);
        key.Add(border);
        key.Add(rect.Area);
        key.Add(rect.Radius, 0);
        return SKRect.Intersect(cover, view.Cover(border, rect.Area));
    }

    private static float DistanceOf(in StageUnit unit, Camera? camera)
    {
        if (camera == null) return 0;
        var place = unit.Component is Canvas canvas ? canvas.Root.Transform : unit.Component.Transform;
        // Rounded, so that parts of one plane keep the order of the hierarchy.
        return MathF.Round(camera.DistanceTo(place.Position), 3);
    }

    /// <summary>What tells whether an item looks as it did when it was painted.</summary>
    private readonly record struct PaintedItem(Visual Visual, ulong Key, SKRect Cover, bool WasMoving);
}
