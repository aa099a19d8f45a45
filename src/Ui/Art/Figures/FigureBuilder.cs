/*
 * Turns the parts a hero wears into lists of drawable shapes, keyed by slot, for one side of the
 * figure. Build resolves the colours, Add copies the paths into place, and the prop comes last.
 * Paint joins the shape added just before it, so sorting by depth has to wait until everything is
 * added; shadows then follow the sorted order. The lists are never cleared, so call Build once per
 * builder.
 */
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Puts the parts that a hero wears into their slots, in the hero's colours, and adds the shadows between them.</summary>
internal sealed class FigureBuilder(HeroLook look, FigureView view)
{
    private const float PropLine = 2.6f;

    private static readonly SKColor Wood = new(0xFFB5713F);

    private readonly Dictionary<FigureSlot, List<FigureShape>> shapes = [];

    /// <summary>How much farther apart the arms are than on a slim body.</summary>
    public float Shoulders { get; } = look.Worn.Max(part => part.Part.Shoulders);

    public Dictionary<FigureSlot, List<FigureShape>> Build()
    {
        foreach (var part in look.Worn)
        {
            foreach (var layer in part.Part.Layers) Add(layer, look.ColorOf(layer.Color, part));
        }
        if (look.Prop is { } prop) AddProp(prop);
        // The sort is stable: equal depths keep the order in which parts are put on, and held
        // icons and free paint count as 0. With depths 0, -1, 0 the second shape moves to the
        // back. Replacing the value of a known key doesn't disturb the loop over the keys; adding
        // a key would.
        foreach (var slot in shapes.Keys) shapes[slot] = [.. shapes[slot].OrderBy(shape => shape is SolidShape solid ? solid.Depth : 0)];
        ThrowShadows();
        return shapes;
    }

    private void Add(FigureLayer layer, SKColor color)
    {
        if (layer.View is { } only && only != view) return;
        foreach (var name in layer.Slots)
        {
            var slot = FigureSlot.Find(name, view);
            if (slot.IsFace && view == FigureView.Back) continue;
            // A copy, because Transform works in place and the layer's path also serves its other
            // slots and other heroes.
            var shape = new SKPath(layer.Shape);
            shape.Transform(slot.PlaceAt(Shoulders));
            if (layer.Kind == FigureLayerKind.Shape) ShapesOf(slot).Add(new SolidShape(shape, color, layer.Width, layer.Depth));
            else AddPaint(ShapesOf(slot), shape, layer, color);
        }
    }

    private static void AddPaint(List<FigureShape> on, SKPath shape, FigureLayer layer, SKColor color)
    {
        Action<SKCanvas> paint = layer.Kind switch
        {
            FigureLayerKind.Fill => canvas => canvas.FillPath(shape, color),
            FigureLayerKind.Line => canvas => canvas.OutlinePath(shape, color, layer.Width),
            _ => canvas =>
                canvas.DrawLineCentered(layer.Word, shape.Bounds.MidX, shape.Bounds.MidY, TextStyles.Heading with { Size = layer.Width, Color = color }),
        };
        // After a solid shape, paint belongs to that shape. On an empty slot, or after other free
        // paint, it stands alone.
        if (on.Count > 0 && on[^1] is SolidShape solid) solid.Paint(paint);
        else on.Add(new FreePaint(shape.Bounds.Grow(layer.Width), paint));
    }

    private void AddProp(HeroProp prop)
    {
        var slot = FigureSlot.Find(FigureSlot.Prop, view);
        var hand = slot.JointAt(Shoulders);
        var held = ShapesOf(slot);
        if (prop.OnStick)
        {
            using var stick = new SKPathBuilder();
            stick.AddRoundRect(new SKRoundRect(Rects.At(hand.X - 5, hand.Y - 30, 10, 94), 5));
            held.Add(new SolidShape(stick.Detach(), Wood, PropLine));
        }
        held.Add(new HeldIcon(prop, hand + prop.Place));
        if (prop.InFist) held.Add(MakeFist(hand));
    }

    /// <summary>The hand once more, closed around what it holds.</summary>
    private SolidShape MakeFist(SKPoint place)
    {
        var hands = look.Worn.First(part => part.Part.Kind == "hands");
        var layer = hands.Part.Layers[0];
        var fist = new SKPath(layer.Shape);
        // Hands are drawn as seen from the shoulder, so a palm at (0, 50) lands exactly on the
        // place.
        fist.Transform(SKMatrix.CreateTranslation(place.X, place.Y - FigureSlot.ArmLength));
        return new(fist, look.ColorOf(layer.Color, hands), layer.Width);
    }

    private List<FigureShape> ShapesOf(FigureSlot slot)
    {
        if (!shapes.TryGetValue(slot, out var known)) shapes[slot] = known = [];
        return known;
    }

    /// <summary>Hair and hats darken the face under them, and the head its neck.</summary>
    private void ThrowShadows()
    {
        var head = SolidsOf(FigureSlot.Head).Concat(SolidsOf(FigureSlot.Hair)).ToList();
        // Each shape is shaded by those that lie after it, so the last one gets no shadow.
        for (var i = 0; i < head.Count; i++) head[i].TakeShadow(head.Skip(i + 1), 3, 9);
        foreach (var below in SolidsOf(FigureSlot.Torso).Concat(SolidsOf(FigureSlot.Collar))) below.TakeShadow(head, 2, 11);
    }

    /// <summary>
    /// A slot without shapes yields nothing and, unlike in ShapesOf, gets no empty list.
    /// </summary>
    private IEnumerable<SolidShape> SolidsOf(string slot) =>
        shapes.TryGetValue(FigureSlot.Find(slot, view), out var known) ? known.OfType<SolidShape>() : [];
}
