using SkiaSharp;

namespace Engine;

/// <summary>Rendering on request, outside the regular frame.</summary>
public sealed partial class DrawingSystem
{
    private readonly StageItems stageOutOfTurn = new();
    private readonly List<TextureSurface> surfaces = [];

    /// <summary>The whole screen as a still texture of some size, drawn anew.</summary>
    public Texture Capture(int width, int height) => Capture(width, height, SKColors.Black);

    internal Texture Capture(int width, int height, SKColor background)
    {
        var texture = new RenderTexture(width, height, "screen");
        var canvas = texture.BeginDrawing();
        canvas.Clear(background);
        GatherOutOfTurn();
        // Redirect the screen canvas, so that camera hooks draw into the captured picture.
        var before = (screenCanvas, screenArea);
        screenCanvas = canvas;
        screenArea = new SKRect(0, 0, width, height);
        foreach (var camera in Cameras.OrderBy(camera => camera.Depth).ToArray())
        {
            if (camera.Target != null) continue;
            var part = camera.Viewport;
            var pixels = new SKRect(part.Left * width, (1 - part.Bottom) * height, part.Right * width, (1 - part.Top) * height);
            var view = camera.ViewFor(pixels);
            DrawOnScreen(camera, canvas, Prepared(camera, view), view);
        }
        (screenCanvas, screenArea) = before;
        var flat = ScreenPoints.FlatView(World.Screen, new SKRect(0, 0, width, height));
        Prepared(null, flat).Paint(canvas, null, flat);
        texture.EndDrawing();
        var still = texture.Copy();
        texture.DestroyNow();
        return still;
    }

    /// <summary>Everything that the screen would show now, in the order of drawing.</summary>
    internal List<DrawnItem> ListDrawn()
    {
        GatherOutOfTurn();
        var byCameras = Cameras.Where(camera => camera.Target == null).OrderBy(camera => camera.Depth)
            .SelectMany(camera => Prepared(camera, camera.View).Items);
        return [.. byCameras, .. Prepared(null, ScreenPoints.FlatView(World.Screen, SKRect.Create(World.Screen.Width, World.Screen.Height))).Items];
    }

    /// <summary>What the screen shows now, each with its visible part in pixels from the upper left corner; of a text that is its lines' box.</summary>
    public IEnumerable<(Visual Visual, SKRect Area)> ListSeen() =>
        from item in ListDrawn()
        where ScreenInspector.IsSeen(item)
        let area = SKRect.Intersect(item.Plane.MapRect(item.Visual is Text text ? text.LineArea : item.Visual.DrawnArea), item.Cover)
        where !area.IsEmpty
        select (item.Visual, area);

    public IEnumerable<(Text Text, SKRect Area)> ListTexts() =>
        from seen in ListSeen()
        where seen.Visual is Text
        select ((Text)seen.Visual, seen.Area);

    /// <summary>Draws a texture over a whole other one, or over the screen while it is being drawn.</summary>
    /// <param name="pass">For materials whose look has several steps.</param>
    public void Copy(Texture from, RenderTexture? to, Material? material = null, int pass = 0)
    {
        var canvas = to == null ? screenCanvas : to.BeginDrawing(showsItself: from == to);
        if (canvas is null) return;
        var area = to == null ? screenArea : new SKRect(0, 0, to.Width, to.Height);
        var count = canvas.Save();
        canvas.ResetMatrix();
        var look = material == null ? Look.Plain : material.Look;
        look.Copy(canvas, from, area, pass, new LookValues(null, material == null ? null : material.Properties, World.Clock.GameTime));
        canvas.RestoreToCount(count);
        if (to != null) to.EndDrawing();
    }

    /// <summary>Draws a camera within the call that asks for it.</summary>
    internal void Render(Camera camera)
    {
        if (camera.Target == null && screenCanvas is null) return;
        GatherOutOfTurn();
        CallHooks(camera, before: true);
        if (camera.Target != null) PaintInto(camera.Target, Prepared(camera, camera.View), camera, camera.View);
        else if (screenCanvas is not null) Prepared(camera, camera.View).Paint(screenCanvas, camera, camera.View);
        CallHooks(camera, before: false);
    }

    /// <summary>Creates a surface of the same kind as the screen's, which avoids copies between GPU and memory.</summary>
    internal SKSurface MakeSurface(TextureSurface keeper, int width, int height)
    {
        if (!surfaces.Contains(keeper)) surfaces.Add(keeper);
        var info = new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        var graphics = World.Picture.Canvas is { } screen ? screen.Context : null;
        return (graphics is null ? null : SKSurface.Create(graphics, true, info)) ?? SKSurface.Create(info);
    }

    /// <summary>Releases the surfaces of textures that are no longer referenced.</summary>
    private void ReleaseForgotten(bool all)
    {
        for (var i = surfaces.Count - 1; i >= 0; i--)
        {
            if (!all && !surfaces[i].IsForgotten) continue;
            surfaces[i].Release();
            surfaces.RemoveAt(i);
        }
    }

    /// <summary>Gathers the visuals into a separate, up-to-date list, because the frame's own list may be in use.</summary>
    private void GatherOutOfTurn()
    {
        Layout.UpdateNow();
        stageOutOfTurn.Gather(World);
    }

    /// <summary>A painter for on-request rendering that leaves the camera's cached pictures untouched.</summary>
    private Painter Prepared(Camera? camera, in CameraView view)
    {
        var painter = new Painter();
        painter.Prepare(stageOutOfTurn, camera, view, World.Clock.FrameCount);
        return painter;
    }
}
