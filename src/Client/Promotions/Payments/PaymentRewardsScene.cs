/*
 * Takes a veteran account through the shop's payment screens. BuildScreens opens the shop on the
 * plan tab and then lists named steps, whose order matters because purchases change the player:
 * the tab is first seen with nothing bought by the steps, then with the plan, then with the card.
 */
namespace ZarnGame.Client;

/// <summary>The shop's tab of passes, before and after they are bought, and the rewards for payments.</summary>
public sealed class PaymentRewardsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        var shop = Manager.ShowPanel<ShopPanel>();
        shop.SetLastAction(EShopPanelAction.GoToSubscribe);
        Step("plan bought", () => Buy("Subscription"));
        Step("card bought", () => Buy("MonthlyHourglass"));
        Step("accumulated", shop.Onclick_AccumulatedPaymentBtn);
        Step("first purchase", () => Manager.CloseThen<AccumulatedPaymentRewardPopup>(shop.OnClick_FirstRechargePanel));
        Step("package windows", () => Manager.CloseThen<FirstRechargeGiftInfoPanel>(() => shop.SetLastAction(EShopType.TopFortuneChest)));
        Step("sale hint", () => ConnectionController.Instance.SendTriggerShopSlotDiscountRequest(
            DiceSkinPromotePopup.Package, _ => Manager.ShowPanel<MainPanel>()));
        Step("arena offer", () =>
        {
            // Puts the shop of arena 3 into the player's table before the panel for the same arena
            // is opened.
            PromotionsScene.AddArenaOffer(3);
            ArenaLevelUpInfoPanel.Open(3, null);
        });
    }

    /// <summary>
    /// Buys the slot under key 0, so the player must already have the shop and that slot.
    /// </summary>
    private static void Buy(string shopId) => new BuyShopItemRequestAndResponseHandler(
        Player.GetShopByShopId(shopId)!.slotTable[0], shopId).Send();
}
