namespace Morvia.Game.Entity;

public sealed class ShopItemExtendExcelManager : ExcelManager<ShopItemExtendExcelManager, ShopItemExtendExcelEntity, string>
{
    /// <summary>The row whose range holds the quantity. The highest range also serves everything above it.</summary>
    public ShopItemExtendExcelEntity? GetDataByTypeAndQuantity(EShopItemType type, int quantity, string itemName)
    {
        var rows = GetList().FindAll(row => row.itemType == type && (type != EShopItemType.PlayerItem || row.strParam == itemName));
        return rows.Find(row => row.MinQuantity <= quantity && quantity <= row.MaxQuantity)
            ?? (rows.MaxBy(static row => row.MaxQuantity) is { } highest && quantity >= highest.MaxQuantity ? highest : null);
    }
}
