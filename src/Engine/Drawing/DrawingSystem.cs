using SkiaSharp;

namespace Engine;

/// <summary>
/// Has the cameras draw what changed: those with a texture first, then the screen's in order of their depth. The
/// screen is drawn whole or, when nothing on it changed, left as it is.
/// </summary>
public sealed class DrawingSystem : FrameSystem
{
    private static readonly Comparison<Camera> ByDepth = static (a, b) => a.Depth.CompareTo(b.Depth);

    private readonly StageItems stage = new();
    private readonly Painter flatPainter = new();
    private readonly List<Camera> drawing = [];
    private SKCanvas? screenCanvas;

    /// <summary>Cameras that are switched on, those of lower depth first.</summary>
    internal List<Camera> Cameras { get; } = [];

    /// <summary>The whole screen as a texture of some size, drawn anew.</summary>
    public Texture Capture(int width, int height)
    {
        var texture = new RenderTexture(width, height, "screen");
        var canvas = texture.BeginDrawing();
        canvas.Clear(SKColors.Black);
        Gather();
        foreach (var camera in drawing)
        {
            if (camera.Target != null) continue;
            var part = camera.Viewport;
            var pixels = new SKRect(part.Left * width, (1 - part.Bottom) * height, part.Right * width, (1 - part.Top) * height);
            PaintOnce(canvas, camera, camera.ViewFor(pixels));
        }
        PaintOnce(canvas, null, ScreenPoints.FlatView(World.Screen, new SKRect(0, 0, width, height)));
        return texture;
    }

    /// <summary>Draws a texture over a whole other one, or over the screen while it is being drawn.</summary>
    /// <param name="pass">For materials whose look has several steps.</param>
    public void Copy(Texture from, RenderTexture? to, Material? material = null, int pass = 0)
    {
        // What is drawn may be the target's own picture: it stays as it was until the drawing is done.
        var image = from.Image;
        var canvas = to == null ? screenCanvas : to.BeginDrawing();
        if (canvas is null) return;
        var area = to == null ? new SKRect(0, 0, World.Screen.Width, World.Screen.Height) : new SKRect(0, 0, to.Width, to.Height);
        var count = canvas.Save();
        canvas.ResetMatrix();
        var look = material == null ? Look.Plain : material.Look;
        look.Copy(canvas, image, area, pass, new LookValues(null, material == null ? null : material.Properties, World.Clock.GameTime));
        canvas.RestoreToCount(count);
    }

    protected internal override void Arrange()
    {
        stage.Gather(World);
        foreach (var unit in stage.Units)
        {
            if (unit.Component is Canvas canvas) canvas.Fit();
        }
    }

    protected internal override void Draw()
    {
        Gather();
        foreach (var camera in drawing)
        {
            if (camera.Target != null) DrawIntoTarget(camera);
        }
        if (World.Picture.Canvas is null) return;

        var changed = World.Picture.IsLost;
        foreach (var camera in drawing)
        {
            if (camera.Target == null) changed |= camera.Painter.Prepare(stage, camera, camera.View, World.Clock.FrameCount);
        }
        var flat = ScreenPoints.FlatView(World.Screen, new SKRect(0, 0, World.Screen.Width, World.Screen.Height));
        changed |= flatPainter.Prepare(stage, null, flat, World.Clock.FrameCount);
        if (!changed) return;

        screenCanvas = World.Picture.Begin();
        foreach (var camera in drawing)
        {
            if (camera.Target == null) DrawOnScreen(camera, screenCanvas);
        }
        flatPainter.Paint(screenCanvas, null, flat);
        screenCanvas = null;
    }

    protected internal override void Reset() => Cameras.Clear();

    /// <summary>Draws a camera within the call that asks for it.</summary>
    internal void Render(Camera camera)
    {
        if (camera.Target == null && screenCanvas is null) return;
        stage.Gather(World);
        CallHooks(camera, before: true);
        var canvas = camera.Target == null ? screenCanvas! : camera.Target.BeginDrawing();
        PaintOnce(canvas, camera, camera.View);
        CallHooks(camera, before: false);
    }

    /// <summary>A surface of the kind that the screen is drawn on, so that pictures need not travel between them.</summary>
    internal static SKSurface MakeSurface(int width, int height)
    {
        var info = new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        var graphics = World.Exists && World.Current.Picture.Canvas is { } screen ? screen.Context : null;
        return (graphics is null ? null : SKSurface.Create(graphics, true, info)) ?? SKSurface.Create(info);
    }

    private void Gather()
    {
        stage.Gather(World);
        drawing.Clear();
        drawing.AddRange(Cameras);
        // Few and nearly sorted; equal depths keep the order in which they were switched on.
        for (var i = 1; i < drawing.Count; i++)
        {
            for (var k = i; k > 0 && ByDepth(drawing[k - 1], drawing[k]) > 0; k--) (drawing[k - 1], drawing[k]) = (drawing[k], drawing[k - 1]);
        }
    }

    private void DrawIntoTarget(Camera camera)
    {
        var view = camera.View;
        if (!camera.Painter.Prepare(stage, camera, view, World.Clock.FrameCount)) return;
        CallHooks(camera, before: true);
        if (camera.Target != null) camera.Painter.Paint(camera.Target.BeginDrawing(), camera, view);
        CallHooks(camera, before: false);
    }

    private void DrawOnScreen(Camera camera, SKCanvas screen)
    {
        CallHooks(camera, before: true);
        // The hook may have turned the camera to a texture, to work on the picture before it is shown.
        if (camera.Target != null) PaintOnce(camera.Target.BeginDrawing(), camera, camera.View);
        else camera.Painter.Paint(screen, camera, camera.View);
        CallHooks(camera, before: false);
    }

    /// <summary>For pictures out of turn: what the camera keeps for the next frame stays untouched.</summary>
    private void PaintOnce(SKCanvas canvas, Camera? camera, in CameraView view)
    {
        var painter = new Painter();
        painter.Prepare(stage, camera, view, World.Clock.FrameCount);
        painter.Paint(canvas, camera, view);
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
