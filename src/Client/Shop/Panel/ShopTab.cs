/*
 * Connects the shop to its lobby button: when to show a hint, where tickets fly to, and what a
 * press opens. The hints are computed from the player's shop table at each call, and a missing
 * table counts as empty.
 */
using Engine;

namespace ZarnGame.Client;

internal sealed class ShopTab : LobbyFeature
{
    public override string ButtonId => SystemConstraintExcelManager.shopConstraintID;

    /// <summary>
    /// The checks stop at the first that holds.
    /// </summary>
    public override bool HasHint =>
        RefreshShopItemGOP.CheckSub_ToShowRedHint(Player).IsGeneralSuccsess() || ShopPanel.HasNotReceiveCumulatedReward() || HasPackageHint
        || HasGift;

    public override Transform? TicketCounter => ShopPanel.Shown is { } shop ? shop.rightContent.TicketCounter : null;

    /// <summary>
    /// Counts only shops on package or self-receive tabs that are within their time and may be
    /// shown to the player. HasGift applies the same conditions without the limit on the kind of
    /// tab.
    /// </summary>
    private static bool HasPackageHint => (Player.shopRefreshTable ?? []).Values.Any(static shop =>
        shop is { shopType: not EShopType.BattleFail, sequnce: >= 0, isInShowedTime: true }
        && shop.ShopMainGroupExcel?.slotUIType is EShopShowSlotsType.Packages or EShopShowSlotsType.SelfReceiveReward
        && Player.CheckShowShopMain(shop) && shop.slotTable.Values.Any(RedHintJudge.ShopSlotPackageShowRedHint));

    private static bool HasGift => (Player.shopRefreshTable ?? []).Values.Any(static shop =>
        shop is { shopType: not EShopType.BattleFail, sequnce: >= 0, isInShowedTime: true }
        && Player.CheckShowShopMain(shop) && shop.slotTable.Values.Any(RedHintJudge.HasGift));

    /// <summary>Only the lobby has room for the sale hint.</summary>
    public override void UpdateButton(ButtonAnimationComponent_WithLevel button)
    {
        base.UpdateButton(button);
        if (button is ButtonAnimationComponent_Shop tab && tab.GetComponentInParent<MainPanel>() != null)
            tab.promoteScript.Init(RefreshShopItemGOP.GetShopSlotsThatIsOnSale(Player).FindAll(static sale => Player.CheckShowShopMain(sale.Shop)));
    }

    public override void OnClick() => Screens.GoToShop(EShopPanelAction.GoToTop);
}
