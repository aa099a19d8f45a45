/*
 * Indexes the strength rows by rarity and level. CardLevelTransformationManager looks up a source
 * row here and searches the levels of the target rarity for the nearest strength.
 */
namespace Morvia.Game.Entity;

public sealed class CardLevelTransExcelManager : ExcelManager<CardLevelTransExcelManager, CardLevelTransExcelEntity, int>
{
    /// <summary>
    /// The inner dictionary keeps insertion order, which decides between levels that are equally
    /// near.
    /// </summary>
    private readonly RowIndex<CardLevelTransExcelEntity, Dictionary<CardRarityType, OrderedDictionary<int, CardLevelTransExcelEntity>>> rarityTable;

    public CardLevelTransExcelManager() =>
        rarityTable = IndexRows(rows =>
        {
            var table = new Dictionary<CardRarityType, OrderedDictionary<int, CardLevelTransExcelEntity>>();
            foreach (var row in rows)
            {
                if (!table.TryGetValue(row.rarityType, out var levels)) table[row.rarityType] = levels = [];
                // The first row of a rarity and level wins; later duplicates are ignored.
                levels.TryAdd(row.lv, row);
            }
            return table;
        });

    public override bool Init(bool forceInit = false) => (IsInitialized && !forceInit) || base.Init(forceInit);

    /// <summary>Rarity, then level, each in table order.</summary>
    public Dictionary<CardRarityType, OrderedDictionary<int, CardLevelTransExcelEntity>> GetAllDic() => rarityTable.Value;

    /// <summary>
    /// Null if either the rarity or the level is unknown.
    /// </summary>
    public CardLevelTransExcelEntity? GetDataByRarityAndLevel(CardRarityType rarityType, int lv) =>
        GetAllDic().GetValueOrDefault(rarityType)?.GetValueOrDefault(lv);
}
