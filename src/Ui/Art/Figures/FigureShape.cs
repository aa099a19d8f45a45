using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>Something drawn on a slot of a figure, where it is when the figure is at rest.</summary>
internal abstract class FigureShape
{
    public abstract SKRect Bounds { get; }

    /// <summary>The silhouette with a border in ink; all outlines of a figure lie behind all of its shapes.</summary>
    public virtual void DrawOutline(SKCanvas canvas, float width) { }

    public abstract void Draw(SKCanvas canvas);
}

/// <summary>A solid part with its paint, and the shadows that later shapes throw on it.</summary>
internal sealed class SolidShape(SKPath shape, SKColor color, float line, int depth = 0) : FigureShape
{
    private static readonly SKColor ShadowColor = new(0x8A, 0x3B, 0x6E);

    private readonly List<Action<SKCanvas>> paint = [];

    public SKPath Shape => shape;

    public int Depth => depth;

    public override SKRect Bounds => shape.Bounds;

    public void Paint(Action<SKCanvas> drawing) => paint.Add(drawing);

    /// <summary>The part of this shape that lies within another.</summary>
    public SolidShape Within(SKPath limit)
    {
        SolidShape cut = new(shape.Op(limit, SKPathOp.Intersect), color, line, depth);
        cut.paint.AddRange(paint);
        return cut;
    }

    /// <summary>Where several shapes throw their shadow, it is no darker.</summary>
    public void TakeShadow(IEnumerable<SolidShape> from, float right, float down)
    {
        SKPath? shadow = null;
        foreach (var above in from) shadow = shadow == null ? new SKPath(above.Shape) : shadow.Op(above.Shape, SKPathOp.Union);
        if (shadow == null) return;
        shadow.Transform(SKMatrix.CreateTranslation(right, down));
        Paint(canvas => canvas.FillPath(shadow, ShadowColor.Opacity(.24f)));
    }

    public override void DrawOutline(SKCanvas canvas, float width) => ToyPart.DrawOutline(canvas, shape, width);

    public override void Draw(SKCanvas canvas) => new ToyPart(shape, color, DrawPaint, line) { KeepsHue = true }.Draw(canvas);

    private void DrawPaint(SKCanvas canvas)
    {
        foreach (var drawing in paint) drawing(canvas);
    }
}

/// <summary>Paint that lies on no shape of its own slot: eyes and mouth.</summary>
internal sealed class FreePaint(SKRect bounds, Action<SKCanvas> drawing) : FigureShape
{
    public override SKRect Bounds => bounds;

    public override void Draw(SKCanvas canvas) => drawing(canvas);
}

/// <summary>The icon in a hand.</summary>
internal sealed class HeldIcon(HeroProp prop, SKPoint middle) : FigureShape
{
    private const float ThinLine = .02f;

    public override SKRect Bounds => Rects.Around(middle.X, middle.Y, prop.Size * 1.3f);

    public override void DrawOutline(SKCanvas canvas, float width) => Draw(canvas, Math.Min(width / prop.Size, .11f));

    public override void Draw(SKCanvas canvas) => Draw(canvas, ThinLine);

    private void Draw(SKCanvas canvas, float outline) => canvas.DrawToy(
        prop.Icon, middle.X, middle.Y, prop.Size, new ToyLook(outline, Palette.Ink), prop.Degrees, mirrored: prop.Mirrored);
}
