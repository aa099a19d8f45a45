/*
 * Groups the item rows by gacha, and answers lookups within one gacha from that index.
 */
namespace Morvia.Game.Entity;

public sealed class GachaItemExcelManager : ExcelManager<GachaItemExcelManager, GachaItemExcelEntity, string>
{
    private readonly RowIndex<GachaItemExcelEntity, Dictionary<string, List<GachaItemExcelEntity>>> GachaItems;

    /// <summary>
    /// Rows without a positive weight never enter the index, so the lookups below do not find them
    /// either.
    /// </summary>
    public GachaItemExcelManager() => GachaItems = IndexRows(static rows =>
        rows.Where(static row => row.probability > 0).GroupBy(static row => row.GachaID)
            .ToDictionary(static gacha => gacha.Key, static gacha => gacha.ToList()));

    /// <summary>The rows with a positive weight, in table order; <c>null</c> if the gacha has none.</summary>
    public IReadOnlyList<GachaItemExcelEntity>? GetAllGachaItemByGachaID(string gachaId) => GachaItems.Value.GetValueOrDefault(gachaId);

    public GachaItemExcelEntity? GetDataByGachaMainIdAndGachaItemId(string gachaId, string itemId) =>
        GetAllGachaItemByGachaID(gachaId)?.FirstOrDefault(row => row.GachaItemID == itemId);

    /// <summary>
    /// Formats the wanted values with each row's own format and compares the ids. A field that the
    /// format leaves out, such as the quantity, therefore does not take part in the match.
    /// </summary>
    public GachaItemExcelEntity? GetDataByItemIDInfos(string gachaId, FinalRewardType rewardType, string itemName, int quantity) =>
        GetAllGachaItemByGachaID(gachaId)
            ?.FirstOrDefault(row => row.GachaItemID == string.Format(row.GachaItemIDFormat, gachaId, rewardType, itemName, quantity));
}
