/*
 * Assembles one view of a hero from its worn parts and draws it in any pose. The constructor does
 * the building in a fixed order: layers go into lists of shapes by slot, the prop joins them, each
 * list is sorted, and shadows are thrown last. Afterwards the lists are only read, by the drawing
 * methods here and by the skeleton maker, which takes slot by slot. Coordinates have the ground at
 * y 0 and run upwards into the negative; the hero's height is a factor applied only when the whole
 * figure is drawn or measured.
 */
using System.Collections.Concurrent;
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

    /// <summary>
    /// Two threads may both create a Lazy for a key, but only the stored one is evaluated, so a
    /// hero is assembled once.
    /// </summary>
    private static readonly ConcurrentDictionary<(string, FigureView), Lazy<Figure>> Known = new();

    private readonly Dictionary<FigureSlot, List<FigureShape>> shapes = [];
    private readonly Lazy<Dictionary<FigureSlot, List<FigureShape>>> head;
    private readonly HeroLook look;
    private readonly FigureView view;
    /// <summary>
    /// Extra distance of the arms from the middle. ShiftOf reads it while layers are placed, so it
    /// must be set before the first Add.
    /// </summary>
    private float shoulders;

    public Figure(HeroLook look, FigureView view = FigureView.Front)
    {
        this.look = look;
        this.view = view;
        var worn = look.Worn.ToList();
        // The widest worn part decides. Max throws if the hero wears nothing.
        shoulders = worn.Max(part => part.Part.Shoulders);
        foreach (var part in worn)
        {
            foreach (var layer in part.Part.Layers) Add(layer, look.ColorOf(layer.Color, part));
        }
        if (look.Prop is { } prop) AddProp(prop);
        // Shadows depend on which shape lies above which, so sorting must come first, and the prop
        // must already be in its list.
        foreach (var slot in shapes.Values) SortByDepth(slot);
        ThrowShadows();
        // Cut only when a head is first asked for, from the finished lists.
        head = new(CutHead);
    }

    /// <summary>A hero of the game, put together once. Any thread may draw it.</summary>
    /// <exception cref="ArgumentException">There is no such hero.</exception>
    public static Figure Get(string hero, FigureView view = FigureView.Front) => Known.GetOrAdd((hero, view), static key => new(() =>
        new(FigureArt.Shared.Find(key.Item1) ?? throw new ArgumentException($"there is no hero \"{key.Item1}\""), key.Item2))).Value;

    public float Height => look.Height;

    internal IEnumerable<FigureSlot> Slots => shapes.Keys;

    /// <summary>Draws the figure with the ground between its feet at (0, 0), about 300 high.</summary>
    public void Draw(SKCanvas canvas, FigurePose? pose = null) => Draw(canvas, pose ?? FigurePose.Rest, shapes);

    /// <summary>Draws the head alone, where it is on the figure. Long hair ends under the chin.</summary>
    public void DrawHead(SKCanvas canvas, FigurePose? pose = null) => Draw(canvas, pose ?? FigurePose.Rest, head.Value);

    private void Draw(SKCanvas canvas, FigurePose pose, Dictionary<FigureSlot, List<FigureShape>> drawn)
    {
        using var sized = canvas.Placed(0, 0, Height);
        var slots = drawn.Keys.OrderBy(pose.OrderOf).ToList();
        // All outlines go down before any filling. Drawn slot by slot, the line of an arm would
        // cross the body; this way only the line around the whole silhouette remains.
        foreach (var slot in slots) DrawShapes(slot, shape => shape.DrawOutline(canvas, Outline));
        foreach (var slot in slots) DrawShapes(slot, shape => shape.Draw(canvas));

        void DrawShapes(FigureSlot slot, Action<FigureShape> draw)
        {
            // The joint's matrix holds for one slot only, so the canvas is restored before the
            // next.
            using var restore = new SKAutoCanvasRestore(canvas, true);
            canvas.Concat(pose.MatrixOf(slot, JointOf));
            drawn[slot].ForEach(draw);
        }
    }

    private Dictionary<FigureSlot, List<FigureShape>> CutHead()
    {
        using var oval = new SKPathBuilder();
        oval.AddOval(Rects.Around(0, -200, 290, 186));
        var room = oval.Detach();
        // Slots other than the long hair share their lists with the whole figure; shortened hair
        // gets a new list, so the full figure keeps its length.
        return shapes.Where(slot => slot.Key.IsOnHead).ToDictionary(
            slot => slot.Key, slot => slot.Key.Name == FigureSlot.LongHair ? [.. slot.Value.Select(Shorten)] : slot.Value);

        FigureShape Shorten(FigureShape hair) => hair is SolidShape solid ? solid.Within(room) : hair;
    }

    /// <summary>What the figure covers at rest, its outline included.</summary>
    public SKRect Bounds(bool headOnly = false)
    {
        // The outline is added before scaling because it is drawn under the same scale: at height
        // 1.1 it is 7.15 wide.
        var all = (headOnly ? head.Value : shapes).Values.Select(BoundsOf).Aggregate(SKRect.Union).Grow(Outline);
        return new(all.Left * Height, all.Top * Height, all.Right * Height, all.Bottom * Height);
    }

    /// <summary>Where the slot's joint is on this figure.</summary>
    internal SKPoint JointOf(FigureSlot slot) => slot.Joint + new SKPoint(ShiftOf(slot), 0);

    /// <summary>The slot's pictures at rest, in the place where they belong.</summary>
    internal void DrawSlot(SKCanvas canvas, FigureSlot slot, bool outline)
    {
        // The hero's height is not applied here; the caller must scale the canvas.
        foreach (var shape in shapes[slot])
        {
            if (outline) shape.DrawOutline(canvas, Outline);
            else shape.Draw(canvas);
        }
    }

    /// <summary>
    /// Without outline and height. The slot must be one of Slots, or the lookup throws.
    /// </summary>
    internal SKRect BoundsOf(FigureSlot slot) => BoundsOf(shapes[slot]);

    private static SKRect BoundsOf(List<FigureShape> shapes) => shapes.Select(shape => shape.Bounds).Aggregate(SKRect.Union);

    internal bool HasOutline(FigureSlot slot) => shapes[slot].Exists(shape => shape is not FreePaint);

    /// <summary>
    /// Joints lower than 130 above the ground move outwards to their own side, unless the slot
    /// hangs directly on the figure. With shoulders 4, a joint at (-30, -120) moves to x -34, while
    /// one at y -150 or at x 0 stays.
    /// </summary>
    private float ShiftOf(FigureSlot slot) => slot.Joint.Y > -130 && slot.On != FigureSlot.Figure ? shoulders * Math.Sign(slot.Joint.X) : 0;

    private void Add(FigureLayer layer, SKColor color)
    {
        // A layer that names no view belongs to both.
        if (layer.View is { } only && only != view) return;
        foreach (var name in layer.Slots)
        {
            var slot = FigureSlot.Find(name, view);
            if (slot.IsFace && view == FigureView.Back) continue;
            // The rotation applies first, around the layer's own origin; then the turned shape
            // moves to its slot.
            var place = SKMatrix.CreateTranslation(slot.Origin.X + ShiftOf(slot), slot.Origin.Y).PreConcat(SKMatrix.CreateRotationDegrees(slot.Rest));
            // Transform changes a path in place, and the layer's path serves several slots and
            // heroes, so each gets a copy.
            var shape = new SKPath(layer.Shape);
            shape.Transform(place);
            if (layer.Kind == FigureLayerKind.Shape) ShapesOf(slot).Add(new SolidShape(shape, color, layer.Width, layer.Depth));
            else AddPaint(slot, shape, layer, color);
        }
    }

    private void AddPaint(FigureSlot slot, SKPath shape, FigureLayer layer, SKColor color)
    {
        // The layer's width is the thickness of a line, but the letter size of a word.
        Action<SKCanvas> paint = layer.Kind switch
        {
            FigureLayerKind.Fill => canvas => canvas.FillPath(shape, color),
            FigureLayerKind.Line => canvas => canvas.OutlinePath(shape, color, layer.Width),
            _ => canvas => canvas.DrawLineCentered(layer.Word, shape.Bounds.MidX, shape.Bounds.MidY, TextStyles.Heading with { Size = layer.Width, Color = color }),
        };
        // Paint belongs to the solid added just before it, so the order of layers in the data
        // matters. Sorting comes later and carries the paint along with its solid. Without a solid
        // at the end of the list, the paint stands alone and gets no outline.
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
            // The stick reaches from 30 above the hand to 64 below it.
            stick.AddRoundRect(new SKRoundRect(Rects.At(hand.X - 5, hand.Y - 30, 10, 94), 5));
            held.Add(new SolidShape(stick.Detach(), Wood, 2.6f, 0));
        }
        // Added after the stick and before the fist, since later shapes cover earlier ones.
        held.Add(new HeldIcon(prop, hand + prop.Place));
        if (prop.InFist)
        {
            // The fingers close around the handle.
            var arm = look.Worn.First(part => part.Part.Kind == "hands");
            // The first layer of the worn hands must be the one that shows the fist; a hero who
            // holds something in the fist needs such a part.
            var layer = arm.Part.Layers[0];
            var fist = new SKPath(layer.Shape);
            // Moves the shape so that its point one arm's length below its origin lies on the
            // hand.
            fist.Transform(SKMatrix.CreateTranslation(hand.X, hand.Y - FigureSlot.ArmLength));
            held.Add(new SolidShape(fist, look.ColorOf(layer.Color, arm), layer.Width, 0));
        }
    }

    private List<FigureShape> ShapesOf(FigureSlot slot)
    {
        // Callers put a shape into a new list at once. An empty list would make BoundsOf throw.
        if (!shapes.TryGetValue(slot, out var known)) shapes[slot] = known = [];
        return known;
    }

    private static void SortByDepth(List<FigureShape> slot)
    {
        // OrderBy is stable: shapes of equal depth keep the order in which they were added, and
        // those without a depth count as 0.
        var sorted = slot.OrderBy(shape => shape is SolidShape solid ? solid.Depth : 0).ToList();
        slot.Clear();
        slot.AddRange(sorted);
    }

    /// <summary>Hair and hats darken the face under them, and the head its neck.</summary>
    private void ThrowShadows()
    {
        // Head shapes come before hair, in drawing order, so each takes shadow only from those
        // after it: of three, the first is shaded by two and the last by none. This local list is
        // not the lazy field of the same name.
        var head = SolidsOf(FigureSlot.Head).Concat(SolidsOf(FigureSlot.Hair)).ToList();
        for (var i = 0; i < head.Count; i++) head[i].TakeShadow(head.Skip(i + 1), 3, 9);
        foreach (var below in SolidsOf(FigureSlot.Torso).Concat(SolidsOf(FigureSlot.Collar))) below.TakeShadow(head, 2, 11);
    }

    /// <summary>
    /// A slot that this hero leaves empty gives no solids instead of failing.
    /// </summary>
    private IEnumerable<SolidShape> SolidsOf(string slot) =>
        shapes.TryGetValue(FigureSlot.Find(slot, view), out var known) ? known.OfType<SolidShape>() : [];
}
