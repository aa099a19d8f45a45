using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>One coloured part of a thing that is drawn from shapes: a chest's lid, a heart.</summary>
/// <param name="Shape">The part's outline; the drawing doesn't dispose it.</param>
/// <param name="Details">Drawn on the part and clipped to it.</param>
/// <param name="Line">Width of the thin line around the part; 0 for none.</param>
public sealed record ToyPart(SKPath Shape, SKColor Color, Action<SKCanvas>? Details = null, float Line = 2.4f)
{
    private static readonly SKColor ShadeColor = new(0x4A, 0x1F, 0x86);

    /// <summary>
    /// Light that only makes what it falls on brighter. White, which suits shiny things, turns dark cloth grey.
    /// </summary>
    public bool KeepsHue { get; init; }

    /// <summary>Draws all parts as one toy: first a common outline, then each part with its light and shade.</summary>
    public static void Draw(SKCanvas canvas, IReadOnlyList<ToyPart> parts, float outline = 6)
    {
        foreach (var part in parts) DrawOutline(canvas, part.Shape, outline);
        foreach (var part in parts) part.Draw(canvas);
    }

    /// <summary>The shape in ink, wider by the outline on all sides.</summary>
    public static void DrawOutline(SKCanvas canvas, SKPath shape, float outline)
    {
        using var edge = Paints.Line(Palette.Ink, outline * 2);
        edge.Style = SKPaintStyle.StrokeAndFill;
        canvas.DrawPath(shape, edge);
    }

    /// <summary>The part alone, without the outline of the whole toy.</summary>
    public void Draw(SKCanvas canvas)
    {
        var bounds = Shape.Bounds;
        using (canvas.Within(Shape))
        {
            using (var body = Paints.Between(
                new(bounds.Left, bounds.Top), new(bounds.Left + bounds.Width * .35f, bounds.Bottom),
                [Color.Lighter(.2f), Color, Color.Darker(.08f)]))
            {
                canvas.DrawPath(Shape, body);
            }
            Details?.Invoke(canvas);

            var depth = Math.Clamp(Math.Min(bounds.Width, bounds.Height) * .1f, 2, 9);
            using (var shade = Paints.Fill(ShadeColor.Opacity(.3f))) DrawUncovered(canvas, -depth, shade);
            using var light = Paints.Fill(Palette.White.Opacity(KeepsHue ? .75f : .34f));
            if (KeepsHue) light.BlendMode = SKBlendMode.SoftLight;
            DrawUncovered(canvas, depth * .45f, light);
        }
        if (Line > 0) canvas.OutlinePath(Shape, Color.Mix(Palette.Ink, .62f), Line);
    }

    /// <summary>Colours what the same shape, moved, would leave free: a crescent of light or shade.</summary>
    private void DrawUncovered(SKCanvas canvas, float moved, SKPaint paint)
    {
        using var shifted = new SKPath(Shape);
        shifted.Transform(SKMatrix.CreateTranslation(moved, moved));
        using var crescent = Shape.Op(shifted, SKPathOp.Difference);
        if (crescent != null) canvas.DrawPath(crescent, paint);
    }
}
