using Engine;

namespace ZarnGame.Client;

public class ShopItemContent_Chest : ShopItemContent_Picture
{
    public Text? chestAttributeText;

    /// <summary>The slot's shop if it is a timed one on the shelf of chests, such as the free chest; otherwise <c>null</c>.</summary>
    public static ShopMainExcelEntity? TimedShopOf(ShopSlotDBEntity slot) =>
        ShopMainExcelManager.Instance.GetDataByID(slot.shopMainId) is { isLooping: true, shopType: EShopType.RegularChest or EShopType.CycleChest } shop
            ? shop
            : null;

    public override void Init(ShopSlotItemDBEntity item, ShopSlotDBEntity slot, Text? nameTextFromOut)
    {
        base.Init(item, slot, nameTextFromOut);
        if (chestAttributeText == null) return;
        chestAttributeText.Content = ShopText.Of("SingleShopItem_Arena", EArenaType.Standard.LevelOf(PendingBattleGains.Instance.ELO));
        // The same chest stands beside it at the regular price, so a timed offer is headed by its shop's name.
        if (nameTextFromOut != null && TimedShopOf(slot) is { } shop)
        {
            chestAttributeText.Content = nameTextFromOut.Content;
            nameTextFromOut.Content = shop.shopMainTitle;
        }
    }

    protected override string? Show(ShopSlotItemDBEntity item) =>
        ChestMainExcelManager.Instance.GetDataByID(item.itemName) is { } chest ? Show(chest.chestName, "Sprite/ChestSprite/", chest.closeImageName) : null;
}
