namespace ZarnGame.Client;

/// <summary>Sells draws of a gacha. Its price buys at once; the rest of it opens the chances.</summary>
public class ShopSlot_Gacha : ShopSlot_Packages
{
    public override void OnPressButton()
    {
        if (slot is null || ShopRow is null) return;
        if (slot.paymentType == EShopPayment.Advertisement) AdKitIntegrator.Instance.ExecuteADFunction(AdPlacementType.adWatch, Player, callback_DailyGachaAd);
        else base.OnPressButton();
    }

    public override void OnPressInfoBtn()
    {
        if (slot is null) return;
        // The shelves may be filled anew while the popup is open, which destroys this view.
        var (buy, position) = (OnPressButtonCallback, Transform.Position);
        BuyingSlotPanelBase.Open<BuyingGachaInfoPanel>(Confirm, slot, shopId);
        if (slot.slotKey == 0) return;
        ConnectionController.Instance.SendVisitShopSlotInfoRequest(slot.slotKey, shopId, _ =>
        {
            if (this != null) UpdateRedHint();
        });

        void Confirm(ShopSlotDBEntity confirmed, string shop)
        {
            if (confirmed.paymentType == EShopPayment.Advertisement) OnPressButton();
            else buy?.Invoke(confirmed, position, shop);
        }
    }

    private void callback_DailyGachaAd(EAdHandleResultType result, RewardedAdRecordDBEntity? adRecord, bool isRewarded)
    {
        ClientDataController.Instance.clientLocalData.ShopAdReturn = new(result, adRecord, isRewarded);
        OnPressButtonCallback?.Invoke(slot!, this == null ? default : Transform.Position, shopId);
    }
}
