/*
 * Finds the dice by the item's name and leaves the icon to the inherited Show; null without a row.
 */
namespace ZarnGame.Client;

public class ShopItemContent_DiceSkin : ShopItemContent_Picture
{
    protected override string? Show(ShopSlotItemDBEntity item) =>
        CustomDiceExcelManager.Instance.GetDataByID(item.itemName) is { } dice ? Show(dice.GetDiceName(), "Sprite/DiceSkinIcon/", dice.DiceIconImage) : null;
}
