/*
 * Looks up how the first hero fares against the second: the first selects the row, the second the
 * column.
 */
namespace Morvia.Game.Entity;

public sealed class SO_HeroMatchWinRateExcelManager : ExcelManager<SO_HeroMatchWinRateExcelManager, SO_HeroMatchWinRateExcelEntity, int>
{
    private readonly RowGroups<int, SO_HeroMatchWinRateExcelEntity> rowsOf;

    public SO_HeroMatchWinRateExcelManager() => rowsOf = GroupBy(row => row.charId);

    /// <summary>
    /// The order of the heroes matters; 0 also means no data.
    /// </summary>
    public float GetWinRate(int firstCharId, int secondCharId, int arenaLv) =>
        rowsOf.Find(firstCharId)?.Find(row => row.IsArenaInRange(arenaLv))?.GetWinRate(secondCharId) ?? 0;
}
