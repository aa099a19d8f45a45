/*
 * Builds the shape of the homeland's cells once and draws it from a cache, either as a filled
 * polygon or as grid lines. Both shapes come from Runs, which reduces a column or row to its two
 * ends, and Corner, which turns cell coordinates into drawing units. Set isBoardOnly before the
 * first use, since cached shapes don't follow later changes.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>Draws many cells of the homeland at once, in its colour: as one area, or as the lines between them.</summary>
public sealed class HomelandCells : Renderer
{
    private const float LineWidth = .13f;

    public bool isOutline;

    /// <summary>Only the cells under the board.</summary>
    public bool isBoardOnly;

    [NotCopied] private SKPath? area;
    [NotCopied] private SKPoint[]? lines;

    /// <summary>
    /// Lines are centred on the edges and reach half their width beyond them, so the bare bounds
    /// would cut the outermost ones. The polygon is therefore built in outline mode too.
    /// </summary>
    protected override SKRect DrawnArea => Area.Bounds.Grow(LineWidth);

    protected override BrushUse BrushUse => BrushUse.Paint;

    private List<(int X, int Y)> Cells => [.. HomelandGrid.Cells.Where(cell => !isBoardOnly || HomelandGrid.IsInBattleSlot(cell.X, cell.Y))];

    private SKPath Area => area ??= MakeArea();

    protected override void OnEnabled() => HomelandGround.Lay(this, isOutline ? HomelandGround.LinesOrder : HomelandGround.CellsOrder);

    protected override void OnDestroyed() => area?.Dispose();

    protected override void Draw(Brush brush)
    {
        brush.Paint.Color = brush.Fade(SKColors.White);
        brush.Paint.IsAntialias = isOutline;
        brush.Paint.StrokeWidth = LineWidth;
        if (isOutline) brush.Canvas.DrawPoints(SKPointMode.Lines, lines ??= MakeLines(), brush.Paint);
        else brush.Canvas.DrawPath(Area, brush.Paint);
    }

    /// <summary>The corner of a cell with the least x and y.</summary>
    private static SKPoint Corner(int x, int y)
    {
        // Whole coordinates are a cell's centre, so cell (2, 3) has its corner at (1.5, 2.5).
        var point = HomelandGround.PointOf(x - .5f, y - .5f);
        return new(point.X / BoardSpace.UnitLength, point.Y / BoardSpace.UnitLength);
    }

    /// <summary>Each column and each row of cells is unbroken, so its two ends describe it.</summary>
    private static IEnumerable<(int Index, int From, int To)> Runs(IEnumerable<(int Index, int Along)> cells) =>
        cells.GroupBy(static cell => cell.Index, static cell => cell.Along).Select(static run => (run.Key, run.Min(), run.Max() + 1));

    private SKPath MakeArea()
    {
        var columns = Runs(Cells).ToList();
        // Goes along the lower ends of the columns and back along the upper ends, so the outline
        // closes without crossing itself. GroupBy keeps the order of first appearance, so the
        // cells must bring up neighbouring columns one after another.
        return CanvasShapes.Polygon(
        [
            .. columns.SelectMany(static run => (SKPoint[])[Corner(run.Index, run.From), Corner(run.Index + 1, run.From)]),
            .. columns.SelectMany(static run => (SKPoint[])[Corner(run.Index, run.To), Corner(run.Index + 1, run.To)]).Reverse(),
        ]);
    }

    private SKPoint[] MakeLines()
    {
        var cells = Cells;
        var alongY = Runs(cells.SelectMany(static cell => ((int, int)[])[(cell.X, cell.Y), (cell.X + 1, cell.Y)]));
        var alongX = Runs(cells.SelectMany(static cell => ((int, int)[])[(cell.Y, cell.X), (cell.Y + 1, cell.X)]));
        return
        [
            .. alongY.SelectMany(static run => (SKPoint[])[Corner(run.Index, run.From), Corner(run.Index, run.To)]),
            .. alongX.SelectMany(static run => (SKPoint[])[Corner(run.From, run.Index), Corner(run.To, run.Index)]),
        ];
    }
}
