/*
 * Checks two rules about paid offers: which gift is picked some ranks above or below a given
 * price, and how often the privileges of a subscription can be used. Both tests put their own rows
 * into the tables, and the second also sets the server clock, so neither depends on shipped prices
 * or on today's date.
 */
namespace ZarnGame;

public sealed class ProductAndPrivilegeTests
{
    public ProductAndPrivilegeTests() => OwnContext.Enter();

    private static PaymentExcelManager Products => PaymentExcelManager.Instance;

    /// <summary>
    /// The gifts cost 1, 5, 10 and 20. From 10, one rank up is 20, and steps past either end stop
    /// there. A price of 100 starts from the highest gift, so one rank down is 10. A limit of 2
    /// caps the result at sequence 2, which costs 5.
    /// </summary>
    [Theory]
    [InlineData(10, 1, 0, 20)]
    [InlineData(10, 5, 0, 20)]
    [InlineData(10, -5, 0, 1)]
    [InlineData(100, -1, 0, 10)]
    [InlineData(0, 0, 0, 1)]
    [InlineData(10, 3, 2, 5)]
    public void GiftsAreRankedByPriceAndCappedByRankAndSequence(float price, int rank, int limit, float expected)
    {
        // The rows are out of order to show that ranking does not rely on table order.
        Tables.Use(Gift(4, 20), Gift(1, 1), Gift(3, 10), Gift(2, 5), new() { paymentId = "pack", cashPaid = 7, priceType = PaymentPriceType.ForDiamond });

        Assert.Equal(expected, Products.GetPlusNRankPlusLimitRankPaymentExcel(new() { cashPaid = price }, rank, limit)!.cashPaid);
        // The pack at 7 would be nearer to 6, but it is not a gift, so 10 is the next price.
        Assert.Equal(10, Products.GetPaymentLargerThanGivenDiamonds(Products.GetLowestPaymentExcel(), 6)!.cashPaid);
        Assert.Null(Products.GetPlusNRankPaymentExcel(null, rank));

        static PaymentExcelEntity Gift(int sequence, float price) =>
            new() { paymentId = $"gift{sequence}", sequence = sequence, cashPaid = price, priceType = PaymentPriceType.ForGift };
    }

    [Fact]
    public void ADailyPrivilegeOpensAgainAtMidnight()
    {
        var evening = new DateTime(2030, 1, 1, 23, 0, 0);
        Tables.Use(new PaymentExcelEntity { paymentId = "plan", paymentType = EPaymentType.Subscription });
        Tables.Use(new SubscriptionMainExcelEntity { subscriptionId = "plan", enableFunctions = ["DailyDiamond", "RenewNormalMission"] });
        // The last renewal of missions is set to this same evening, which is why the check below
        // is refused before midnight.
        var player = new PlayerData { playerDBEntity = new() { lastPrivilegeNewMissionWorkTime = evening }, subscriptionContainer = new() };
        TimeControl.SetServerDatetime(evening);
        Assert.Equal(GameOPResultCode.Subscription_NoThatPrivilegeError, new Subscription_DailyDiamondGOP().execute(player));
        player.subscriptionContainer.AddOneSubscription(new() { paymentId = "plan", expireTime = evening.AddDays(9) });

        Assert.Equal(GameOPResultCode.Success, new Subscription_DailyDiamondGOP().execute(player));
        Assert.Equal(GameOPResultCode.Subscription_AlreadyReceiveDailyDiamondTodayError, new Subscription_DailyDiamondGOP().execute(player));
        Assert.Equal(GameOPResultCode.Subscription_AlreadyRenewMissionTodayError, new Subscription_RenewNormalMissionGOP().check(player));
        // One hour after 23:00 is a new date; the day counts, not 24 hours.
        TimeControl.SetServerDatetime(evening.AddHours(1));
        new Subscription_DailyDiamondGOP().execute(player);

        // Two claims were paid and the repeated one was not, which makes 200.
        Assert.Equal((200, GameOPResultCode.Success), (player.playerDBEntity.AccountDiamond, new Subscription_RenewNormalMissionGOP().check(player)));
    }
}
