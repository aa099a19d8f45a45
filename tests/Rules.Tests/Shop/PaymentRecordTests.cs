/*
 * Checks two records that purchases leave behind: SubscriptionContainer, which keeps one running
 * period per payment id, and the limits of a shop and its slots. Period builds the competing
 * periods, which share the payment id "month".
 */
namespace ZarnGame;

public class PaymentRecordTests
{
    private static readonly DateTime Start = new(2026, 1, 1);

    [Fact]
    public void ARenewalKeepsTheStart()
    {
        var subscriptions = new SubscriptionContainer();
        Assert.Equal(SubscriptionContainer.EAddSubscriptionReturn.AddNew, subscriptions.AddOneSubscription(Period(1, "A", days: 30)));
        // This order ends at the same time as the running one, so it brings nothing new and no key
        // is replaced, which -1 reports.
        Assert.Equal(SubscriptionContainer.EAddSubscriptionReturn.DoNothing, subscriptions.AddOneSubscription(Period(2, "A..0", days: 30), out int old));
        Assert.Equal(-1, old);
        var renewal = Period(3, "A..1", days: 60);
        renewal.refreshTime = Start.AddDays(1);
        renewal.StartTime = Start.AddDays(30);
        Assert.Equal(SubscriptionContainer.EAddSubscriptionReturn.ReplaceExist, subscriptions.AddOneSubscription(renewal, out old));
        // The container writes the first period's start into the renewal passed to it, replacing
        // day 30, and hands out the old key 1.
        Assert.Equal((1, Start), (old, renewal.StartTime));
        // The moment of expiry still counts as subscribed; one tick later does not.
        Assert.Same(renewal, subscriptions.GetCurrentSubscription("month", renewal.expireTime));
        Assert.False(subscriptions.GetSubscriptionStatus("month", renewal.expireTime.AddTicks(1)));
    }

    [Theory]
    [InlineData(-1, 9, true)]
    [InlineData(1, 0, true)]
    [InlineData(1, 1, false)]
    public void AShopsLimitHoldsWhileASlotIsLeft(int limit, int bought, bool canBuy)
    {
        var shop = new ShopMainDBEntity { totalBuyableCount = limit, totalBoughtCount = bought,
            slotTable = new() { [0] = new() { buyAbleCount = 0 }, [1] = new() { buyAbleCount = -1 } } };
        Assert.Equal(canBuy, shop.AbleToBuy);
        // Without the unlimited slot only a sold-out one remains, and then just a shop without a
        // limit of its own stays open.
        shop.slotTable.Remove(1);
        Assert.Equal(limit < 0, shop.AbleToBuy);
    }

    private static SubscriptionDBEntity Period(int key, string order, int days) =>
        new() { key = key, paymentId = "month", OrderId = order, StartTime = Start, expireTime = Start.AddDays(days), refreshTime = Start };
}
