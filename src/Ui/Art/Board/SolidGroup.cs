/*
 * Collects simple solids as pairs of a silhouette and a deferred paint action, and draws them as
 * one object. The adding methods project their shape through BoardSpace at once, mostly wrap the
 * points with Outlines.Around, and store a closure that paints the faces later. Draw inks the
 * silhouettes first and then runs the paint actions in the order of adding, so callers must add
 * what lies behind before what lies in front. Drawing leaves the list as it is, so a group can be
 * drawn again.
 */
using System.Numerics;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// Simple solids that make one toy: they get a common outline and are then painted one over the other, so those
/// behind come first. Places are units of the stage, seen from the toy's own.
/// </summary>
public sealed class SolidGroup(Vector3 origin = default)
{
    private static readonly SKColor ShadeTone = new(0xFF43277E);

    /// <summary>
    /// A null silhouette marks paint that takes no part in the outline. The closures go on using
    /// their paths, so these must stay undisposed for as long as the group may be drawn.
    /// </summary>
    private readonly List<(SKPath? Silhouette, Action<SKCanvas> Paint)> solids = [];

    /// <param name="size">Width along x, height, and depth along z; it stands on its place.</param>
    public void Box(Vector3 at, Vector3 size, SKColor color, float radius = .4f, SKColor? top = null)
    {
        var place = origin + at;
        // The radius is limited to half the shorter side there, so a thin box gets round ends.
        var foot = Outlines.Rectangle(size.X, size.Z, radius);
        var lid = CanvasShapes.Polygon(BoardSpace.Project(foot, place + new Vector3(0, size.Y, 0)));
        var silhouette = Outlines.Around([.. BoardSpace.Project(foot, place), .. lid.Points]);
        // The edge that is nearest to us parts the light side from the dark one.
        var edge = (BoardSpace.At(place + new Vector3(size.X / 2, 0, -size.Z / 2)).X - silhouette.Bounds.Left) / silhouette.Bounds.Width;
        Add(silhouette, canvas =>
        {
            PaintSides(canvas, silhouette, edge, color);
            PaintTop(canvas, lid, top ?? color.Lighter(.22f));
        });
    }

    /// <param name="topRadius">Another radius at the top; the same when negative.</param>
    public void Cylinder(Vector3 at, float radius, float height, SKColor color, float topRadius = -1, SKColor? top = null)
    {
        var place = origin + at;
        var lid = CanvasShapes.Polygon(BoardSpace.Project(Outlines.Circle(topRadius < 0 ? radius : topRadius), place + new Vector3(0, height, 0)));
        // The hull spans both circles, so it also fits a top that is narrower or wider than the
        // foot.
        var silhouette = Outlines.Around([.. BoardSpace.Project(Outlines.Circle(radius), place), .. lid.Points]);
        Add(silhouette, canvas =>
        {
            PaintRound(canvas, silhouette, color);
            PaintTop(canvas, lid, top ?? color.Lighter(.22f));
        });
    }

    public void Cone(Vector3 at, float radius, float height, SKColor color)
    {
        var place = origin + at;
        // The hull joins the tip to the foot circle by tangents. If a cone is so flat that its tip
        // falls inside the projected circle, only the circle's outline is left.
        var silhouette = Outlines.Around([.. BoardSpace.Project(Outlines.Circle(radius), place), BoardSpace.At(place + new Vector3(0, height, 0))]);
        Add(silhouette, canvas =>
        {
            PaintRound(canvas, silhouette, color);
            using var glint = Paints.Line(Palette.White.Opacity(.35f), BoardSpace.UnitLength * .16f);
            // The glint runs from 86 down to 12 percent of the height, on the side towards -x and
            // -z, so it touches neither the tip nor the foot.
            var tip = BoardSpace.At(place + new Vector3(0, height * .86f, 0));
            var low = BoardSpace.At(place + new Vector3(-radius * .5f, height * .12f, -radius * .5f));
            canvas.DrawLine(tip.X - 1, tip.Y, low.X + radius * BoardSpace.UnitLength * .1f, low.Y, glint);
        });
    }

    /// <param name="half">A dome that lies on its place; otherwise the place is the ball's middle.</param>
    public void Ball(Vector3 at, float radius, SKColor color, bool half = false)
    {
        var middle = BoardSpace.At(origin + at);
        var size = radius * BoardSpace.UnitLength;
        var silhouette = half
            ? Dome(origin + at, radius)
            : Outlines.Around(Enumerable.Range(0, 60).Select(i => CanvasShapes.OnCircle(middle, size, i * MathF.Tau / 60)));
        Add(silhouette, canvas =>
        {
            SKColor[] colors = [color.Lighter(.42f), color.Lighter(.08f), color, Shaded(color, .42f)];
            // The light's centre lies about .61 of the size up and left of the middle, so the
            // opposite rim is about 1.61 away. A gradient of 1.5 thus reaches its darkest colour
            // just inside the lower right rim.
            using (var body = Paints.Radial(new(middle.X - size * .35f, middle.Y - size * .5f), size * 1.5f, colors, [0, .32f, .58f, 1]))
                canvas.DrawPath(silhouette, body);
            canvas.FillOval(middle.X - size * .38f, middle.Y - size * .55f, size * .2f, size * .12f, Palette.White.Opacity(.45f));
        });
    }

    /// <summary>A roof whose ridge runs along z, or along x.</summary>
    public void Gable(Vector3 at, Vector3 size, SKColor color, SKColor wall, bool alongX = false)
    {
        var place = origin + at;
        var (x, z) = (size.X / 2, size.Z / 2);
        // The corner called right, at +x and -z, is the one nearest to us, as in Box. The sides
        // that face us are therefore those at -z and +x.
        var (near, right, far, left) = (Corner(-x, 0, -z), Corner(x, 0, -z), Corner(x, 0, z), Corner(-x, 0, z));
        var (start, end) = alongX ? (Corner(-x, size.Y, 0), Corner(x, size.Y, 0)) : (Corner(0, size.Y, -z), Corner(0, size.Y, z));
        // The hull sorts its points, so their order is free here, unlike in Face.
        Add(Outlines.Around([near, right, far, left, start, end]), canvas =>
        {
            if (alongX)
            {
                // The slope at +z goes first because the nearer one may cover part of it. Only the
                // end at +x gets a wall, as the other end faces away.
                Face(canvas, color.Lighter(.16f), left, far, end, start);
                Face(canvas, color.Lighter(.06f), near, right, end, start);
                Face(canvas, Shaded(wall, .36f), right, far, end);
            }
            else
            {
                // With the ridge along z, the slope at -x is the farther one, and the visible wall
                // is the end at -z.
                Face(canvas, color.Lighter(.2f), near, left, end, start);
                Face(canvas, Shaded(color, .16f), right, far, end, start);
                Face(canvas, Shaded(wall, .05f), near, right, start);
            }
        });

        SKPoint Corner(float dx, float dy, float dz) => BoardSpace.At(place + new Vector3(dx, dy, dz));
    }

    public void Flag(Vector3 at, float height, SKColor color, float size = 2.6f)
    {
        var (foot, top) = (BoardSpace.At(origin + at), BoardSpace.At(origin + at + new Vector3(0, height, 0)));
        var unit = BoardSpace.UnitLength;
        var pole = CanvasShapes.Polygon(
            new(foot.X - unit * .12f, top.Y - unit * .2f), new(foot.X + unit * .12f, top.Y - unit * .2f),
                new(foot.X + unit * .12f, foot.Y), new(foot.X - unit * .12f, foot.Y));
        Add(pole, canvas => canvas.FillPath(pole, new(0xFFFFF3DC)));
        // The cloth is laid out in the picture, not on the stage, and points right. At the default
        // size it is 2.6 units long and about 1.66 high at the pole. Being added after the pole,
        // it is painted over it.
        var cloth = CanvasShapes.Polygon(top, new(top.X + size * unit, top.Y + size * unit * .3f), new(top.X, top.Y + size * unit * .64f));
        Add(cloth, canvas =>
        {
            using var paint = Paints.HorizontalSteps(cloth.Bounds, [color.Lighter(.2f), color, Shaded(color, .2f)]);
            canvas.DrawPath(cloth, paint);
        });
    }

    /// <summary>A flat drawing that stands upright and faces us: one unit of the path is one of the stage, y leads down.</summary>
    public void Panel(Vector3 at, SKPath shape, SKColor color)
    {
        var place = BoardSpace.At(origin + at);
        // A copy, because Transform changes a path in place and the shape belongs to the caller.
        var silhouette = new SKPath(shape);
        silhouette.Transform(SKMatrix.CreateScaleTranslation(BoardSpace.UnitLength, BoardSpace.UnitLength, place.X, place.Y));
        Add(silhouette, canvas =>
        {
            using var paint = Paints.VerticalSteps(silhouette.Bounds, [color.Lighter(.22f), color, Shaded(color, .16f)]);
            canvas.DrawPath(silhouette, paint);
        });
    }

    /// <summary>Paint on the panels before it: no part of the common outline.</summary>
    public void Paint(Vector3 at, SKPath shape, SKColor color, float line = 0)
    {
        var place = BoardSpace.At(origin + at);
        // The shape is not copied: each Draw reads it, so it must stay alive and unchanged until
        // then. The canvas is scaled instead of the path, so line is in units of the stage too;
        // zero or less fills the shape.
        solids.Add((null, canvas =>
        {
            using var placed = canvas.Placed(place.X, place.Y, BoardSpace.UnitLength);
            if (line > 0) canvas.OutlinePath(shape, color, line);
            else canvas.FillPath(shape, color);
        }));
    }

    public void Draw(SKCanvas canvas, float outline = 3.4f)
    {
        foreach (var (silhouette, _) in solids)
        {
            // Half of a stroke falls inside its path and is painted over later, hence the
            // doubling: 3.4 gives a stroke of 6.8 with 3.4 left to see. Inking the silhouettes
            // before any painting keeps these lines from crossing solids that touch or overlap.
            if (silhouette != null) canvas.OutlinePath(silhouette, Palette.Ink, outline * 2);
        }
        foreach (var (_, paint) in solids) paint(canvas);
    }

    /// <summary>
    /// Shadows lean towards violet instead of black; a larger share is darker.
    /// </summary>
    internal static SKColor Shaded(SKColor color, float share) => color.Mix(ShadeTone, share);

    private void Add(SKPath silhouette, Action<SKCanvas> paint) => solids.Add((silhouette, paint));

    private static SKPath Dome(Vector3 place, float radius)
    {
        var middle = BoardSpace.At(place);
        // The 31 points include both ends of the half turn. The projected foot circle closes the
        // dome below, where it bulges past the straight line between those ends.
        var arc = Enumerable.Range(0, 31).Select(i => CanvasShapes.OnCircle(middle, radius * BoardSpace.UnitLength, MathF.PI + i * MathF.PI / 30));
        return Outlines.Around([.. arc, .. BoardSpace.Project(Outlines.Circle(radius), place)]);
    }

    private static void PaintSides(SKCanvas canvas, SKPath silhouette, float edge, SKColor color)
    {
        SKColor[] colors = [Shaded(color, .03f), Shaded(color, .07f), Shaded(color, .36f), Shaded(color, .42f)];
        // The light side ends at edge, a share of the silhouette's width. The middle stops lie
        // .015 to either side for a crisp change: .6 gives .585 and .615. The limits keep them
        // between the outer stops when the edge comes close to a border.
        using var paint = Paints.HorizontalSteps(silhouette.Bounds, colors, [0, Math.Max(.01f, edge - .015f), Math.Min(.99f, edge + .015f), 1]);
        canvas.DrawPath(silhouette, paint);
    }

    private static void PaintRound(SKCanvas canvas, SKPath silhouette, SKColor color)
    {
        // The lightest stop lies at .22 and not on the left rim, which makes the flat shape look
        // round.
        using var paint = Paints.HorizontalSteps(silhouette.Bounds, [color.Lighter(.1f), color.Lighter(.16f), color, Shaded(color, .38f)], [0, .22f, .5f, 1]);
        canvas.DrawPath(silhouette, paint);
    }

    private static void PaintTop(SKCanvas canvas, SKPath top, SKColor color)
    {
        var bounds = top.Bounds;
        using (var paint = Paints.Between(new(bounds.Left, bounds.Top), new(bounds.Right, bounds.Bottom), [color.Lighter(.18f), color]))
            canvas.DrawPath(top, paint);
        canvas.OutlinePath(top, Palette.White.Opacity(.35f), 1.4f);
    }

    private static void Face(SKCanvas canvas, SKColor color, params ReadOnlySpan<SKPoint> corners)
    {
        // The corners must follow the face's rim in turn, or the polygon crosses itself.
        using var face = CanvasShapes.Polygon(corners);
        canvas.FillPath(face, color);
        canvas.OutlinePath(face, color.Darker(.35f), 1.3f);
    }
}
