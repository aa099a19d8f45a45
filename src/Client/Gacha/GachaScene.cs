/*
 * Walks through the gacha screens in named steps with a veteran's account. The order matters: "ten
 * cards" skips the reveal that "machine" has opened, and later steps reuse the popup. Reveal draws
 * the items through GachaSystem itself instead of buying them.
 */
namespace ZarnGame.Client;

/// <summary>The party's shelf, the chances of both gachas, and their reveals.</summary>
public sealed class GachaScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        var shop = Manager.ShowPanel<ShopPanel>();
        Step("shelf", () => shop.GoToPivot_ByKey("MultiplayerGacha"));
        Step("card chances", static () => ShowChances("PartyGacha"));
        Step("decoration chances", static () => ShowChances("DecoGacha"));
        Step("machine", () => Reveal("PartyCards", 10));
        Step("ten cards", () => Manager.GetPopup<GetGachaRewardPopup>().Onclick_Skip());
        Step("one card", () => Reveal("PartyCards", 1).Onclick_Skip());
        Step("decorations", () => Reveal("Decorations", 10).Onclick_Skip());
    }

    /// <summary>
    /// The purchase callback is empty, so confirming buys nothing here. The shop must exist and
    /// have a slot; its last one is shown.
    /// </summary>
    private static void ShowChances(string shopId) =>
        BuyingSlotPanelBase.Open<BuyingGachaInfoPanel>(static (_, _) => { }, Player.GetShopByShopId(shopId)!.slotTable.Values.Last(), shopId);

    private GetGachaRewardPopup Reveal(string gachaId, int count)
    {
        Manager.ClosePopupDirectly<BuyingGachaInfoPanel>();
        GetGachaRewardPopup.Open(new() { [gachaId] = GachaSystem.Instance.GetRewardsByGachaIDAndNum(gachaId, count, Player) }, Player);
        var popup = Manager.GetPopup<GetGachaRewardPopup>();
        // If the popup is still open from an earlier step, Open has only queued the draws, and
        // this moves on to them. In a freshly opened one the phase is Waiting and the call does
        // nothing.
        popup.Onclick_OK();
        return popup;
    }
}
