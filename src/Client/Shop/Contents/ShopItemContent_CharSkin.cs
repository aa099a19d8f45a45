/*
 * Finds the skin by the item's name and draws its whole-character image; without a row the null
 * name marks the content as empty.
 */
namespace ZarnGame.Client;

public class ShopItemContent_CharSkin : ShopItemContent_Picture
{
    protected override string? Show(ShopSlotItemDBEntity item) =>
        CharacterModelExcelManager.Instance.GetDataByID(item.itemName) is { } skin
            ? Show(skin.GetCharSkinName(), "Sprite/CardUISprite/", skin.wholeCharImageName)
            : null;
}
