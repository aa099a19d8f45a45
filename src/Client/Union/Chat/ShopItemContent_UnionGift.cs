namespace ZarnGame.Client;

/// <summary>A gift for the whole union on the shop's shelf.</summary>
public class ShopItemContent_UnionGift : ShopItemContent_Picture
{
    protected override string? Show(ShopSlotItemDBEntity item) =>
        Show(Localizer.GetLocalization("ShopSlotTitleCategory", "Union" + item.itemName), "Sprite/UnionGift/", item.itemName);
}
