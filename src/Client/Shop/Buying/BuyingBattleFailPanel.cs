/*
 * Offers the slots of a shop that opens after a lost battle. PendingOffer finds such a shop, and
 * Open marks it, reports the visit, fills the popup and shows it. Each time the popup comes to the
 * front, it fills itself again from the player's record. CancelBuying may ask first; ClosePopup
 * closes at once and tells the server.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Presents the offer that a lost battle has brought, once. Closing it dismisses the offer.</summary>
public class BuyingBattleFailPanel : UIPopupBase
{
    [Part] private Text itemName = null!;
    [Part] private Text itemDesc = null!;
    [Part] private ShopSlot_Packages slotPrefab = null!;

    [NotCopied] private readonly List<ShopSlot_Packages> shopslotList = [];
    [NotCopied] private string shopId = "";

    /// <summary>Otherwise the resource bar goes with the popup.</summary>
    [NotCopied] private bool isAlreadyShowPlayerDataBar = true;

    /// <summary>
    /// The first matching shop that the player can afford, or null when there is none or the table
    /// has not been loaded.
    /// </summary>
    public static ShopMainDBEntity? PendingOffer =>
        Player.shopRefreshTable?.Values.FirstOrDefault(
            static shop => shop is { shopType: EShopType.BattleFail, isClosed: false, isSeen: false, isInShowedTime: true } && shop.IsAffordableFor(Player));

    public override bool AutoHideByBlackBackground => false;

    public static void Open(ShopMainDBEntity offer)
    {
        // PendingOffer skips closed shops, so the offer can't be found a second time.
        offer.isClosed = true;
        ConnectionController.Instance.SendVisitShopMainRequest(offer.shopId, isForce: 0);
        Screens.GetPopup<BuyingBattleFailPanel>().SetData(offer);
        Screens.PopupDirectly<BuyingBattleFailPanel>();
    }

    public void SetData(ShopMainDBEntity shopMain)
    {
        shopId = shopMain.shopId;
        itemName.Content = shopMain.ShopMainExcel?.shopMainTitle ?? "";
        itemDesc.Content = shopMain.ShopMainExcel?.infoDescription ?? "";
        shopslotList.Fill(slotPrefab, [.. shopMain.slotTable.Values.OrderBy(static slot => slot.sequence)], (view, slot) =>
        {
            slot.shopMainId = shopId;
            view.Init(static (pressed, position, ofShop) => Screens.GetPanel<ShopPanel>().OnPressBuy(pressed, position, ofShop));
            view.SetData(slot, shopId);
        });
    }

    /// <summary>Also runs when a confirmation above it has closed, which is when a slot may have sold out.</summary>
    public override void OnShowOver()
    {
        base.OnShowOver();
        if (Player.GetShopByShopId(shopId) is { } offer) SetData(offer);
        var bar = Screens.GetPanel<NewPlayerDataBarPanel>(EUIPanelType.Bar);
        // Must read the bar before ShowBar below. This method can run several times for one
        // opening; a first false has to stick, because later runs see the bar that this popup
        // itself brought up.
        isAlreadyShowPlayerDataBar &= bar.IsShow;
        Screens.ShowBar<NewPlayerDataBarPanel>().UpdatePlayerInfo();
        bar.FadeIn(() => IsOpen);
    }

    public override void OnHide()
    {
        base.OnHide();
        if (!isAlreadyShowPlayerDataBar) Screens.HideBar<NewPlayerDataBarPanel>();
        // The &= above can only turn the value to false, so it is set back here for the next
        // opening.
        isAlreadyShowPlayerDataBar = true;
    }

    public override void OnPress_SmartphonePrev() => CancelBuying();

    public void CancelBuying()
    {
        // Asks only while at least one slot passes its purchase check. If the shop is gone from
        // the player's record, the comparison with true fails and the popup closes without a
        // question.
        if (Player.GetShopByShopId(shopId)?.slotTable.Values.Any(slot => new BuyShopItemGOP(slot, shopId).check(Player).IsGeneralSuccsess()) == true)
            Screens.Ask(ShopText.Of("BuyingBattleFailRecheckText"), ClosePopup);
        else ClosePopup();
    }

    public void ClosePopup()
    {
        Screens.ClosePopupDirectly<BuyingBattleFailPanel>();
        new CloseBattleFailShopRequestAndResponseHandler(shopId).Send();
    }
}
