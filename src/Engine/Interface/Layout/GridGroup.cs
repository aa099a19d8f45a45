using System.Numerics;

namespace Engine;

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
    private int columns;
    private int rows;
    private GridCorner startCorner;
    private Axis fillFirst;

    public Vector2 CellSize { get => cellSize; set => Set(ref cellSize, value); }

    public Vector2 Gap { get => gap; set => Set(ref gap, value); }

    /// <summary>A fixed number of columns; 0 when the rows are fixed or the width decides.</summary>
    public int Columns { get => columns; set => Set(ref columns, Math.Max(0, value)); }

    /// <summary>A fixed number of rows; counts only while <see cref="Columns"/> is 0.</summary>
    public int Rows { get => rows; set => Set(ref rows, Math.Max(0, value)); }

    /// <summary>Where the first child stands.</summary>
    public GridCorner StartCorner { get => startCorner; set => Set(ref startCorner, value); }

    /// <summary>Whether a row is filled before the next begins, or a column.</summary>
    public Axis FillFirst { get => fillFirst; set => Set(ref fillFirst, value); }

    private bool RowsAreFixed => columns == 0 && rows > 0;

    private protected override SizeWish MeasureMembers(Axis axis)
    {
        var around = Padding.Along(axis);
        if (axis == Axis.Vertical) return Exactly(RowsFor(ColumnsThatFit()));
        if (columns > 0 || RowsAreFixed) return Exactly(ColumnsThatFit());
        // The height isn't known yet, so a square is the best guess.
        var side = (int)MathF.Ceiling(MathF.Sqrt(Members.Count));
        return new SizeWish(around + Extent(axis, Math.Min(1, side)), around + Extent(axis, side));

        SizeWish Exactly(int cells) => new(around + Extent(axis, cells), around + Extent(axis, cells));
    }

    internal override void Arrange(Axis axis)
    {
        var across = ColumnsThatFit();
        var perLine = fillFirst == Axis.Horizontal ? across : RowsFor(across);
        // Empty cells would shift a few children out of their alignment.
        var used = axis == fillFirst ? Math.Min(perLine, Members.Count) : LinesOf(perLine);
        var first = StartOf(axis, Extent(axis, used));
        var step = cellSize[(int)axis] + gap[(int)axis];
        var isBackwards = axis == Axis.Horizontal
            ? startCorner is GridCorner.UpperRight or GridCorner.LowerRight
            : startCorner is GridCorner.LowerLeft or GridCorner.LowerRight;
        for (var i = 0; i < Members.Count; i++)
        {
            var cell = axis == fillFirst ? i % perLine : i / perLine;
            if (isBackwards) cell = used - 1 - cell;
            Place(Members[i], axis, first + (cell * step), cellSize[(int)axis], resize: true);
        }
    }

    private float Extent(Axis axis, int cells) => cells == 0 ? 0 : (cells * (cellSize[(int)axis] + gap[(int)axis])) - gap[(int)axis];

    /// <summary>How many lines of this length hold all children.</summary>
    private int LinesOf(int perLine) => (Members.Count + perLine - 1) / perLine;

    private int RowsFor(int columns) => RowsAreFixed ? rows : LinesOf(columns);

    private int ColumnsThatFit()
    {
        if (columns > 0) return columns;
        if (RowsAreFixed) return Math.Max(1, LinesOf(rows));
        var step = cellSize.X + gap.X;
        // A thousandth of tolerance, so that a width computed from the columns holds just as many.
        return step <= 0 ? Math.Max(1, Members.Count) : Math.Max(1, (int)((Rect.Size.X - Padding.Along(Axis.Horizontal) + gap.X + 0.001f) / step));
    }
}
