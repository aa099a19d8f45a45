/*
 * Finds the skin's row by the item's name; an unknown name gives null.
 */
namespace ZarnGame.Client;

public class ShopItemContent_WonderSkin : ShopItemContent_Picture
{
    protected override string? Show(ShopSlotItemDBEntity item) =>
        WonderSkinExcelManager.Instance.GetDataByID(item.itemName) is { } skin ? Show(skin.skinName, "Sprite/WonderSkinIcon/", skin.iconImage) : null;
}
