/*
 * The item's name must parse as a number that is a photo's ID; a photo without a name is titled by
 * its reward type.
 */
namespace ZarnGame.Client;

public class ShopItemContent_ProfilePhoto : ShopItemContent_Picture
{
    protected override string? Show(ShopSlotItemDBEntity item) =>
        item.TryParseItemName(out int id) && ProfilePhotoExcelManager.Instance.GetDataByID(id) is { } photo
        ? Show(photo.itemName.Length > 0 ? photo.itemName : item.rewardType.GetDisplayString(), "Sprite/PortraitForPlayerProfile/", photo.ImageFileName)
        : null;
}
