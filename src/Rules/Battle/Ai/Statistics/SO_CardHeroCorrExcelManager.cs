/*
 * Finds the correlation row of a hero at an arena level, searching only that hero's group.
 */
namespace Morvia.Game.Entity;

public sealed class SO_CardHeroCorrExcelManager : ExcelManager<SO_CardHeroCorrExcelManager, SO_CardHeroCorrExcelEntity, int>
{
    private readonly RowGroups<int, SO_CardHeroCorrExcelEntity> rowsOf;

    public SO_CardHeroCorrExcelManager() => rowsOf = GroupBy(row => row.charId);

    /// <summary>
    /// Null if the hero has no rows or none of them covers the level.
    /// </summary>
    public SO_CardHeroCorrExcelEntity? GetExcel(int hero, int level) =>
        rowsOf.Find(hero)?.Find(row => row.IsArenaInRange(level));
}
