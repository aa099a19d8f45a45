/*
 * Finds the rows of a wonder by its ID and level through an index that the constructor sets up, so
 * callers need not compose the string ID.
 */
namespace Morvia.Game.Entity;

public sealed class WonderLevelExcelManager : ExcelManager<WonderLevelExcelManager, WonderLevelExcelEntity, string>
{
    private readonly RowLevels<string, WonderLevelExcelEntity> levelTable;

    public WonderLevelExcelManager() => levelTable = LevelsOf(row => row.wonderID, row => row.wonderLevel);

    /// <summary>
    /// A loaded table is kept and true returned, unless forceInit asks for loading again.
    /// </summary>
    public override bool Init(bool forceInit = false) => (IsInitialized && !forceInit) || base.Init(forceInit);

    public WonderLevelExcelEntity? GetDataBy_WonderID_Level(string wonderId, int level) => levelTable.Find(wonderId, level);

    public WonderLevelExcelEntity? GetDataBy_wonderID_WithLeastLevel(string wonderId) => levelTable.Lowest(wonderId);

    public SortedList<int, WonderLevelExcelEntity>? GetLevelTableWithWonderId(string wonderId) => levelTable.Find(wonderId);
}
