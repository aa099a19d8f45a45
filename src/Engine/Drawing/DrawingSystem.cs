using SkiaSharp;

namespace Engine;

/// <summary>
/// Has the cameras draw what changed: those with a texture first, then the screen's in order of their depth. On a canvas that keeps its picture, only the
/// changed parts of the screen are drawn; on others all of it, unless nothing has changed.
/// </summary>
public sealed partial class DrawingSystem : FrameSystem
{
    private static readonly Comparison<Camera> ByDepth = static (a, b) => a.Depth.CompareTo(b.Depth);

    private readonly StageItems stage = new();
    private readonly Painter flatPainter = new();
    private readonly List<Camera> drawing = [];
    private readonly List<Camera> drawnLast = [];
    private SKCanvas? screenCanvas;
    private SKRect screenArea;
    private ulong drawnKey;

    /// <summary>Cameras that are switched on, those of lower depth first.</summary>
    internal List<Camera> Cameras { get; } = [];

    internal List<Canvas> Canvases { get; } = [];

    /// <summary>What the screen shows where nothing is drawn, as between two screens that fade.</summary>
    public SKColor Backdrop { get; set; } = SKColors.Transparent;

    /// <summary>Fit the canvases first, so that all hooks of the frame see a new screen size.</summary>
    protected internal override void SendPointerEvents() => FitCanvases();

    /// <summary>Hooks may have moved the cameras since.</summary>
    protected internal override void Arrange()
    {
        FitCanvases();
        Layout.UpdateNow();
    }

    protected internal override void Draw()
    {
        SortCameras();
        if (World.Picture.Canvas is not null || drawing.Exists(static camera => camera.Target != null)) stage.Gather(World);
        foreach (var camera in drawing)
        {
            if (camera.Target != null) DrawIntoTarget(camera);
        }
        if (World.Clock.FrameCount % 60 == 0) ReleaseForgotten(all: false);
        if (World.Picture.Canvas is null) return;

        var key = new DrawKey();
        var first = default(Camera);
        foreach (var camera in drawing)
        {
            if (camera.Target != null) continue;
            if (first == null) first = camera;
            key.Add(camera.Painter.Prepare(stage, camera, camera.CachedView, World.Clock.FrameCount));
        }
        var flat = ScreenPoints.FlatView(World.Screen, new SKRect(0, 0, World.Screen.Width, World.Screen.Height));
        key.Add(flatPainter.Prepare(stage, null, flat, World.Clock.FrameCount));
        if (key.Value == drawnKey && !World.Picture.IsLost) return;
        drawnKey = key.Value;
        var changed = World.Picture.IsKept ? FindChanges(flat) : null;
        if (changed is { IsEmpty: true }) return;

        foreach (var camera in drawing)
        {
            if (camera.Target == null) camera.Painter.ReadAhead();
        }
        flatPainter.ReadAhead();
        screenCanvas = World.Picture.Begin();
        screenArea = new SKRect(0, 0, World.Screen.Width, World.Screen.Height);
        if (first == null || !first.ClearsWhole) Clear(screenCanvas, changed);
        foreach (var camera in drawing)
        {
            if (camera.Target == null) DrawOnScreen(camera, screenCanvas, camera.Painter, camera.CachedView, changed);
        }
        flatPainter.Paint(screenCanvas, null, flat, changed);
        screenCanvas = null;
    }

    protected internal override void Reset()
    {
        flatPainter.ReleasePictures();
        ReleaseForgotten(all: true);
    }

    private void Clear(SKCanvas canvas, ChangedArea? changed)
    {
        if (changed is null) canvas.Clear(Backdrop);
        foreach (var part in changed?.Parts ?? [])
        {
            canvas.Save();
            canvas.ClipRect(part);
            canvas.Clear(Backdrop);
            canvas.Restore();
        }
    }

    private ChangedArea FindChanges(in CameraView flat)
    {
        var changed = World.Picture.Changed;
        changed.Clear(World.Screen);
        var isWhole = World.Picture.IsLost;
        var count = 0;
        foreach (var camera in drawing)
        {
            if (camera.Target != null) continue;
            camera.Painter.FindChanges(camera.CachedView, changed);
            // A hook may do anything with the picture.
            isWhole |= count >= drawnLast.Count || drawnLast[count] != camera || camera.Object.GetComponent<ICameraHook>() is not null;
            if (count < drawnLast.Count) drawnLast[count] = camera;
            else drawnLast.Add(camera);
            count++;
        }
        isWhole |= count < drawnLast.Count;
        drawnLast.RemoveRange(count, drawnLast.Count - count);
        flatPainter.FindChanges(flat, changed);
        if (isWhole) changed.AddAll();
        return changed;
    }

    private void FitCanvases()
    {
        for (var i = 0; i < Canvases.Count; i++) Canvases[i].Fit();
    }

    private void SortCameras()
    {
        drawing.Clear();
        drawing.AddRange(Cameras);
        // Insertion sort: the list is short and nearly sorted, and equal depths must keep their order.
        for (var i = 1; i < drawing.Count; i++)
        {
            for (var k = i; k > 0 && ByDepth(drawing[k - 1], drawing[k]) > 0; k--) (drawing[k - 1], drawing[k]) = (drawing[k], drawing[k - 1]);
        }
    }

    private void DrawIntoTarget(Camera camera)
    {
        var view = camera.View;
        var key = camera.Painter.Prepare(stage, camera, view, World.Clock.FrameCount);
        if (camera.DrawnInto == (camera.Target, key)) return;
        camera.DrawnInto = (camera.Target, key);
        CallHooks(camera, before: true);
        if (camera.Target != null) PaintInto(camera.Target, camera.Painter, camera, view);
        CallHooks(camera, before: false);
    }

    private void DrawOnScreen(Camera camera, SKCanvas screen, Painter painter, in CameraView view, ChangedArea? changed = null)
    {
        CallHooks(camera, before: true);
        // The hook may have turned the camera to a texture, to work on the picture before it is shown.
        if (camera.Target != null) GatherOutOfTurn();
        if (camera.Target != null) PaintInto(camera.Target, Prepared(camera, camera.View), camera, camera.View);
        else painter.Paint(screen, camera, view, changed);
        CallHooks(camera, before: false);
    }

    private static void PaintInto(RenderTexture target, Painter painter, Camera camera, in CameraView view)
    {
        painter.Paint(target.BeginDrawing(), camera, view);
        target.EndDrawing();
        if (camera.Clear == CameraClear.Color && camera.Background.Alpha == 0) target.SetContent(painter.Cover);
    }

    private static void CallHooks(Camera camera, bool before)
    {
        var components = camera.Object.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not ICameraHook hook || !components[i].Enabled) continue;
            try
            {
                if (before) hook.OnBeforeDraw(camera);
                else hook.OnAfterDraw(camera);
            }
            catch (Exception fault)
            {
                Log.Error($"{(before ? "OnBeforeDraw" : "OnAfterDraw")} of {components[i]} failed", fault);
            }
        }
    }
}
