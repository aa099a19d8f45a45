/*
 * Decides whether a player's shops are due for a refresh and gives the reason as a result code.
 * CheckToRefreshShop goes through the rows of the shop table, and CheckToRefreshSingleShop picks
 * the check for a row's shop type. Event and daily shops first look for a full refresh, which
 * gives Success; otherwise they fall back to the regular check for changed levels and new slots.
 */
namespace ZarnGame;

/// <summary>Tells whether and why shops need a refresh, from the time of the last one instead of the shops' windows.</summary>
public class ClientShopGenerateManager
{
    /// <summary>
    /// A shop type without an entry here is reported as not needing a refresh.
    /// </summary>
    private readonly Dictionary<EShopType, Func<PlayerData, ShopMainExcelEntity?, GameOPResultCode>> checkTable;

    public ClientShopGenerateManager() => checkTable = new()
    {
        [EShopType.Event] = CheckNeedToRefreshEvent,
        [EShopType.DailyRefresh] = CheckNeedToRefreshDaily,
        [EShopType.RegularCash] = CheckNeedToRefreshRegular,
        [EShopType.RegularChest] = CheckNeedToRefreshRegular,
        [EShopType.RegularDiamond] = CheckNeedToRefreshRegular,
    };

    /// <summary>
    /// Any difference from the levels of the last refresh counts, even a drop. Without a player
    /// entity the answer is false.
    /// </summary>
    public static bool CheckArenaLvOrPlayerLvHasChanged(PlayerData playerData) =>
        playerData.playerDBEntity is { } player && (player.ArenaLV != player.LastRefreshArenaLv || player.AccountLevel != player.LastRefreshedPlayerLv);

    /// <summary>Whether that time of day has come since the last refresh.</summary>
    public static bool HasPassedSince(DateTime last, TimeSpan timeOfDay)
    {
        var now = TimeControl.GetNowTime();
        var today = now.Date + timeOfDay;
        // Compares the latest occurrence of the time of day with the last refresh. For 05:00 and a
        // refresh at 04:00 today, 10:00 gives true. At 03:00 the latest occurrence is yesterday's,
        // so a refresh at 06:00 yesterday still holds.
        return (now > today ? today : today.AddDays(-1)) > last;
    }

    /// <summary>
    /// Looks for new indexes only: slots that today's rows no longer have don't count, and a shop
    /// that the player lacks gives false.
    /// </summary>
    public static bool CheckAddingNewSlot(PlayerData playerData, ShopMainExcelEntity? excel) =>
        playerData.GetShopByShopId(excel?.shopId) is { } shop
        && ShopSlotContentExcelManager.Instance.GetTodaysSlots(shop.shopId, playerData).Exists(row => !shop.slotTable.ContainsKey(row.slotIndex));

    public static GameOPResultCode CheckNeedToRefreshRegular(PlayerData playerData, ShopMainExcelEntity? excel)
    {
        // Levels come first, so their code is returned even if slots are missing too.
        if (excel != null && CheckArenaLvOrPlayerLvHasChanged(playerData)) return GameOPResultCode.ArenaLvOrPlayerLvHasChanged;
        return CheckAddingNewSlot(playerData, excel) ? GameOPResultCode.AddingNewSlots : GameOPResultCode.ShopNotNeedToRefresh;
    }

    public GameOPResultCode CheckToRefreshShop(PlayerData player) =>
        ShopMainExcelManager.Instance.GetList().Exists(row => CheckToRefreshSingleShop(player, row).IsGeneralSuccsess())
            ? GameOPResultCode.Success
            : GameOPResultCode.ShopNotNeedToRefresh;

    public GameOPResultCode CheckToRefreshSingleShop(PlayerData player, ShopMainExcelEntity excel) =>
        checkTable.GetValueOrDefault(excel.shopType)?.Invoke(player, excel) ?? GameOPResultCode.ShopNotNeedToRefresh;

    public GameOPResultCode CheckNeedToRefreshDaily(PlayerData playerData, ShopMainExcelEntity? excel) =>
        excel != null && ShouldDailyRefreshAll(playerData, excel) ? GameOPResultCode.Success : CheckNeedToRefreshRegular(playerData, excel);

    public GameOPResultCode CheckNeedToRefreshEvent(PlayerData playerData, ShopMainExcelEntity? excel) =>
        excel != null && ShouldEventRefreshAll(playerData, excel) ? GameOPResultCode.Success : CheckNeedToRefreshRegular(playerData, excel);

    public virtual bool ShouldDailyRefreshAll(PlayerData playerData, ShopMainExcelEntity excel) =>
        excel.shopType == EShopType.DailyRefresh && HasPassedSince(playerData.playerDBEntity!.LastShopItemRefreshTime, excel.updateTimeSpan);

    /// <summary>
    /// A missing refresh table counts like one without the shop. Once the shop's id is in the
    /// table, whatever its value, the event asks for no further full refresh.
    /// </summary>
    public virtual bool ShouldEventRefreshAll(PlayerData player, ShopMainExcelEntity excel) =>
        player.shopRefreshTable?.ContainsKey(excel.shopId) != true && excel.isEventOpen(TimeControl.GetNowTime());
}
