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
        var card = ShopSlotItemDBEntity.Of(EShopItemType.Card, 1, row.slotContentPrefabParam);
        cardObj = Feature(SpecificCardTrans, card, slot);
        cardObj.HideBar();
        // How many pieces there would be is open, so the plate names the card.
        cardObj.SetCardQuantityText(card.CardRow?.cardName ?? "");
        cardObj.HideLegendaryEffect();
    }
}
