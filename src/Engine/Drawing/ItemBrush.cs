/*
 * Draws items one at a time onto the canvas given by the caller, after Begin has set the view.
 * Clips stay entered on the canvas from one item to the next, so that neighbours with the same
 * clip share it. Therefore LeaveClips must run before work moves to another canvas; EndPicture
 * does so for pictures begun with BeginPicture. The brush is shared state that is set anew for
 * each item.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Draws single items with their clips, looks and alpha, on the screen or into a picture to keep.</summary>
internal sealed class ItemBrush
{
    private readonly Brush brush = new();
    /// <summary>
    /// DstIn keeps what is already drawn only as far as the shape drawn over it is opaque.
    /// </summary>
    private readonly SKPaint shapePaint = new() { BlendMode = SKBlendMode.DstIn };
    private readonly SKRoundRect roundRect = new();
    /// <summary>
    /// The clips in force, outermost first. Each holds exactly one saved state or layer of the
    /// canvas, so entries and restores must stay paired.
    /// </summary>
    private readonly List<Clip> entered = [];
    private CameraView view;
    private GRRecordingContext? graphics;

    public void Begin(SKCanvas canvas, Camera? camera, in CameraView seen)
    {
        graphics = canvas.Context;
        brush.Camera = camera;
        brush.View = view = seen;
        brush.Shift = view.Shift;
    }

    /// <summary>True when drawing on the GPU, false in software.</summary>
    public bool OnGraphicsCard => graphics is not null;

    /// <inheritdoc cref="CameraView.Shift"/>
    public SKPoint Shift => view.Shift;

    /// <summary>From pixels of the view to those of the canvas.</summary>
    public SKRect OnCanvas(SKRect cover)
    {
        cover.Offset(-view.Shift.X, -view.Shift.Y);
        return cover;
    }

    /// <summary>Begins a cached picture of the given pixel area.</summary>
    public SKSurface BeginPicture(SKRectI area, SKColor background)
    {
        // At least one pixel each way, because a surface can't be empty.
        var info = new SKImageInfo(Math.Max(area.Width, 1), Math.Max(area.Height, 1), SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        // Falls back to memory if there is no GPU context or it can't provide the surface.
        var surface = (graphics is null ? null : SKSurface.Create(graphics, true, info)) ?? SKSurface.Create(info);
        surface.Canvas.Clear(background);
        // Moves the area's corner to the picture's origin: with an area starting at (300, 200),
        // the view's pixel (310, 205) lands on (10, 5).
        brush.Shift = new SKPoint(area.Left, area.Top);
        return surface;
    }

    public SKImage EndPicture(SKSurface surface)
    {
        // Must precede the snapshot, because a shape cuts its content only when its clip is left.
        LeaveClips(surface.Canvas);
        brush.Shift = view.Shift;
        return surface.Snapshot();
    }

    /// <summary>Draws a finished picture of several items.</summary>
    public void DrawPicture(SKCanvas canvas, SKImage picture, SKMatrix place)
    {
        place = place.PostConcat(SKMatrix.CreateTranslation(-Shift.X, -Shift.Y));
        // Snap to whole pixels: an aligned copy is many times faster than a resampled one.
        if (MathF.Abs(place.ScaleX - 1) + MathF.Abs(place.ScaleY - 1) + MathF.Abs(place.SkewX) + MathF.Abs(place.SkewY) < 1e-4f
            && IsWhole(place.TransX) && IsWhole(place.TransY))
        {
            // An offset of 100.03 becomes 100, while 100.3 is kept and resampled.
            place = SKMatrix.CreateTranslation(MathF.Round(place.TransX), MathF.Round(place.TransY));
        }
        canvas.Save();
        canvas.SetMatrix(in place);
        canvas.DrawImage(picture, 0, 0, new SKSamplingOptions(SKFilterMode.Linear));
        canvas.Restore();
    }

    public void Draw(SKCanvas canvas, in DrawnItem item)
    {
        EnterClips(canvas, item.Clip);
        var visual = item.Visual;
        // Counted after the clips are entered, so that the restore at the end undoes the plane,
        // world clip and layer, even after a failure, but leaves the clips for the next item.
        var count = canvas.Save();
        try
        {
            var values = visual.Values;
            var look = visual.Look;
            // Comes before the plane is set, because it resets the canvas matrix.
            if (look.ClipInWorld(values) is { } world) ClipToWorld(canvas, world, visual.Transform.Position.Z);
            SetPlane(canvas, item.Plane);
            brush.Values = values;
            brush.Look = look;
            brush.Alpha = item.Alpha;
            brush.LocalToWorld = visual.Transform.LocalToWorld;
            var filter = visual.FilterFor(values);
            var paint = brush.Paint;
            paint.Color = SKColors.White.WithAlpha((byte)MathF.Round(Math.Min(item.Alpha, 1) * 255));
            paint.ColorFilter = filter;
            paint.BlendMode = look.Blend;
            paint.IsAntialias = true;

            var use = visual.BrushUse;
            // Visuals that draw with the brush's paint get filter, blend and alpha from it
            // directly. Others need a layer to which these are applied as a whole; alpha alone
            // calls for one only with OwnPaints.
            var needsLayer = use != BrushUse.Paint
                && (filter is not null || look.Blend != SKBlendMode.SrcOver || (use == BrushUse.OwnPaints && item.Alpha < 1));
            if (needsLayer)
            {
                canvas.SaveLayer(visual.DrawnArea, paint);
                // The layer applies alpha, filter and blend when it is restored. Left in place
                // they would count twice: an alpha of 0.5 would show as 0.25.
                brush.Alpha = 1;
                paint.Color = SKColors.White;
                paint.ColorFilter = null;
                paint.BlendMode = SKBlendMode.SrcOver;
            }
            visual.Draw(brush);
        }
        catch (Exception fault)
        {
            // The failure is handed to the visual, so the items after it are still drawn.
            visual.Fail(fault);
        }
        canvas.RestoreToCount(count);
    }

    public void LeaveClips(SKCanvas canvas) => EnterClips(canvas, null);

    private static bool IsWhole(float pixels) => MathF.Abs(pixels - MathF.Round(pixels)) < 0.05f;

    /// <summary>Pops the clips that no longer apply and pushes the new ones, keeping the shared ones.</summary>
    public void EnterClips(SKCanvas canvas, Clip? wanted)
    {
        // From A with B inside to A with C inside, this pops B, keeps A and then enters C. With no
        // clip wanted, all are popped.
        while (entered.Count > 0 && !Contains(wanted, entered[^1]))
        {
            if (entered[^1].Shape is { } shape)
            {
                // All that was drawn since stays only where the shape is.
                canvas.SaveLayer(shapePaint);
                SetPlane(canvas, view.PlaneToPixels(shape.Transform.LocalToWorld, shape.Origin));
                DrawShape(canvas, shape);
                canvas.Restore();
            }
            // Ends the state or layer that Enter opened for this clip.
            canvas.Restore();
            entered.RemoveAt(entered.Count - 1);
        }
        if (wanted is not null && wanted.Depth > entered.Count) Enter(canvas, wanted);
    }

    private void Enter(SKCanvas canvas, Clip clip)
    {
        // Outer clips go first, down from the outermost one not yet entered, so that the list
        // matches the nesting on the canvas.
        if (clip.Outer is { } outer && outer.Depth > entered.Count) Enter(canvas, outer);
        if (clip.Shape is { } shape)
        {
            SetPlane(canvas, view.PlaneToPixels(shape.Transform.LocalToWorld, shape.Origin));
            // The plane is set before, since the layer's bounds are in the shape's own
            // coordinates. Content collects in this layer until EnterClips cuts it.
            canvas.SaveLayer(shape.DrawnArea, null);
        }
        else
        {
            var mask = clip.Rect!;
            canvas.Save();
            SetPlane(canvas, view.PlaneToPixels(mask.Transform.LocalToWorld, mask.Origin));
            if (mask.Radius > 0)
            {
                roundRect.SetRect(mask.Area, mask.Radius, mask.Radius);
                canvas.ClipRoundRect(roundRect, antialias: true);
            }
            else canvas.ClipRect(mask.Area);
        }
        entered.Add(clip);
    }

    /// <summary>
    /// Walks outwards from the inner clip to the depth of the outer one, then compares by identity,
    /// so equal but separate clips don't match.
    /// </summary>
    private static bool Contains(Clip? inner, Clip outer)
    {
        while (inner is not null && inner.Depth > outer.Depth) inner = inner.Outer;
        return ReferenceEquals(inner, outer);
    }

    /// <summary>
    /// Draws the shape opaque and without the look of its material, since only its coverage matters
    /// for the cut.
    /// </summary>
    private void DrawShape(SKCanvas canvas, Graphic shape)
    {
        var paint = brush.Paint;
        paint.Color = SKColors.White;
        paint.ColorFilter = null;
        paint.BlendMode = SKBlendMode.SrcOver;
        brush.Look = Look.Plain;
        brush.Values = default;
        brush.Alpha = 1;
        // The mask layer then stays empty, which hides everything inside the clip.
        if (shape.HasFailed) return;
        try
        {
            shape.Draw(brush);
        }
        catch (Exception fault)
        {
            shape.Fail(fault);
        }
    }

    private void ClipToWorld(SKCanvas canvas, System.Numerics.Vector4 world, float z)
    {
        var lowerLeft = view.ToPixels(new System.Numerics.Vector3(world.X, world.Y, z));
        var upperRight = view.ToPixels(new System.Numerics.Vector3(world.Z, world.W, z));
        canvas.ResetMatrix();
        // World Y grows upwards and pixel Y downwards, so the top comes from the upper right
        // corner.
        var area = new SKRect(lowerLeft.X, upperRight.Y, upperRight.X, lowerLeft.Y);
        area.Offset(-brush.Shift.X, -brush.Shift.Y);
        canvas.ClipRect(area);
    }

    private void SetPlane(SKCanvas canvas, in SKMatrix plane)
    {
        brush.Canvas = canvas;
        brush.SetMatrix(plane);
    }
}
