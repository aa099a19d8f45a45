/*
 * Paints an island from the bottom up, where later layers cover earlier ones: the ground, the road
 * under the slots, a pond or plaza in the clearing, flowers, and last the things that stand.
 * DrawIsland takes the places from BoardPlan and IslandScenery and the colours from the theme.
 * Shapes are given in units of the stage and become points of the drawing through BoardSpace, by
 * projecting outlines or by changing the canvas.
 */
using System.Numerics;
using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>What lies on an island's turf: the sand under the slots, the paved round, ponds and flowers.</summary>
public static class IslandDrawing
{
    private const float Unit = BoardSpace.UnitLength;

    /// <summary>A whole island with its scenery, ready for its slots.</summary>
    public static void DrawIsland(this SKCanvas canvas, BoardPlan plan, IslandTheme theme)
    {
        const float Border = 28;
        // Slots are centred on multiples of the cell size, so the distance between the outermost
        // centres is one cell less than the count: 8 cells span 70, and the border makes 98.
        var (width, depth) = ((plan.Width - 1) * BoardSpace.CellSize, (plan.Depth - 1) * BoardSpace.CellSize);
        // Moving by -2 in x and 2 in z leaves the ground's place across the screen unchanged and
        // lifts it by about 18.7 units of the drawing.
        new IslandGround(plan.Middle + new Vector3(-2, 0, 2), width + Border, depth + Border, 15).Draw(canvas, theme);
        var scenery = IslandScenery.For(plan, theme);
        canvas.DrawRoad(plan, theme);
        // A radius of 0 means that there is no clearing, so neither pond nor plaza is drawn.
        if (scenery.ClearingRadius > 0)
        {
            if (theme.HasPond) canvas.DrawPond(scenery.Clearing, scenery.ClearingRadius * .8f, theme.Water);
            else canvas.DrawPlaza(scenery.Clearing, scenery.ClearingRadius);
        }
        for (var i = 0; i < scenery.Flowers.Count; i++) canvas.DrawFlowers(scenery.Flowers[i], theme, i);
        foreach (var (name, place, size) in scenery.Things) BoardThings.Get(name).Draw(canvas, place, size);
    }

    /// <summary>Sand under all slots, joined to a road.</summary>
    public static void DrawRoad(this SKCanvas canvas, BoardPlan plan, IslandTheme theme)
    {
        using var beds = new SKPathBuilder();
        var bed = Outlines.Rectangle(11.6f, 11.6f, 2.6f);
        foreach (var (x, z) in plan.Slots) beds.AddPoly(BoardSpace.Project(bed, new Vector3(x, 0, z) * BoardSpace.CellSize), true);
        using var overlapping = beds.Detach();
        // Beds of 11.6 on cells of 10 overlap by 1.6. Merging them lets the outline run around the
        // whole road and not around each bed.
        using var road = overlapping.Simplify();
        // The shadow is the same shape 9 lower; the road drawn next leaves only its lower rim
        // visible.
        using (canvas.Placed(0, 9)) canvas.FillPath(road, Palette.Ink.Opacity(.2f));
        canvas.FillPath(road, theme.Road);
        canvas.OutlinePath(road, theme.Road.Mix(new(0xFF7A4470), .42f), 3);
    }

    /// <summary>A paved round for the die to land on.</summary>
    public static void DrawPlaza(this SKCanvas canvas, Vector3 middle, float radius)
    {
        using (var step = CanvasShapes.Polygon(BoardSpace.Project(Outlines.Circle(radius), middle)))
        {
            canvas.OutlinePath(step, Palette.Ink, 5);
            canvas.FillPath(step, new(0xFFC9B4E8));
        }
        // Half a unit of height lifts the paving about 4.6 units in the drawing, so the step below
        // shows as a rim in front.
        var top = middle + new Vector3(0, .5f, 0);
        using (var paving = CanvasShapes.Polygon(BoardSpace.Project(Outlines.Circle(radius * .934f), top)))
        {
            var bounds = paving.Bounds;
            using var stone = Paints.Between(new(bounds.Left, bounds.Top), new(bounds.Right, bounds.Bottom), [new(0xFFFFF6E2), new(0xFFEBD6EF)]);
            canvas.DrawPath(paving, stone);
        }
        // From here lengths are in units of the stage and the canvas does the flattening, so plain
        // circles lie on the ground and a line of .45 is about 5 wide before it is flattened.
        using (canvas.OnGround(top))
        {
            var (inner, outer) = (radius * .42f, radius * .816f);
            using var joint = Paints.Line(new(0xFFD9BFE3), .45f);
            canvas.DrawCircle(0, 0, outer, joint);
            canvas.DrawCircle(0, 0, inner, joint);
            for (var i = 0; i < 8; i++)
            {
                var angle = i * MathF.PI / 4;
                canvas.DrawLine(CanvasShapes.OnCircle(default, inner, angle), CanvasShapes.OnCircle(default, outer, angle), joint);
            }
        }
    }

    public static void DrawPond(this SKCanvas canvas, Vector3 middle, float radius, SKColor water)
    {
        using var shore = CanvasShapes.Polygon(BoardSpace.Project(Outlines.Circle(radius), middle));
        // The wide sandy line comes first, the thin dark one on top of it, and the water then
        // covers whatever of both falls inside the shore.
        canvas.OutlinePath(shore, new(0xFFFFF3D6), 9);
        canvas.OutlinePath(shore, Palette.Ink.Opacity(.55f), 2.5f);
        using (var surface = Paints.Vertical(shore.Bounds, water, water.Mix(new(0xFFB8FFF4), .6f))) canvas.DrawPath(shore, surface);
        // FlatAt keeps the axes of the screen, so the first arc, from 200 to 270 degrees, lies at
        // the pond's upper left however the board is turned.
        using (canvas.FlatAt(middle))
        {
            using var glint = Paints.Line(Palette.White.Opacity(.7f), .5f);
            canvas.DrawArc(Rects.At(-radius * .7f, -radius * .7f, radius * 1.4f, radius * 1.4f), 200, 70, false, glint);
            canvas.DrawArc(Rects.At(-radius * .1f, -radius * .1f, radius * .7f, radius * .7f), 20, 80, false, glint);
        }
    }

    /// <summary>Three flowers of one colour, or now and then a tuft of grass.</summary>
    public static void DrawFlowers(this SKCanvas canvas, Vector3 place, IslandTheme theme, int kind)
    {
        // With three colours, kinds 0, 4 and 8 are grass, and 1 to 3 take colours 0 to 2. A theme
        // without flowers gives grass for every kind, so the list is never indexed when empty.
        if (kind % (theme.Flowers.Count + 1) == 0)
        {
            BoardThings.Get("Grass").Draw(canvas, place);
            return;
        }
        var color = theme.Flowers[kind % (theme.Flowers.Count + 1) - 1];
        using var placed = canvas.Placed(BoardSpace.At(place).X, BoardSpace.At(place).Y, Unit * .1f);
        foreach (var (x, y) in new[] { (-8f, 0f), (4, -5), (12, 3) })
        {
            // Five petals stand on an oval that is wider than high, as if seen from the camera's
            // slant; the middle is drawn last to cover their inner ends.
            for (var i = 0; i < 5; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
                canvas.FillCircle(x + cos * 3.2f, y + sin * 2.3f, 2.4f, color);
            }
            canvas.FillCircle(x, y, 1.9f, new(0xFFF59A2C));
        }
    }
}
