/*
 * Shows a monthly card in one of two states, chosen by whether the player holds the subscription
 * in the slot's paymentStrParam. SetData draws the price and the total yield, or the claim button
 * and the days left. OnPressInfoBtn makes the same choice between claiming and buying, and a claim
 * goes out through ConnectionController.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A monthly card on the shop's shelf: its price and all that it brings, or, once bought, today's gift and the days that are left.</summary>
public class ShopSlot_MonthlyReceiveDiamond : ShopSlot_Packages
{
    public const string Category = "UIShopSlot_MonthlyCard";

    [Part] private ButtonAnimationComponent receiveRewardButton = null!;
    [Part] private Text receiveRewardText = null!;
    [Part] private Text subtitleText = null!;
    [Part] private Text subtitleContentText = null!;

    /// <summary>
    /// Asks again on each read and needs the slot field, so SetData calls its base before reading
    /// this.
    /// </summary>
    private bool hasBought => PrivilegeManager.CheckPlayerHasThatSubscription(Player, slot!.paymentStrParam);

    public override void SetData(ShopSlotDBEntity slot, string shopId)
    {
        base.SetData(slot, shopId);
        var (daily, now) = (new Subscription_DailyReceiveGOP(slot.paymentStrParam), TimeControl.GetNowTime());
        priceGroup!.Object.Active = !hasBought;
        receiveRewardButton.Object.Active = hasBought;
        subtitleText.Content = Localizer.GetLocalization(Category, hasBought ? "subtitileBoughtText" : "subtitileNotBoughtText");
        if (Player.subscriptionContainer?.GetCurrentSubscription(slot.paymentStrParam, now) is { } period)
        {
            var canCollect = daily.check(Player).IsGeneralSuccsess();
            // Only dates count, not the time of day, and today's gift adds one while it can be
            // collected. With expiry on the 30th and today the 10th, this shows 21 before
            // collecting and 20 after.
            subtitleContentText.Content = $"{(period.expireTime.Date - now.Date).Days + (canCollect ? 1 : 0)}";
            // The button still takes presses after today's gift is collected; only its look
            // changes.
            receiveRewardButton.SetInteractable(true, showInteractable: canCollect);
            receiveRewardText.Content = Localizer.GetLocalization(Category, canCollect ? "ReceiveNowText" : "AlreadyReceiveTodayText");
        }
        else
        {
            // Only the first diamond or player item entry counts as the amount given at once. With
            // 100 a day for 30 days and 300 at once, the text shows 3300. Without a product the
            // days count as 0, which leaves just the 300.
            var atOnce = slot.itemList.Find(static item => item.rewardType is EShopItemType.Diamond or EShopItemType.PlayerItem)?.quantity ?? 0;
            subtitleContentText.Content = $"{daily.dailyReceiveAmount * (slot.Product?.DaysForPeriod ?? 0) + atOnce}";
        }
    }

    public override void UpdateRedHint() => CardLooks.Show(redHint, slot is not null && RedHintJudge.FunctionForMonthlyCard(slot));

    public override void OnPressInfoBtn()
    {
        if (hasBought) Onclick_ReceiveRewardButton();
        else OnPressButton();
    }

    /// <summary>The shop rebuilds its views when the gift has arrived.</summary>
    public void Onclick_ReceiveRewardButton() =>
        ConnectionController.Instance.SendPrivilegeDailyDiamond(slot!.paymentStrParam, Subscription_DailyReceiveGOP.DailyFunctionOf(slot.paymentStrParam));
}
