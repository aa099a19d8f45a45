/*
 * Shows the promotion popups one after another for a veteran account. The first opens from the
 * answer to a discount request; most steps then go through Next, which closes the current popup,
 * prepares the next and opens it. AddArenaOffer builds an arena offer locally, and
 * PaymentRewardsScene uses it too.
 */
namespace ZarnGame.Client;

/// <summary>The posters that advertise packages, each after its entrance.</summary>
public sealed class PromotionsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        // Opening the popup in the callback makes it wait for the answer that triggers the
        // discount.
        ConnectionController.Instance.SendTriggerShopSlotDiscountRequest("ForLuxuryPackage", _ => Manager.PopupDirectly<DiceSkinPromotePopup>());
        Step("outfit", () => Next<KorrinelSkinPromotePopup>());
        Step("rookie", () => Next<RookiesPromotePopup>());
        Step("union", () => Next<GuildSharePromotePopup>());
        Step("union gift", () => Next<GuildSharedGiftItemInfoPanel>(static popup => popup.Init(UnionSharedGiftExcelManager.Instance.GetDataByID("Feast"))));
        Step("any package", () => Next<BasePromotePopup>(static popup => popup.SetData("LegendChest")));
        Step("only for you", () => Next<BaseGiftPromotePopup>(static popup => popup.SetData(BaseGiftPromotePopup.GetSortedPackageList(out _))));
        // The offer has to exist before the popup is shown, because its OnShow looks for a pending
        // one.
        Step("new arena", () => Next<ArenaLvUpPromotePopup>(static _ => AddArenaOffer(4)));
        Step("diamond bonus", () => Next<TripleDiamondPopup>());
        Step("pass", () => Next<SubscriptionPromotePopup>());
        // Presses the button of the poster from the step before, so the two steps must stay in
        // this order.
        Step("pass details", () => Manager.GetPopup<SubscriptionPromotePopup>().OnClick_Subscribe());
    }

    /// <summary>Only the client gets the offer: the server makes one after a battle.</summary>
    internal static void AddArenaOffer(int arena)
    {
        // The table must have a row for the arena: 4 looks up "ArenaUp4".
        var row = ShopMainExcelManager.Instance.GetDataByID($"ArenaUp{arena}")!;
        var offer = new ShopProcessData { excel = row, targetEndTime = TimeControl.GetNowTime().AddDays(2) };
        new ShopFunc_CreateFromExcel().Generate(Player, offer);
        // Generate has to run first, as afterResult is read from the same offer object. An earlier
        // offer under this shop id is replaced.
        Player.shopRefreshTable![row.shopId] = offer.afterResult!;
    }

    /// <summary>
    /// Needs an open popup to close. The preparation runs before the new popup is shown, so that
    /// its OnShow finds the data.
    /// </summary>
    private void Next<T>(Action<T>? prepare = null) where T : UIPopupBase => Manager.currentPopup!.CloseAndRun(() =>
    {
        prepare?.Invoke(Manager.GetPopup<T>());
        Manager.PopupDirectly<T>();
    });
}
