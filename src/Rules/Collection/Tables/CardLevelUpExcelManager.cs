/*
 * Looks up the cost of level steps by rarity and level and adds them up over a range. Two indexes
 * are built from the rows: one for each pair of rarity and level, one for the lowest level of a
 * rarity. The cumulated methods differ only in the column they hand to SumOfSteps, and
 * LevelUpCardGOP takes its prices and experience from them.
 */
namespace Morvia.Game.Entity;

public sealed class CardLevelUpExcelManager : ExcelManager<CardLevelUpExcelManager, CardLevelUpExcelEntity, int>
{
    private readonly RowIndex<CardLevelUpExcelEntity, Dictionary<(CardRarityType, int), CardLevelUpExcelEntity>> rarityLvTable;
    private readonly RowIndex<CardLevelUpExcelEntity, Dictionary<CardRarityType, CardLevelUpExcelEntity>> rarityMinLvTable;

    public CardLevelUpExcelManager()
    {
        rarityLvTable = IndexRows(rows =>
        {
            var table = new Dictionary<(CardRarityType, int), CardLevelUpExcelEntity>();
            // Of several rows for the same rarity and level the last one wins.
            foreach (var row in rows) table[(row.rarityType, row.lv)] = row;
            return table;
        });
        rarityMinLvTable = IndexRows(rows => rows.GroupBy(row => row.rarityType).ToDictionary(rarity => rarity.Key, rarity => rarity.MinBy(row => row.lv)!));
    }

    /// <summary>
    /// Counts distinct pairs of rarity and level, so duplicate rows count once.
    /// </summary>
    public int DicNum => rarityLvTable.Value.Count;

    public override bool Init(bool forceInit = false) => (IsInitialized && !forceInit) || base.Init(forceInit);

    public CardLevelUpExcelEntity? getDataByRarityLv(CardRarityType rarity, int level) =>
        rarityLvTable.Value.GetValueOrDefault((rarity, level));

    public CardLevelUpExcelEntity? getMinLvDataByRarity(CardRarityType rarity) =>
        rarityMinLvTable.Value.GetValueOrDefault(rarity);

    /// <summary>The step that follows; level 0 stands for a card not yet owned, whose step leads to the lowest level.</summary>
    public CardLevelUpExcelEntity? GetNextLevelDataByRarityLv(CardRarityType rarity, int level) =>
        level == 0 ? getMinLvDataByRarity(rarity) : getDataByRarityLv(rarity, level + 1);

    /// <summary>
    /// The row of lowLevel is left out, because a card at that level has already paid for it.
    /// </summary>
    public int GetCumulatedPieceOffset(CardRarityType rarity, int lowLevel, int highLevel) =>
        SumOfSteps(rarity, lowLevel, highLevel, step => step.requireCardPiece);

    public int GetCumulatedMoneyOffset(CardRarityType rarity, int lowLevel, int highLevel) =>
        SumOfSteps(rarity, lowLevel, highLevel, step => step.requireMoney);

    public int GetCumulatedSoulOffset(CardRarityType rarity, int lowLevel, int highLevel) =>
        SumOfSteps(rarity, lowLevel, highLevel, step => step.requireSoul);

    public int GetCumulatedAcquireEXP(CardRarityType rarity, int lowLevel, int highLevel) =>
        SumOfSteps(rarity, lowLevel, highLevel, step => step.acquireExp);

    /// <summary>
    /// The lowest row's own pieces are not counted: with a lowest level of 4, reaching 6 adds the
    /// rows of 5 and 6. An unknown rarity gives 0.
    /// </summary>
    public int GetCumulatedPieceFromMinToDesireLevel(CardRarityType rarity, int desireLevel) =>
        getMinLvDataByRarity(rarity) is { } lowest ? GetCumulatedPieceOffset(rarity, lowest.lv, desireLevel) : 0;

    /// <summary>
    /// The highest level whose own row the account level allows, or 0 if there is none; lower rows
    /// are not tested.
    /// </summary>
    public int GetMaxLevelByAccountLvAndType(int accountLv, CardRarityType rarity) =>
        GetList()
            .Where(row => row.rarityType == rarity && row.acquireAccountLevel <= accountLv)
            .Select(row => row.lv)
            .DefaultIfEmpty(0)
            .Max();

    /// <summary>The steps above lowLevel up to highLevel; a level without a row adds nothing.</summary>
    private int SumOfSteps(CardRarityType rarity, int lowLevel, int highLevel, Func<CardLevelUpExcelEntity, int> value)
    {
        // From 3 to 6 the loop visits 4, 5 and 6; steps of 10, 20 and 40 give 70. If lowLevel is
        // not below highLevel, the sum stays 0.
        var sum = 0;
        for (var level = lowLevel + 1; level <= highLevel; level++)
            if (getDataByRarityLv(rarity, level) is { } step) sum += value(step);
        return sum;
    }
}
