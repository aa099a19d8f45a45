using Engine;

namespace ZarnGame.Client;

/// <summary>Asks the player to confirm the purchase of one slot, and hands the slot back to the buyer, who sends the request and closes the popup.</summary>
public abstract class BuyingSlotPanelBase : UIPopupBase
{
    [Part] public SceneObject confirmButton = null!;

    [NotCopied] protected ShopSlotDBEntity? slot;
    [NotCopied] protected string shopId = "";
    [NotCopied] protected Action<ShopSlotDBEntity, string>? SendBuyRequest;

    /// <param name="callback"><c>null</c> opens the popup for information only.</param>
    public static T Open<T>(Action<ShopSlotDBEntity, string>? callback, ShopSlotDBEntity slot, string shopId) where T : BuyingSlotPanelBase
    {
        var popup = Screens.GetPopup<T>();
        popup.SetInfoPanel(callback, slot, shopId);
        Screens.PopupDirectly<T>();
        return popup;
    }

    /// <summary>A slot that the popup can't show leaves nothing to confirm, so that the previous one can't be bought by mistake.</summary>
    public void SetInfoPanel(Action<ShopSlotDBEntity, string>? callback, ShopSlotDBEntity? slot, string shopId, bool showConfirmButton = true)
    {
        this.slot = slot;
        this.shopId = shopId;
        SendBuyRequest = callback;
        if (slot is not null && shopId.Length > 0) slot.shopMainId = shopId;
        if (slot is null || !Fill(slot))
        {
            this.slot = null;
            SendBuyRequest = null;
        }
        confirmButton.Active = showConfirmButton && SendBuyRequest is not null && ShopSlotBase.CanBuy(slot!);
    }

    public override void OnShow()
    {
        base.OnShow();
        IgnorePressesUntilPause();
    }

    public void ConfirmBuying()
    {
        if (IsOpen && slot is not null) SendBuyItemRequest();
    }

    public virtual void SendBuyItemRequest() => SendBuyRequest?.Invoke(slot!, shopId);

    public void CancelBuying() => Screens.ClosePopupDirectly(GetType());

    /// <summary>Fills the popup again from the player's current record of the slot.</summary>
    public void RefreshInfoPanel() => SetInfoPanel(SendBuyRequest, Player.GetShopByShopId(shopId)?.slotTable.GetValueOrDefault(slot?.sequence ?? -1), shopId);

    /// <returns>Whether the slot is of a kind that this popup shows.</returns>
    protected abstract bool Fill(ShopSlotDBEntity shown);

    protected static string QuestionFor(ShopSlotDBEntity shown) => ShopText.Of(shown.IsFreeFor(Player) ? "FreeTitle" : "BuyTitle");
}
