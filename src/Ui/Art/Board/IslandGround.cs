using System.Numerics;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>A floating island: turf with a scalloped edge, earth, and rock that narrows downwards.</summary>
/// <param name="Middle">On the ground; its y is the turf's height.</param>
/// <param name="Width">Along x.</param>
/// <param name="Depth">Along z.</param>
/// <param name="Thickness">1 for boards; small islets are thinner.</param>
public sealed record IslandGround(Vector3 Middle, float Width, float Depth, float Radius, float Thickness = 1)
{
    private const float Unit = BoardSpace.UnitLength;
    private static readonly SKColor Dusk = new(0xFF4A2F7A);

    /// <summary>Lines are this much wider: islands that are drawn small need it.</summary>
    public float Boldness { get; init; } = 1;

    /// <summary>Turned by half a right angle, a straight side faces the viewer instead of a corner.</summary>
    public bool IsTurned { get; init; }

    /// <summary>How much narrower the rock ends, as a share of the width.</summary>
    public float Taper { get; init; } = .3f;

    public void Draw(SKCanvas canvas, IslandTheme theme)
    {
        var turf = Layer(0, 0, 0);
        var hem = Layer(0, 0, 3.4f);
        var earth = Layer(1, 10, 11);
        var rock = Layer(2, Width * Taper, 21);
        using var lawn = CanvasShapes.Polygon(turf);
        // Above this height, the sides are hidden by the lawn.
        var far = IsTurned ? lawn.Bounds.Top : lawn.Bounds.MidY;
        using var turfSide = Scallop(hem, [.. turf, .. hem], far);
        using var earthSide = Outlines.Around([.. hem, .. earth]);
        using var rockSide = Outlines.Around([.. earth, .. rock]);

        foreach (var side in new[] { rockSide, earthSide, turfSide }) canvas.OutlinePath(side, Palette.Ink, 9 * Boldness);
        PaintSide(canvas, rockSide, theme.Rock);
        canvas.OutlinePath(rockSide, Palette.Ink.Opacity(.5f), 3 * Boldness);
        PaintSide(canvas, earthSide, theme.Earth);
        PaintEarth(canvas, earthSide, turfSide, earth, far);
        PaintSide(canvas, turfSide, theme.Edge);
        canvas.OutlinePath(turfSide, Palette.Ink.Opacity(.55f), 3 * Boldness);
        PaintLawn(canvas, lawn, theme);
    }

    /// <summary>The island's outline at a depth, where it is a little smaller and sets back.</summary>
    private SKPoint[] Layer(float back, float narrower, float down)
    {
        var outline = Outlines.Rectangle(Width - narrower, Depth - narrower, Radius - back);
        if (IsTurned) outline = Array.ConvertAll(outline, static point => Vector2.Transform(point, Matrix3x2.CreateRotation(MathF.PI / 4)));
        return BoardSpace.Project(outline, Middle + new Vector3(back, -down * Thickness, -back));
    }

    /// <summary>Round tufts hang over the nearer edges.</summary>
    private static SKPath Scallop(SKPoint[] hem, IEnumerable<SKPoint> whole, float far)
    {
        using var edge = CanvasShapes.Polygon(hem);
        using var body = Outlines.Around(whole);
        using var tufts = new SKPathBuilder();
        using var measure = new SKPathMeasure(edge, true);
        var count = (int)(measure.Length / (Unit * 3.3f));
        for (var i = 0; i < count; i++)
        {
            var at = measure.GetPosition(measure.Length * i / count);
            if (at.Y < far - Unit * 2) continue;
            var radius = Unit * (1.75f + .55f * (i % 3) switch { 0 => 1, 1 => .2f, _ => .6f });
            tufts.AddOval(new SKRect(at.X - radius, at.Y - radius * 1.1f, at.X + radius, at.Y + radius * .9f));
        }
        using var row = tufts.Detach();
        using var simple = row.Simplify();
        return body.Op(simple, SKPathOp.Union);
    }

    /// <summary>The left side is lit, the right one lies in the dusk.</summary>
    private void PaintSide(SKCanvas canvas, SKPath side, SKColor color)
    {
        SKColor[] colors = [color.Lighter(.1f), color.Mix(Dusk, .08f), color.Mix(Dusk, .34f), color.Mix(Dusk, .44f)];
        using var paint = Paints.HorizontalSteps(side.Bounds, colors, IsTurned ? [0, .3f, .7f, 1] : [0, .46f, .54f, 1]);
        canvas.DrawPath(side, paint);
    }

    /// <summary>A light stratum, pebbles, and the shadow of the turf.</summary>
    private void PaintEarth(SKCanvas canvas, SKPath side, SKPath turfSide, SKPoint[] lower, float far)
    {
        using var clip = canvas.Within(side);
        using (var stratum = CanvasShapes.Polygon(Layer(.6f, 5, 6.6f)))
        {
            canvas.OutlinePath(stratum, new SKColor(0xFFFFE0B0).Opacity(.35f), Unit * .5f);
        }
        using (var edge = CanvasShapes.Polygon(lower))
        using (var measure = new SKPathMeasure(edge, true))
        {
            for (var i = 0; i < 26; i++)
            {
                var at = measure.GetPosition(measure.Length * ((i * .0531f + .02f) % 1));
                if (at.Y < far) continue;
                var radius = Unit * (.7f + .5f * (i % 3));
                var stone = i % 2 == 0 ? new SKColor(0xFFFFE3C0) : new SKColor(0xFF6B3F70);
                canvas.FillOval(at.X, at.Y - Unit * (1.4f + 1.6f * (i % 4)), radius * 1.3f, radius * .8f, stone.Opacity(.42f));
            }
        }
        using var lowered = canvas.Placed(0, Unit * 1.1f);
        canvas.FillPath(turfSide, Palette.Ink.Opacity(.28f));
    }

    private void PaintLawn(SKCanvas canvas, SKPath lawn, IslandTheme theme)
    {
        var bounds = lawn.Bounds;
        using (var green = Paints.Between(
            new(bounds.Left + bounds.Width * .2f, bounds.Top), new(bounds.Right - bounds.Width * .2f, bounds.Bottom), [.. theme.Turf]))
        {
            canvas.DrawPath(lawn, green);
        }
        using var clip = canvas.Within(lawn);
        using (canvas.OnGround(new(0, Middle.Y, 0)))
        {
            using var light = Paints.Fill(Palette.White.Opacity(.11f));
            var cell = BoardSpace.CellSize;
            var reach = (Width + Depth) / 2;
            var (left, near) = (MathF.Floor((Middle.X - reach) / cell), MathF.Floor((Middle.Z - reach) / cell));
            for (var x = left; x * cell < Middle.X + reach; x++)
            {
                for (var z = near; z * cell < Middle.Z + reach; z++)
                {
                    if ((int)(x + z) % 2 == 0) canvas.DrawRect(Rects.Around(x * cell, z * cell, cell), light);
                }
            }
        }
        canvas.OutlinePath(lawn, new SKColor(0xFFECFFC8).Opacity(.85f), 7 * Boldness);
    }
}
