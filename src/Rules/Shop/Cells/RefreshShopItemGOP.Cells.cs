/*
 * Generates cells from today's slot rows and tests whether daily and event shops are out of date.
 * AddNewItems does the generating: it skips the indexes already taken and draws items through
 * Regular_ShopGenerator. The tests compare the last refresh time with times of day or event dates,
 * and the player's slot indexes with today's rows.
 */
namespace ZarnGame;

// The refresh tests and the item generation of the older shop form, which has cells instead of slots.
public partial class RefreshShopItemGOP
{
    /// <summary>
    /// A missing list becomes an empty one, so the tests below give false instead of failing.
    /// </summary>
    private static List<ShopMainExcelEntity> DailyShops => ShopMainExcelManager.Instance.GetDailyRefreshShopMainExcelList() ?? [];

    public static bool playerArenaHasChanged(PlayerData playerData) => playerData.playerDBEntity!.LastRefreshArenaLv != playerData.playerDBEntity.ArenaLV;

    /// <summary>The cells of all regular shops; <c>null</c> if there are none.</summary>
    public static List<ShopItemDBEntity>? GenerateRegularItems(PlayerData playerData) =>
        ShopMainExcelManager.Instance.GetRegularShopMainExcelList()?
            .SelectMany(shop => GenerateItems(ShopSlotContentExcelManager.Instance.GetTodaysSlots(shop.shopId, playerData), playerData.playerDBEntity!))
            .ToList() is { Count: > 0 } cells ? cells : null;

    /// <summary>
    /// Generates from scratch: with no existing cells, no index is taken and no card has to be
    /// avoided. No cells gives an empty list here, not null.
    /// </summary>
    public static List<ShopItemDBEntity> GenerateItems(List<ShopSlotContentExcelEntity> rows, PlayerDBEntity player) => AddNewItems(rows, [], player) ?? [];

    /// <summary>Cells for the rows whose index isn't taken; <c>null</c> if there are none.</summary>
    public static List<ShopItemDBEntity>? AddNewItems(List<ShopSlotContentExcelEntity> rows, List<ShopItemDBEntity> existing, PlayerDBEntity player)
    {
        // Every draw below gets this same set and adds its cards to it, so later rows avoid the
        // cards of earlier ones as well as the existing ones.
        var names = existing.Select(static cell => cell.itemName).ToHashSet();
        // A row gives one cell for each item drawn, all with the row's index. A card item for
        // which no card was found still gets a cell, but a closed one.
        List<ShopItemDBEntity> cells =
        [
            .. from row in rows
               where !existing.Exists(cell => cell.slotIndex == row.slotIndex)
               from item in Regular_ShopGenerator.DrawNamedItems(row, player, names)
               select new ShopItemDBEntity(item, row.shopId, player.PlayerKey) { isCellOpen = item.itemName != Regular_ShopGenerator.itemNotFound },
        ];
        return cells.Count > 0 ? cells : null;
    }

    public virtual bool CheckNeedToOpenNewSlot(PlayerData playerData) => DailyShops.Exists(row => !IsShopSlotsConsistent(row, playerData));

    /// <summary>Whether the player's shop has exactly the slot indexes of today's rows.</summary>
    public virtual bool IsShopSlotsConsistent(ShopMainExcelEntity excel, PlayerData playerData) =>
        ShopSlotContentExcelManager.Instance.GetTodaysSlots(excel.shopId, playerData).Select(static row => row.slotIndex).ToHashSet()
            .SetEquals(playerData.GetShopByShopId(excel.shopId)?.slotTable.Keys.ToList() ?? []);

    /// <summary>
    /// Each daily shop is tested with its own time of day against the player's one shared refresh
    /// time, so a single overdue shop is enough.
    /// </summary>
    public bool CheckShopDailyListsShouldRefresh(PlayerData playerData) =>
        DailyShops.Exists(row => ShouldRefresh(playerData.playerDBEntity!.LastShopItemRefreshTime, [row.updateTimeSpan]));

    public virtual bool CheckShopEventListShouldRefresh(PlayerData playerData)
    {
        var (shops, now, last) = (ShopMainExcelManager.Instance, TimeControl.GetNowTime(), playerData.playerDBEntity!.LastShopItemRefreshTime);
        // The first test covers events running now, the second those that were running at the last
        // refresh and have ended since. With a refresh on day 4 and an event that ended on day 5,
        // day 6 gives true, so its cells don't stay behind.
        return shops.GetEventRefreshShopMainExcelList(now)?.Exists(row => CheckShouldRefreshEventItem(row, last, playerData)) == true
            || shops.GetEventRefreshShopMainExcelList(last)?.Exists(row => row.endDate < now) == true;
    }

    /// <summary>
    /// True if the event began after the last refresh. After a refresh during the event, only a
    /// difference in slot indexes counts; after a refresh past its end, nothing does.
    /// </summary>
    public virtual bool CheckShouldRefreshEventItem(ShopMainExcelEntity excel, DateTime last, PlayerData playerData) =>
        last < excel.startDate || (last < excel.endDate && !IsShopSlotsConsistent(excel, playerData));

    /// <summary>
    /// One passed time is enough; a missing or empty list gives false.
    /// </summary>
    public virtual bool ShouldRefresh(DateTime last, List<TimeSpan>? timesOfDay) =>
        timesOfDay?.Exists(time => ClientShopGenerateManager.HasPassedSince(last, time)) == true;

    /// <summary>
    /// Only a slot row that exists and refuses the player makes the item illegal; an item whose row
    /// can't be found passes.
    /// </summary>
    public virtual bool CheckSingleItemIsLegal(ShopItemDBEntity item, PlayerData playerData) =>
        ShopSlotContentExcelManager.Instance.GetCertainSlotExcel(item.shopId, item.groupId)?.IsShopAvailableForPlayer(playerData) != false;
}
