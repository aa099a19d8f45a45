/*
 * Shows the subscription poster and leads to SubscribeDetailPopup, whose purchase action sends the
 * buy request for the slot found at the press.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Advertises the plan. Its button leads to the details, where the plan is bought.</summary>
public class SubscriptionPromotePopup : PromotePopupBase
{
    [Part] private List<SubscribeButtonBase> buttons = [];

    protected override Entrance FirstStep => Entrance.Fade;

    /// <summary>
    /// Searched anew on each read: the last slot of the first shop of the subscription type, or
    /// null if the player doesn't have that shop.
    /// </summary>
    private static ShopSlotDBEntity? Plan =>
        SlotOf(ShopMainExcelManager.Instance.GetList().Find(static shop => shop.shopType == EShopType.Subscriptions)?.shopId);

    public override void OnShow()
    {
        base.OnShow();
        // When this is false, the base closes the popup once its opening is over.
        hasData = Plan is not null;
        foreach (var button in buttons) button.Init(Plan);
    }

    public void OnClick_Subscribe()
    {
        if (Plan is { } slot) SubscribeDetailPopup.Open(() => SendBuyItemRequest(slot, Transform.Position, slot.shopMainId), slot);
    }
}
