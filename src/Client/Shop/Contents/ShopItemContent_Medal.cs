/*
 * Finds a medal by the item's name and returns its name at once, while the icon is loaded
 * asynchronously into the picture.
 */
namespace ZarnGame.Client;

public class ShopItemContent_Medal : ShopItemContent_Picture
{
    protected override string? Show(ShopSlotItemDBEntity item)
    {
        if (MedalExcelManager.Instance.GetDataByID(item.itemName) is not { } medal) return null;
        AsyncDataGetter.Load_Medal_Icon_WithAsync(medal.UIImage, RewardWidgets.Into(picture));
        return medal.medalName;
    }
}
