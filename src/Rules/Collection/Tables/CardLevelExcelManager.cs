/*
 * Groups rows by card and then by level, to find a card's row for one level or for its lowest or
 * highest.
 */
namespace Morvia.Game.Entity;

public sealed class CardLevelExcelManager : ExcelManager<CardLevelExcelManager, CardLevelExcelEntity, string>
{
    private readonly RowLevels<int, CardLevelExcelEntity> levelTable;

    public CardLevelExcelManager() => levelTable = LevelsOf(row => row.cardID, row => row.cardLevel);

    /// <summary>
    /// Does nothing when already initialized, unless forced.
    /// </summary>
    public override bool Init(bool forceInit = false) => (IsInitialized && !forceInit) || base.Init(forceInit);

    public CardLevelExcelEntity? GetDataBy_CardID_Level(int cardId, int level) => levelTable.Find(cardId, level);

    public CardLevelExcelEntity? GetDataBy_CardID_WithLeastLevel(int cardId) => levelTable.Lowest(cardId);

    public CardLevelExcelEntity? GetDataBy_CardID_WithMaxLevel(int cardId) => levelTable.Highest(cardId);

    /// <summary>
    /// A level without a row gets the lowest row, even if it lies above the highest level.
    /// </summary>
    public CardLevelExcelEntity? GetDataBy_CardID_WithLvOrLeastLv(int cardId, int level) =>
        levelTable.Find(cardId, level) ?? levelTable.Lowest(cardId);
}
