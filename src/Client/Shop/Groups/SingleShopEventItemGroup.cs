/*
 * Draws a shop slot that holds several items and passes presses on it to the purchase. SetData
 * stores the slot and shop id that the button handlers read later, then picks one of two layouts:
 * if an item lists card ids, PanelFor builds a panel under NInOneItemsParent, otherwise sideBySide
 * shows the items. The buttons do nothing until SetData has stored a slot.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A slot of several items: up to three side by side, or a row of cards of which some will be given.</summary>
public class SingleShopEventItemGroup : ShopSlotBase
{
    private const string TopFortuneShop = "TopFortuneChest";

    [Part] public Image slotBG = null!;
    [Part] public Transform NInOneItemsParent = null!;
    [Part] private PackageItemsContent sideBySide = null!;

    [NotCopied] private SingleShopEventItemGroupNInOneSlot? lastNInOneParentScript;

    private bool isfortune => shopId == TopFortuneShop;

    public override void SetData(ShopSlotDBEntity slot, string shopId)
    {
        // A slot without items is ignored, so the cell keeps whatever slot and picture it had
        // before.
        if (slot.itemList is not [var first, ..]) return;
        this.slot = slot;
        this.shopId = shopId;
        // In the fortune shop the player's current fortune cards are inserted as the second item,
        // so that the search below can find them. Without such cards the list is empty and doesn't
        // count as a choice.
        var items = isfortune
            ? [first, new() { quantity = 1, ListOfInt = Player.fortuneCardList?.ConvertAll(static card => card.cardId) ?? [] }, .. slot.itemList.Skip(1)]
            : slot.itemList;
        var choice = items.Find(static item => item.ListOfInt.Count > 0);
        sideBySide.Object.Active = choice is null;
        NInOneItemsParent.Object.Active = choice is not null;
        if (choice is null) sideBySide.Init(slot);
        else PanelFor(choice.ListOfInt.Count).SetData(items, isfortune);
        if (BackgroundOf(slot, shopId) is { } background) slotBG.Sprite = background;
        LoadOffer(leastShownValue: 0);
    }

    /// <summary>
    /// Looks at the slot's only item, whereas isfortune looks at the shop id, so the two can
    /// differ.
    /// </summary>
    public override bool isFortuneChest() => slot?.itemList is [{ ChestRow.chestFunctionalType: ChestFunctionalType.Fortune }];

    /// <summary>Asks first, unless the owner's own confirmation follows or nothing is paid.</summary>
    public override void OnPressButton()
    {
        if (slot is null || ShopRow is not { } shop) return;
        // A sold-out slot skips the question and goes straight to the base handler.
        var asks = !isfortune && slot is { AbleToBuy: true, paymentType: not (EShopPayment.Free or EShopPayment.Cash) }
            && shop.shopType is not (EShopType.RegularCash or EShopType.RegularChest);
        if (asks) Screens.Ask(ShopText.Of("ConfirmBuyingMsg", slot.CurrentPrice, ShopText.Of($"{slot.paymentType}")), base.OnPressButton);
        else base.OnPressButton();
    }

    public void OnPressInfoBtn()
    {
        if (slot is null) return;
        if (isfortune) BuyingSlotPanelBase.Open<BuyingChestInfoPanel>(PassOn, slot, shopId);
        else BuyingSlotPanelBase.Open<BuyingEventInfoPanel>(PassOn, slot, shopId);

        void PassOn(ShopSlotDBEntity confirmed, string ofShop) => OnPressButtonCallback?.Invoke(confirmed, Transform.Position, ofShop);
    }

    private SingleShopEventItemGroupNInOneSlot PanelFor(int cardCount)
    {
        // The template depends on the number of cards, so each call replaces the former panel.
        // Three cards get ThreeInOne, and any other count gets FourInOne.
        if (lastNInOneParentScript != null) Destroy(lastNInOneParentScript.Object);
        var template = StaticDataGetter.LoadShopNInOnePanelPrefab(cardCount == 3 ? "ThreeInOne" : "FourInOne");
        return lastNInOneParentScript = SceneObject.Instantiate(template, NInOneItemsParent).GetComponent<SingleShopEventItemGroupNInOneSlot>()!;
    }
}
