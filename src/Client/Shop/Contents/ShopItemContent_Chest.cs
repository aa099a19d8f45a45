using Engine;

namespace ZarnGame;

public class ShopItemContent_Chest : ShopItemContent_Picture
{
    public Text? chestAttributeText;

    public override void Init(ShopSlotItemDBEntity item, ShopSlotDBEntity slot, Text? nameTextFromOut)
    {
        base.Init(item, slot, nameTextFromOut);
        if (chestAttributeText != null) chestAttributeText.Content = ShopText.Of("SingleShopItem_Arena", Player.playerDBEntity!.ArenaLV);
    }

    protected override string? Show(ShopSlotItemDBEntity item) =>
        ChestMainExcelManager.Instance.GetDataByID(item.itemName) is { } chest ? Show(chest.chestName, "Sprite/ChestSprite/", chest.closeImageName) : null;
}
