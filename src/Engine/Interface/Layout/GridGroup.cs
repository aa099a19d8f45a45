using System.Numerics;

namespace Engine;

public enum GridCount
{
    /// <summary>As many columns as the width has room for.</summary>
    Flexible,
    Columns,
    Rows,
}

public enum GridCorner
{
    UpperLeft,
    UpperRight,
    LowerLeft,
    LowerRight,
}

/// <summary>Children in cells of one size.</summary>
public class GridGroup : LayoutGroup
{
    private Vector2 cellSize = new(100, 100);
    private Vector2 gap;
    private GridCount fixedCount;
    private int count = 2;
    private GridCorner start;
    private Axis fillFirst;

    public Vector2 CellSize { get => cellSize; set => Set(ref cellSize, value); }

    public Vector2 Gap { get => gap; set => Set(ref gap, value); }

    /// <summary>Whether columns or rows have the fixed <see cref="Count"/>.</summary>
    public GridCount Fixed { get => fixedCount; set => Set(ref fixedCount, value); }

    public int Count { get => count; set => Set(ref count, Math.Max(1, value)); }

    /// <summary>Where the first child stands.</summary>
    public GridCorner Start { get => start; set => Set(ref start, value); }

    /// <summary>Whether a row is filled before the next begins, or a column.</summary>
    public Axis FillFirst { get => fillFirst; set => Set(ref fillFirst, value); }

    private protected override SizeWish MeasureMembers(Axis axis)
    {
        var around = Padding.Along(axis);
        if (axis == Axis.Vertical) return Same(around + Extent(axis, RowsFor(ColumnsThatFit())));
        return fixedCount switch
        {
            GridCount.Columns => Same(around + Extent(axis, count)),
            GridCount.Rows => Same(around + Extent(axis, CellsFor(count))),
            // Nobody knows the height yet, so a square is the best guess.
            _ => new SizeWish(around + Extent(axis, Math.Min(1, Members.Count)), around + Extent(axis, (int)MathF.Ceiling(MathF.Sqrt(Members.Count)))),
        };

        static SizeWish Same(float size) => new(size, size);
    }

    internal override void Arrange(Axis axis)
    {
        var columns = ColumnsThatFit();
        var rows = RowsFor(columns);
        var perLine = fillFirst == Axis.Horizontal ? columns : rows;
        // Empty cells would shift a few children out of their alignment.
        var used = axis == fillFirst ? Math.Min(perLine, Members.Count) : CellsFor(perLine);
        var first = StartOf(axis, Extent(axis, used));
        var step = cellSize[(int)axis] + gap[(int)axis];
        var backwards = axis == Axis.Horizontal ? start is GridCorner.UpperRight or GridCorner.LowerRight : start is GridCorner.LowerLeft or GridCorner.LowerRight;
        for (var i = 0; i < Members.Count; i++)
        {
            var cell = axis == fillFirst ? i % perLine : i / perLine;
            if (backwards) cell = used - 1 - cell;
            Place(Members[i], axis, first + (cell * step), cellSize[(int)axis], resize: true);
        }
    }

    private float Extent(Axis axis, int cells) => cells == 0 ? 0 : (cells * (cellSize[(int)axis] + gap[(int)axis])) - gap[(int)axis];

    /// <summary>How many lines of this length hold all children.</summary>
    private int CellsFor(int perLine) => (Members.Count + perLine - 1) / perLine;

    private int RowsFor(int columns) => fixedCount == GridCount.Rows ? count : CellsFor(columns);

    private int ColumnsThatFit()
    {
        if (fixedCount == GridCount.Columns) return count;
        if (fixedCount == GridCount.Rows) return Math.Max(1, CellsFor(count));
        var step = cellSize.X + gap.X;
        // A thousandth of tolerance, so that a width computed from the columns holds just as many.
        return step <= 0 ? Math.Max(1, Members.Count) : Math.Max(1, (int)((Rect.Size.X - Padding.Along(Axis.Horizontal) + gap.X + 0.001f) / step));
    }
}
