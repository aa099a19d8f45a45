/*
 * Looks up a card's win rate against a hero, first by card, then by arena level, then by the
 * hero's column.
 */
namespace Morvia.Game.Entity;

public sealed class SO_CardToHeroWinRateExcelManager : ExcelManager<SO_CardToHeroWinRateExcelManager, SO_CardToHeroWinRateExcelEntity, int>
{
    private readonly RowGroups<int, SO_CardToHeroWinRateExcelEntity> rowsOf;

    public SO_CardToHeroWinRateExcelManager() => rowsOf = GroupBy(row => row.cardId);

    /// <summary>
    /// 0 also stands for a missing card, level or column.
    /// </summary>
    public float GetWinRate(int card, int hero, int level) =>
        rowsOf.Find(card)?.Find(row => row.IsArenaInRange(level))?.GetWinRate(hero) ?? 0;
}
