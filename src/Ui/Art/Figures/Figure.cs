using System.Collections.Concurrent;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// One side of a hero, put together from art data. It takes some milliseconds to draw, so it belongs into baked
/// pictures: <see cref="FigureSkeletons"/> makes moving figures of it.
/// </summary>
public sealed class Figure
{
    /// <summary>Width of the ink line around the whole figure.</summary>
    public const float Outline = 6.5f;

    private static readonly ConcurrentDictionary<(string, FigureView), Lazy<Figure>> Known = new();

    private readonly Dictionary<FigureSlot, List<FigureShape>> shapes;
    private readonly Lazy<Dictionary<FigureSlot, List<FigureShape>>> head;
    private readonly float shoulders;

    public Figure(HeroLook look, FigureView view = FigureView.Front)
    {
        FigureBuilder builder = new(look, view);
        shapes = builder.Build();
        shoulders = builder.Shoulders;
        Height = look.Height;
        head = new(CutHead);
    }

    /// <summary>A hero of the game, put together once. Any thread may draw it.</summary>
    /// <exception cref="ArgumentException">There is no such hero.</exception>
    public static Figure Get(string hero, FigureView view = FigureView.Front) => Known.GetOrAdd((hero, view), static key => new(() =>
        new(FigureArt.Shared.Find(key.Item1) ?? throw new ArgumentException($"there is no hero \"{key.Item1}\""), key.Item2))).Value;

    /// <summary>1 for most heroes.</summary>
    public float Height { get; }

    internal IEnumerable<FigureSlot> Slots => shapes.Keys;

    /// <summary>Draws the figure with the ground between its feet at (0, 0), about 300 high.</summary>
    public void Draw(SKCanvas canvas, FigurePose? pose = null) => Draw(canvas, pose ?? FigurePose.Rest, shapes);

    /// <summary>Draws the head alone, where it is on the figure. Long hair ends under the chin.</summary>
    public void DrawHead(SKCanvas canvas, FigurePose? pose = null) => Draw(canvas, pose ?? FigurePose.Rest, head.Value);

    /// <summary>What the figure or its head covers at rest, the outline included.</summary>
    public SKRect Bounds(bool headOnly = false)
    {
        var all = (headOnly ? head.Value : shapes).Values.Select(BoundsOf).Aggregate(SKRect.Union).Grow(Outline);
        return new(all.Left * Height, all.Top * Height, all.Right * Height, all.Bottom * Height);
    }

    /// <summary>Where the slot's joint is on this figure.</summary>
    internal SKPoint JointOf(FigureSlot slot) => slot.JointAt(shoulders);

    /// <summary>The slot's pictures at rest, in the place where they belong.</summary>
    internal void DrawSlot(SKCanvas canvas, FigureSlot slot, bool outline)
    {
        foreach (var shape in shapes[slot])
        {
            if (outline) shape.DrawOutline(canvas, Outline);
            else shape.Draw(canvas);
        }
    }

    internal SKRect BoundsOf(FigureSlot slot) => BoundsOf(shapes[slot]);

    internal bool HasOutline(FigureSlot slot) => shapes[slot].Exists(shape => shape is not FreePaint);

    private static SKRect BoundsOf(List<FigureShape> shapes) => shapes.Select(shape => shape.Bounds).Aggregate(SKRect.Union);

    private void Draw(SKCanvas canvas, FigurePose pose, Dictionary<FigureSlot, List<FigureShape>> drawn)
    {
        using var sized = canvas.Placed(0, 0, Height);
        var slots = drawn.Keys.Where(pose.Shows).OrderBy(pose.OrderOf).ToList();
        foreach (var slot in slots) DrawShapes(slot, shape => shape.DrawOutline(canvas, Outline));
        foreach (var slot in slots) DrawShapes(slot, shape => shape.Draw(canvas));

        void DrawShapes(FigureSlot slot, Action<FigureShape> draw)
        {
            using var restore = new SKAutoCanvasRestore(canvas, true);
            canvas.Concat(pose.MatrixOf(slot, JointOf));
            drawn[slot].ForEach(draw);
        }
    }

    private Dictionary<FigureSlot, List<FigureShape>> CutHead()
    {
        using var oval = new SKPathBuilder();
        oval.AddOval(Rects.Around(0, -200, 290, 186));
        using var room = oval.Detach();
        var all = shapes.Where(slot => slot.Key.IsOnHead).ToDictionary();
        foreach (var (slot, hair) in all)
        {
            if (slot.Name == FigureSlot.LongHair) all[slot] = [.. hair.Select(shape => shape is SolidShape solid ? solid.Within(room) : shape)];
        }
        return all;
    }
}
