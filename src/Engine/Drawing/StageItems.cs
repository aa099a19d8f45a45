namespace Engine;

/// <summary>A graphic of a canvas with what the objects above it do to it.</summary>
internal readonly record struct StageGraphic(Graphic Graphic, float Alpha, Clip? Clip, SeparatePicture? Separate);

/// <summary>One entry of the common order: a renderer, a text on the stage, or a canvas with all its graphics.</summary>
/// <param name="Index">Its place in the hierarchy.</param>
/// <param name="Around">The canvas that it stands on or is.</param>
/// <param name="Alpha">What the groups around a renderer leave of it. A canvas keeps that for each of its graphics.</param>
/// <param name="Distance">How far from the camera that draws.</param>
internal readonly record struct StageUnit(ISorted Sorted, Component Component, int Index, Canvas? Around, float Alpha = 1, float Distance = 0);

/// <summary>A clip that applies to an object's descendants; clips can be nested.</summary>
internal sealed class Clip
{
    public Clip? Outer { get; private set; }

    public int Depth { get; private set; }

    /// <summary>Cuts by a rectangle.</summary>
    public RectMask? Rect { get; private set; }

    /// <summary>Cuts by the shape of a graphic.</summary>
    public Graphic? Shape { get; private set; }

    public void Set(Clip? outer, RectMask? rect, Graphic? shape)
    {
        Outer = outer;
        Rect = rect;
        Shape = shape;
        Depth = outer is null ? 1 : outer.Depth + 1;
    }
}

/// <summary>Everything visible, gathered by one walk through the hierarchy. Walking every frame is cheaper and safer than tracking changes.</summary>
internal sealed class StageItems
{
    private const ComponentKinds Surroundings = ComponentKinds.Canvas | ComponentKinds.Group | ComponentKinds.Separate | ComponentKinds.ImageMask;
    private const ComponentKinds Contents = ComponentKinds.Graphic | ComponentKinds.Renderer | ComponentKinds.RectMask;

    private readonly List<Clip> clips = [];
    private int usedClips;
    private int index;

    /// <summary>In the order of the hierarchy.</summary>
    public List<StageUnit> Units { get; } = [];

    public void Gather(World world)
    {
        Units.Clear();
        usedClips = 0;
        index = 0;
        var roots = world.Roots;
        for (var i = 0; i < roots.Count; i++) Walk(roots[i], new Around(null, 1, null, null));
    }

    private void Walk(SceneObject thing, in Around above)
    {
        if (!thing.ActiveInHierarchy) return;
        index++;
        var (around, kinds, components) = (above, thing.Kinds, thing.ComponentList);
        Clip? imageClip = null;
        var showsOwnGraphics = true;

        // Apply groups, masks and canvases first, whatever the order of the object's components.
        for (var i = 1; (kinds & Surroundings) != 0 && i < components.Count; i++)
        {
            switch (components[i])
            {
                case Canvas canvas when canvas.IsActiveAndEnabled:
                    if (around.Canvas is null || canvas.HasOwnOrder)
                    {
                        canvas.Graphics.Clear();
                        Units.Add(new StageUnit(canvas, canvas, index, canvas));
                        around = around with { Canvas = canvas };
                    }
                    break;
                case Canvas:
                    return;
                case CanvasGroup group when group.Enabled:
                    around = around with { Alpha = group.IgnoresGroupsAbove ? group.Alpha : around.Alpha * group.Alpha };
                    break;
                case SeparatePicture separate:
                    around = around with { Separate = separate };
                    break;
                case ImageMask mask when mask.Enabled && mask.Shape is { } shape:
                    imageClip = NextClip(around.Clip, null, shape);
                    showsOwnGraphics = mask.ShowsImage;
                    break;
            }
        }

        var below = imageClip is null ? around : around with { Clip = imageClip };
        for (var i = 1; (kinds & Contents) != 0 && i < components.Count; i++)
        {
            switch (components[i])
            {
                case Renderer renderer when renderer.Enabled:
                    Units.Add(new StageUnit(renderer, renderer, index, around.Canvas, around.Alpha));
                    break;
                case Graphic graphic when graphic.Enabled && showsOwnGraphics:
                    if (around.Canvas is not null) around.Canvas.Graphics.Add(new StageGraphic(graphic, around.Alpha, around.Clip, around.Separate));
                    else if (graphic is ISorted sorted) Units.Add(new StageUnit(sorted, graphic, index, null));
                    break;
                case RectMask mask when mask.Enabled:
                    below = below with { Clip = NextClip(below.Clip, mask, null) };
                    break;
            }
        }

        var children = thing.Transform.ChildList;
        for (var i = 0; i < children.Count; i++) Walk(children[i].Object, below);
    }

    private Clip NextClip(Clip? outer, RectMask? rect, Graphic? shape)
    {
        if (usedClips == clips.Count) clips.Add(new Clip());
        var clip = clips[usedClips++];
        clip.Set(outer, rect, shape);
        return clip;
    }

    private readonly record struct Around(Canvas? Canvas, float Alpha, Clip? Clip, SeparatePicture? Separate);
}
