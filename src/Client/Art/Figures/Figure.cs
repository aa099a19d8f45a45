using SkiaSharp;

namespace ZarnGame;

/// <summary>
/// One side of a hero, put together from art data. It takes some milliseconds to draw, so it belongs into baked
/// pictures: <see cref="FigureSkeletons"/> makes moving figures of it.
/// </summary>
public sealed class Figure
{
    /// <summary>Width of the ink line around the whole figure.</summary>
    public const float Outline = 6.5f;

    private static readonly SKColor Wood = new(0xFFB5713F);

    private readonly Dictionary<FigureSlot, List<FigureShape>> shapes = [];
    private readonly HeroLook look;
    private readonly FigureView view;
    private float shoulders;

    public Figure(HeroLook look, FigureView view = FigureView.Front)
    {
        this.look = look;
        this.view = view;
        var worn = look.Worn.ToList();
        shoulders = worn.Max(part => part.Part.Shoulders);
        foreach (var part in worn)
        {
            foreach (var layer in part.Part.Layers) Add(layer, look.ColorOf(layer.Color, part));
        }
        if (look.Prop is { } prop) AddProp(prop);
        foreach (var slot in shapes.Values) SortByDepth(slot);
        ThrowShadows();
    }

    public float Height => look.Height;

    internal IEnumerable<FigureSlot> Slots => shapes.Keys;

    /// <summary>Draws the figure with the ground between its feet at (0, 0), about 300 high.</summary>
    public void Draw(SKCanvas canvas, FigurePose? pose = null, float outline = Outline)
    {
        pose ??= FigurePose.Rest;
        using var sized = canvas.Placed(0, 0, Height);
        var slots = shapes.Keys.OrderBy(pose.OrderOf).ToList();
        foreach (var slot in slots) Draw(canvas, slot, pose, shape => shape.DrawOutline(canvas, outline));
        foreach (var slot in slots) Draw(canvas, slot, pose, shape => shape.Draw(canvas));
    }

    /// <summary>Where the slot's joint is on this figure.</summary>
    internal SKPoint JointOf(FigureSlot slot) => slot.Joint + new SKPoint(ShiftOf(slot), 0);

    /// <summary>The slot's pictures at rest, in the place where they belong.</summary>
    internal void DrawSlot(SKCanvas canvas, FigureSlot slot, bool outline)
    {
        foreach (var shape in shapes[slot])
        {
            if (outline) shape.DrawOutline(canvas, Outline);
            else shape.Draw(canvas);
        }
    }

    internal SKRect BoundsOf(FigureSlot slot) => shapes[slot].Select(shape => shape.Bounds).Aggregate(SKRect.Union);

    internal bool HasOutline(FigureSlot slot) => shapes[slot].Exists(shape => shape is not FreePaint);

    private void Draw(SKCanvas canvas, FigureSlot slot, FigurePose pose, Action<FigureShape> draw)
    {
        using var restore = new SKAutoCanvasRestore(canvas, true);
        canvas.Concat(pose.MatrixOf(slot, JointOf));
        foreach (var shape in shapes[slot]) draw(shape);
    }

    private float ShiftOf(FigureSlot slot) => slot.Joint.Y > -130 && slot.On != FigureSlot.Figure ? shoulders * Math.Sign(slot.Joint.X) : 0;

    private void Add(FigureLayer layer, SKColor color)
    {
        if (layer.View is { } only && only != view) return;
        foreach (var name in layer.Slots)
        {
            var slot = FigureSlot.Find(name, view);
            if (slot.IsFace && view == FigureView.Back) continue;
            var place = SKMatrix.CreateTranslation(slot.Origin.X + ShiftOf(slot), slot.Origin.Y).PreConcat(SKMatrix.CreateRotationDegrees(slot.Rest));
            var shape = new SKPath(layer.Shape);
            shape.Transform(place);
            if (layer.Kind == FigureLayerKind.Shape) ShapesOf(slot).Add(new SolidShape(shape, color, layer.Width, layer.Depth));
            else AddPaint(slot, shape, layer, color);
        }
    }

    private void AddPaint(FigureSlot slot, SKPath shape, FigureLayer layer, SKColor color)
    {
        Action<SKCanvas> paint = layer.Kind switch
        {
            FigureLayerKind.Fill => canvas => canvas.FillPath(shape, color),
            FigureLayerKind.Line => canvas => canvas.OutlinePath(shape, color, layer.Width),
            _ => canvas => canvas.DrawLineCentered(layer.Word, shape.Bounds.MidX, shape.Bounds.MidY, TextStyles.Heading with { Size = layer.Width, Color = color }),
        };
        var on = ShapesOf(slot);
        if (on.Count > 0 && on[^1] is SolidShape solid) solid.Paint(paint);
        else on.Add(new FreePaint(shape.Bounds.Grow(layer.Width), paint));
    }

    private void AddProp(HeroProp prop)
    {
        var slot = FigureSlot.Find(FigureSlot.Prop, view);
        var hand = JointOf(slot);
        var held = ShapesOf(slot);
        if (prop.OnStick)
        {
            using var stick = new SKPathBuilder();
            stick.AddRoundRect(new SKRoundRect(Rects.At(hand.X - 5, hand.Y - 30, 10, 94), 5));
            held.Add(new SolidShape(stick.Detach(), Wood, 2.6f, 0));
        }
        held.Add(new HeldIcon(prop, hand + prop.Place));
        if (prop.InFist)
        {
            // The fingers close around the handle.
            var arm = look.Worn.First(part => part.Part.Kind == "hands");
            var layer = arm.Part.Layers[0];
            var fist = new SKPath(layer.Shape);
            fist.Transform(SKMatrix.CreateTranslation(hand.X, hand.Y - FigureSlot.ArmLength));
            held.Add(new SolidShape(fist, look.ColorOf(layer.Color, arm), layer.Width, 0));
        }
    }

    private List<FigureShape> ShapesOf(FigureSlot slot)
    {
        if (!shapes.TryGetValue(slot, out var known)) shapes[slot] = known = [];
        return known;
    }

    private static void SortByDepth(List<FigureShape> slot)
    {
        var sorted = slot.OrderBy(shape => shape is SolidShape solid ? solid.Depth : 0).ToList();
        slot.Clear();
        slot.AddRange(sorted);
    }

    /// <summary>Hair and hats darken the face under them, and the head its neck.</summary>
    private void ThrowShadows()
    {
        var head = SolidsOf(FigureSlot.Head).Concat(SolidsOf(FigureSlot.Hair)).ToList();
        for (var i = 0; i < head.Count; i++) head[i].TakeShadow(head.Skip(i + 1), 3, 9);
        foreach (var below in SolidsOf(FigureSlot.Torso).Concat(SolidsOf(FigureSlot.Collar))) below.TakeShadow(head, 2, 11);
    }

    private IEnumerable<SolidShape> SolidsOf(string slot) =>
        shapes.TryGetValue(FigureSlot.Find(slot, view), out var known) ? known.OfType<SolidShape>() : [];
}
