using System.Numerics;

namespace Engine;

/// <summary>
/// Finds the graphics at a point of the screen, in the order in which they cover each other. Masks cut off what
/// lies outside of them, and canvas groups can let the pointer through; how transparent a graphic is doesn't matter.
/// </summary>
internal sealed class HitTest
{
    private const ComponentKinds Surroundings = ComponentKinds.Canvas | ComponentKinds.Group;
    private const ComponentKinds Contents = ComponentKinds.Graphic | ComponentKinds.RectMask | ComponentKinds.ImageMask;

    private static readonly Comparison<Found> TopmostFirst = static (a, b) => b.CompareTo(a);

    private readonly List<Found> found = [];
    private Vector2? point;
    private SceneObject? kept;

    /// <param name="at"><c>null</c> collects every graphic that takes hits anywhere.</param>
    /// <param name="alsoUnder">Counts as containing the point, wherever its rectangle is.</param>
    public void Collect(World world, Vector2? at, List<Graphic> into, SceneObject? alsoUnder = null)
    {
        point = at;
        kept = alsoUnder;
        found.Clear();
        var roots = world.Roots;
        for (var i = 0; i < roots.Count; i++) Walk(roots[i], default);
        if (found.Count > 1) found.Sort(TopmostFirst);
        foreach (var hit in found) into.Add(hit.Graphic);
        found.Clear();
    }

    private void Walk(SceneObject thing, in Around above)
    {
        if (!thing.ActiveInHierarchy) return;
        var (around, kinds, components) = (above, thing.Kinds, thing.ComponentList);
        for (var i = 1; (kinds & Surroundings) != 0 && i < components.Count; i++)
        {
            if (components[i] is Canvas canvas)
            {
                if (!canvas.Enabled) return;
                if (around.Canvas is null || canvas.HasOwnOrder) around = around.Enter(canvas);
            }
            else if (components[i] is CanvasGroup { Enabled: true } group)
            {
                around = around with { LetsThrough = !group.BlocksHits || around.LetsThrough && !group.IgnoresGroupsAbove };
            }
        }

        var goesOn = true;
        if ((kinds & Contents) != 0 && around.CanBeHit)
        {
            for (var i = 1; i < components.Count; i++)
            {
                switch (components[i])
                {
                    case Graphic { Enabled: true, TakesHits: true } graphic when !around.LetsThrough && around.IsSeen && Contains(thing, around):
                        found.Add(new Found(graphic, around, found.Count));
                        break;
                    case RectMask { Enabled: true } or ImageMask { Enabled: true }:
                        goesOn &= Contains(thing, around);
                        break;
                }
            }
        }
        if (!goesOn) return;
        var children = thing.Transform.ChildList;
        for (var i = 0; i < children.Count; i++) Walk(children[i].Object, around);
    }

    private bool Contains(SceneObject thing, in Around around) =>
        thing.Transform is RectTransform rect && (point is not { } at || ReferenceEquals(thing, kept) || ScreenPoints.IsInside(rect, at, around.Camera));

    /// <summary>The state inherited from the ancestors.</summary>
    private readonly record struct Around(Canvas? Canvas, Camera? Camera, bool LetsThrough)
    {
        /// <summary>A world's canvas that no camera shows on the screen can't be pointed at.</summary>
        public bool CanBeHit => Canvas is not null && (Camera is not null ? Camera.Target == null : Canvas.Root.IsFlat);

        public Around Enter(Canvas canvas)
        {
            var root = canvas.Root;
            var camera = root.Camera;
            if (camera == null) camera = root.IsFlat ? null : Camera.Main;
            return this with { Canvas = canvas, Camera = root.IsFlat ? null : camera };
        }

        /// <summary>Cameras choose whole canvases, by the canvas's own layer.</summary>
        public bool IsSeen => Camera is null || (Camera.Layers & (1 << Canvas!.Object.ObjectLayer)) != 0;
    }

    private readonly record struct Found(Graphic Graphic, Around Around, int Index)
    {
        /// <summary>By the order of drawing: flat canvases come after all cameras.</summary>
        public int CompareTo(Found other)
        {
            var (canvas, camera) = (Around.Canvas!, Around.Camera);
            var (otherCanvas, otherCamera) = (other.Around.Canvas!, other.Around.Camera);
            var order = (camera is null).CompareTo(otherCamera is null);
            if (order == 0 && camera is not null) order = camera.Depth.CompareTo(otherCamera!.Depth);
            if (order == 0) order = canvas.LayerNumber.CompareTo(otherCanvas.LayerNumber);
            if (order == 0) order = canvas.Order.CompareTo(otherCanvas.Order);
            return order != 0 ? order : Index.CompareTo(other.Index);
        }
    }
}
