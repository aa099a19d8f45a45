using Engine;

namespace ZarnGame.Client;

/// <summary>Advertises whole shops. Each slot is shown as in the shop, with its own price and remaining time.</summary>
public abstract class OfferListPromotePopup : PromotePopupBase
{
    [Part] private ShopSlot_Packages slotPrefab = null!;

    [NotCopied] private readonly List<ShopSlot_Packages> eventItems = [];

    /// <summary>Shops that the player doesn't have, or has dismissed, are skipped.</summary>
    protected void ShowShops(IEnumerable<string> shopIds)
    {
        var offers = shopIds.Select(Player.GetShopByShopId).Where(static shop => shop is { isOpen: true })
            .SelectMany(static shop => shop!.slotTable.Values, static (shop, slot) => (ShopId: shop!.shopId, Slot: slot)).ToList();
        hasData = offers.Count > 0;
        eventItems.Fill(slotPrefab, offers, static (view, offer) =>
        {
            offer.Slot.shopMainId = offer.ShopId;
            view.Init(SendBuyItemRequest);
            view.SetData(offer.Slot, offer.ShopId);
        });
    }
}
