using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Finds visible controls that the pointer can't reach. It works on bounding boxes in pixels, y down, gathered once:
/// a real hit test for each point would walk the whole tree every time.
/// </summary>
internal sealed class ControlInspection
{
    /// <summary>Where a control is tried, as shares of its box. The middle comes first.</summary>
    private static readonly Vector2[] Probes = [new(0.5f, 0.5f), new(0.2f, 0.2f), new(0.8f, 0.2f), new(0.2f, 0.8f), new(0.8f, 0.8f)];

    private readonly Func<SceneObject, object?> screenOf;
    private readonly SKRect window;
    private readonly Dictionary<Visual, DrawnItem> seen = [];
    private readonly HashSet<SceneObject> showingSomething = [];

    /// <summary>Topmost first.</summary>
    private readonly List<Target> targets;

    public ControlInspection(World world, List<DrawnItem> drawn, Func<SceneObject, object?> screenOf)
    {
        this.screenOf = screenOf;
        window = SKRect.Create(world.Screen.Width, world.Screen.Height);
        foreach (var item in drawn.Where(ScreenInspector.IsSeen))
        {
            seen[item.Visual] = item;
            var at = item.Visual.Object;
            while (at is not null && showingSomething.Add(at)) at = at.Parent;
        }
        List<Graphic> graphics = [];
        new HitTest().Collect(world, at: null, graphics);
        targets = [.. graphics.Select(graphic => new Target(graphic, HitBox(graphic), ControlOf(graphic.Object))).Where(target => target.Box.Width > 0)];
    }

    public IEnumerable<ScreenFault> Faults() =>
        targets.Where(target => target.Control is not null).GroupBy(target => target.Control!).Where(parts => IsUsable(parts.Key))
            .Select(parts => FaultOf(parts.Key, parts.MaxBy(part => part.Box.Width * part.Box.Height)!)).OfType<ScreenFault>();

    private ScreenFault? FaultOf(SceneObject control, Target face)
    {
        if (!window.Contains(face.Box.MidX, face.Box.MidY))
        {
            // Things on the stage leave the window whenever the camera looks elsewhere.
            var isExpected = face.Graphic.Canvas!.Root.Mode == CanvasMode.World || GroupAlpha(control) == 0;
            return isExpected ? null : new(ScreenFaultKind.ControlOutside, control.Path, "its middle lies outside the window");
        }
        if (!showingSomething.Contains(control)) return null;

        var box = SKRect.Intersect(face.Box, window);
        List<Target> covers = [];
        foreach (var probe in Probes)
        {
            var point = new SKPoint(box.Left + probe.X * box.Width, box.Top + probe.Y * box.Height);
            var above = targets.Where(target => target.Box.Contains(point))
                .TakeWhile(target => !target.Graphic.Transform.IsChildOf(control.Transform)).ToList();
            if (above.Count == 0) continue;
            covers.Add(above.Find(IsMeantToBlock) ?? above[0]);
            if (above.TrueForAll(cover => IsInvisibleAt(cover, point)))
                return new(ScreenFaultKind.InvisibleCover, above[0].Graphic.Object.Path, $"it can't be seen where it takes the clicks of {control.Path}");
        }
        var isCovered = covers.Count == Probes.Length
            && covers.TrueForAll(cover => !IsMeantToBlock(cover) && screenOf(cover.Graphic.Object) == screenOf(control));
        return isCovered ? new(ScreenFaultKind.ControlCovered, control.Path, $"it lies under {covers[0].Graphic.Object.Path}") : null;
    }

    /// <summary>A clickable veil over the whole window, such as the one behind a dialog, is there to block.</summary>
    private bool IsMeantToBlock(Target cover) =>
        cover.Graphic.Blocks || (cover.Control is not null && cover.Box.Width >= window.Width - 1 && cover.Box.Height >= window.Height - 1);

    private bool IsInvisibleAt(Target cover, SKPoint point)
    {
        if (cover.Graphic.Blocks) return false;
        // A transparent click area is deliberate, unless a group has faded it out.
        if (cover.Control is not null) return GroupAlpha(cover.Graphic.Object) == 0;
        return !seen.TryGetValue(cover.Graphic, out var item) || (cover.Graphic is Text text && (text.Content == "" || !item.Cover.Contains(point)));
    }

    private static SceneObject? ControlOf(SceneObject thing)
    {
        for (var at = thing; at is not null; at = at.Parent)
        {
            if (PointerEvent.Handles<IClickHandler>(at) || PointerEvent.Handles<IPressHandler>(at) || PointerEvent.Handles<IDragHandler>(at)) return at;
        }
        return null;
    }

    private static bool IsUsable(SceneObject control) => control.GetComponent<Control>() is not { IsInteractable: false };

    /// <summary>0 for what canvas groups have made invisible.</summary>
    private static float GroupAlpha(SceneObject thing)
    {
        var alpha = 1f;
        for (var at = thing; at is not null; at = at.Parent)
        {
            if (at.GetComponent<CanvasGroup>() is not { Enabled: true } group) continue;
            alpha *= group.Alpha;
            if (group.IgnoresGroupsAbove) break;
        }
        return alpha < 0.01f ? 0 : alpha;
    }

    /// <summary>The graphic's box within the masks around it; empty if they hide it.</summary>
    private SKRect HitBox(Graphic graphic)
    {
        var root = graphic.Canvas!.Root;
        var camera = root.IsFlat ? null : root.Camera != null ? root.Camera : Camera.Main;
        var box = BoxOf(graphic.Rect, camera);
        for (var at = graphic.Object.Parent; at is not null; at = at.Parent)
        {
            var masks = at.GetComponent<RectMask>() is { Enabled: true } || at.GetComponent<ImageMask>() is { Enabled: true };
            if (masks && at.Transform is RectTransform rect) box = SKRect.Intersect(box, BoxOf(rect, camera));
        }
        return box.Width < 1 || box.Height < 1 ? SKRect.Empty : box;
    }

    private SKRect BoxOf(RectTransform rect, Camera? camera)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        rect.GetWorldCorners(corners);
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var corner in corners)
        {
            var point = ScreenPoints.FromWorld(corner, camera);
            min = Vector2.Min(min, point);
            max = Vector2.Max(max, point);
        }
        return new(min.X, window.Height - max.Y, max.X, window.Height - min.Y);
    }

    /// <param name="Control">The object that gets the graphic's presses, if any.</param>
    private sealed record Target(Graphic Graphic, SKRect Box, SceneObject? Control);
}
