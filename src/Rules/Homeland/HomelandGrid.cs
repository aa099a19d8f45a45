namespace ZarnGame;

/// <summary>The cells of a homeland. A cell is half a slot wide; together they form a rectangle on the screen, around the board.</summary>
public static class HomelandGrid
{
    /// <summary>The row of <see cref="ArenaSettingExcelEntity"/> whose board stays within <see cref="IsInBattleSlot(int, int)"/>.</summary>
    public const int BoardId = 301;

    /// <summary>All cells in ascending x, then y.</summary>
    public static IEnumerable<(int X, int Y)> Cells
    {
        get
        {
            var window = GameDefinitions.Instance;
            for (var x = window.MIN_HOMELAND_POS_X; x <= window.MAX_HOMELAND_POS_X; x++)
            {
                for (var y = window.MIN_HOMELAND_POS_Y; y <= window.MAX_HOMELAND_POS_Y; y++)
                {
                    if (IsInTotalRange(x, y)) yield return (x, y);
                }
            }
        }
    }

    public static bool IsInTotalRange(int x, int y) => (long)x + y is >= -16 and <= 44 && (long)x - y is >= -25 and <= 23;

    /// <summary>Whether the cell lies under the board.</summary>
    public static bool IsInBattleSlot(int x, int y) =>
        (x, y) is ( >= -1 and <= 7, >= -1 and <= 3) or ( >= -1 and <= 11, >= 3 and <= 7)
            or ( >= 3 and <= 15, >= 7 and <= 11) or ( >= 7 and <= 15, >= 11 and <= 15);

    public static IEnumerable<(int X, int Y)> Footprint(int cornerX, int cornerY, int width, int height) =>
        from x in Enumerable.Range(cornerX, width) from y in Enumerable.Range(cornerY, height) select (x, y);
}
