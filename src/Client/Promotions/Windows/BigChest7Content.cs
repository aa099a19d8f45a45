using Engine;

namespace ZarnGame.Client;

/// <summary>The window of a chest that is advertised by a card it may hold. The slot's row names the card.</summary>
public class BigChest7Content : FeaturedPackageContent
{
    [Part] private Transform SpecificCardTrans = null!;

    [NotCopied] private SingleShopEventItemGroupSubItem? cardObj;

    public override void Init(ShopSlotDBEntity slot)
    {
        ShowOthers(slot.itemList);
        if (cardObj != null || slot.excel is not { } row) return;
        cardObj = Feature(SpecificCardTrans, ShopSlotItemDBEntity.Of(EShopItemType.Card, 1, row.slotContentPrefabParam), slot);
        cardObj.HideBar();
        cardObj.HideQuantity();
        cardObj.HideLegendaryEffect();
    }
}
