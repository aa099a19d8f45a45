/*
 * Picks shops from the table by kind, and event shops also by a time that the caller passes. The
 * queries share RowsOrNull, which scans the whole list on each call.
 */
namespace Morvia.Game.Entity;

public sealed class ShopMainExcelManager : ExcelManager<ShopMainExcelManager, ShopMainExcelEntity, string>
{
    public List<ShopMainExcelEntity>? GetDailyRefreshShopMainExcelList() => RowsOrNull(static row => row.shopType == EShopType.DailyRefresh);

    public List<ShopMainExcelEntity>? GetEventRefreshShopMainExcelList(DateTime time) => RowsOrNull(row => row.isEventOpen(time));

    public List<ShopMainExcelEntity>? GetRegularShopMainExcelList() =>
        RowsOrNull(static row => row.shopType is EShopType.RegularChest or EShopType.RegularDiamond or EShopType.RegularCash);

    /// <summary>
    /// An empty result becomes null, so callers must test for null and not for a count of 0.
    /// </summary>
    private List<ShopMainExcelEntity>? RowsOrNull(Predicate<ShopMainExcelEntity> fits) => GetList().FindAll(fits) is { Count: > 0 } rows ? rows : null;
}
