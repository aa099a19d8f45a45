/*
 * Selects the rows that can fill a shop's slots. The rows are grouped by shop once; then
 * GetShopSlotExcelByShopId filters by amount and weekday, and GetShopSlotExcelByConstrain by the
 * player's conditions. GetLockedLevels skips that last step to see slots that are still closed: at
 * account level 5, a missing slot with rows for levels 1 to 4 and 8 to 10 yields 8, as the first
 * range is already past.
 */
namespace Morvia.Game.Entity;

public sealed class ShopSlotContentExcelManager : ExcelManager<ShopSlotContentExcelManager, ShopSlotContentExcelEntity, string>
{
    /// <summary>
    /// Built on first use and then kept, so it doesn't follow later changes to the table.
    /// </summary>
    private RowGroups<string, ShopSlotContentExcelEntity> slotContentTable => field ??= GroupBy(static row => row.shopId);

    /// <summary>The rows that may fill the player's shop on that weekday; <c>null</c> if there are none.</summary>
    public List<ShopSlotContentExcelEntity>? GetShopSlotExcelByConstrain(string shopId, PlayerData playerData, DayOfWeek weekday) =>
        GetShopSlotExcelByShopId(shopId, weekday)?.FindAll(row => row.IsShopAvailableForPlayer(playerData)) is { Count: > 0 } rows ? rows : null;

    /// <summary>
    /// Several rows may share a slotIndex here, as candidates for the same slot. Null means that
    /// nothing is on offer that day.
    /// </summary>
    public List<ShopSlotContentExcelEntity>? GetShopSlotExcelByShopId(string shopId, DayOfWeek weekday) =>
        slotContentTable.Find(shopId)?.FindAll(row => row.itemAmount > 0 && row.dayOfWeek.Contains((int)weekday)) is { Count: > 0 } rows ? rows : null;

    /// <summary>
    /// Gives an empty list where GetShopSlotExcelByConstrain gives null.
    /// </summary>
    public List<ShopSlotContentExcelEntity> GetTodaysSlots(string shopId, PlayerData playerData) =>
        GetShopSlotExcelByConstrain(shopId, playerData, TimeControl.GetNowTime().DayOfWeek) ?? [];

    /// <summary>The levels, ascending, at which today's slots open that the shop doesn't have yet.</summary>
    public List<int> GetLockedLevels(ShopMainDBEntity shop, int accountLevel) =>
    [
        .. (GetShopSlotExcelByShopId(shop.shopId, TimeControl.GetNowTime().DayOfWeek) ?? [])
            .Where(row => !shop.slotTable.ContainsKey(row.slotIndex))
            .Select(static row => (row.slotIndex, Rule: row.GetSlotConstarin().Find(static rule => rule.constrainType == EShopSlotConstrainType.ByPlayerLevel)))
            .Where(slot => slot.Rule?.Upper >= accountLevel)
            .DistinctBy(static slot => slot.slotIndex)
            .Select(static slot => slot.Rule!.Lower)
            .Order(),
    ];

    /// <summary>
    /// Checks neither weekday, amount nor conditions, so it also finds a row that is not on offer
    /// today.
    /// </summary>
    public ShopSlotContentExcelEntity? GetCertainSlotExcel(string shopId, string groupId) => slotContentTable.Find(shopId)?.Find(row => row.groupId == groupId);

    /// <summary>
    /// fullId has the form of the row's ID, shopId and groupId joined by "_", and is searched among
    /// the rows of the given shop only.
    /// </summary>
    public ShopSlotContentExcelEntity? GetCertainSlotExcelByFullID(string shopId, string fullId) =>
        slotContentTable.Find(shopId)?.Find(row => row.ID == fullId);

    /// <summary>The available slots that a token times, one row for each slot.</summary>
    public List<ShopSlotContentExcelEntity> GetCountDownSlotsExcel(PlayerData playerData) =>
    [
        .. slotContentTable.All.Values.SelectMany(static rows => rows)
            .Where(row => row.timeTableId is not ("" or "N/A") && row.IsShopAvailableForPlayer(playerData))
            .DistinctBy(static row => (row.shopId, row.slotIndex)),
    ];
}
