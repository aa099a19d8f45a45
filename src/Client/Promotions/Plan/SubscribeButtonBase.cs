/*
 * Shows the subscription's price, or its renewal or expiry text while the player holds it. Init
 * stores the slot and picks between SetPriceText and SetDecorationIfBought, which subclasses can
 * override. The static properties answer for the plan in GameDefinitions, whichever slot the
 * button was given, so other classes can ask them without a button.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Shows the plan's price, or until when the player holds it.</summary>
[NeedsRect]
public class SubscribeButtonBase : Component
{
    private const string Category = "UIShopSlot_Subscription";

    [Part] private ButtonAnimationComponent buyButton = null!;
    [Part] private ShopItem_PriceGroup priceGroup = null!;
    [Part] private Text tipText = null!;

    [NotCopied] private ShopSlotDBEntity? slot;

    public static bool hasBought => PrivilegeManager.CheckPlayerHasThatSubscription(Player, PlanId);

    /// <summary>The player has never held the plan.</summary>
    public static bool hasFree => !Player.GetHasSubscriptionInHistroy(PlanId);

    /// <summary>The last record of the plan that was paid by point card, or <c>null</c>.</summary>
    public static SubscriptionDBEntity? boughtSubscription =>
        Player.subscriptionContainer?.GetTable(PlanId)?.Values.LastOrDefault(static record => record.billingType == InAppBillingType.PointCardPay);

    private static string PlanId => GameDefinitions.Instance.SUBSCRIPTION_FIRST;

    /// <summary>
    /// A null slot leaves the button as it was, so callers may pass on a plan they didn't find.
    /// </summary>
    public virtual void Init(ShopSlotDBEntity? slot)
    {
        if (slot is null) return;
        this.slot = slot;
        // Unlike a button that is merely greyed out, this one takes no presses while the plan is
        // held.
        buyButton.SetInteractable(!hasBought, showInteractable: !hasBought);
        if (hasBought) SetDecorationIfBought(GetPriceText());
        else SetPriceText(slot);
    }

    public string GetPriceText() => $"{slot?.CurrentPrice}";

    protected virtual void SetPriceText(ShopSlotDBEntity offer)
    {
        priceGroup.Init(offer);
        tipText.Content = Localizer.GetTextOrName(Category, "PeriodText", offer.Product?.DaysForPeriod ?? 0);
    }

    /// <summary>
    /// Call this only while the plan is held: it relies on a subscription container and a current
    /// period being there.
    /// </summary>
    protected virtual void SetDecorationIfBought(string priceText)
    {
        priceGroup.Show(Localizer.GetLocalization(Category, "AlreadySubscripText"));
        var current = Player.subscriptionContainer!.GetCurrentSubscription(PlanId, TimeControl.GetNowTime())!;
        // The order of the cases matters. A point card record that renews shows the price, any
        // other point card record shows its own expiry date, and with no such record the date
        // comes from the current period.
        tipText.Content = boughtSubscription switch
        {
            { AutoRenewing: true } => Localizer.GetTextOrName(Category, "PointCardAutoRenewUpText", priceText),
            { } record => Localizer.GetTextOrName(Category, "PointCardAutoRenewStopText", record.expireTime.GetFormatedTime(DateTimeExtension.DATE_FORMAT)),
            null => Localizer.GetTextOrName(Category, "EnjoyTrialText_After", current.expireTime.GetFormatedTime(DateTimeExtension.DATE_FORMAT)),
        };
    }
}
