/*
 * Buys products, chests and subscriptions as a new player and checks what a payment changes: the
 * progress of the payment chains, gifts, discounts, privileges and personal offers. The
 * constructor fills the player's purse, Buy turns a slot of the player's current shop into a
 * request, and Spent compares the purse with what is left. Where time matters, the tests move the
 * server's clock between requests, so the order of moves and purchases is part of what they check.
 */
using static ZarnGame.EMissionChainType;
using static ZarnGame.GameOPResultCode;

namespace ZarnGame;

public sealed class PaymentTests : IDisposable
{
    private const int Purse = 100_000;

    private readonly TestServer server = new();
    private readonly TestClient ann;

    public PaymentTests()
    {
        ann = server.LogIn(AccountStage.New);
        ann.Change(static data => data.playerDBEntity!.AccountDiamond = data.playerDBEntity.AccountMoney = Purse);
    }

    /// <summary>
    /// Negative once the player has gained more diamonds than went out, as the monthly card test
    /// expects.
    /// </summary>
    private int Spent => Purse - ann.Data.playerDBEntity!.AccountDiamond;

    public void Dispose() => server.Dispose();

    [Fact]
    public void OnlyProductsCountAsPaymentsAndTheFirstOneBringsItsGiftOnce()
    {
        ann.Do(Buy("RegularChest01", 1));
        Assert.Equal([0, 0, 0, 0], Progress());
        Assert.True(ann.Data.haveFirstRechargeGiftMission);

        ann.Do(Buy("RookieGift"));
        ann.Do(Buy("RegularDiamond01", 2));

        // RookieGift adds to the first two chains alone, RegularDiamond01 to all four. If they
        // were worth 5 and 10, the expected progress would be 15, 2, 10 and 1.
        int gift = WorthOf("RookieGift"), diamonds = WorthOf("RegularDiamond01", 2);
        Assert.Equal([gift + diamonds, 2, diamonds, 1], Progress());
        Assert.Equal((gift + diamonds, false), (ann.Data.playerDBEntity!.totalPaymentValue, ann.Data.haveFirstRechargeGiftMission));
        // Two products have been bought by now, so a single mail shows that the second one brought
        // no further gift.
        var mail = Assert.Single(ann.Data.playerMail!.Values, static mail => mail.Title.Contains(PlayerData.FirstPayment));
        Assert.Contains(mail.RewardListInMail, static reward => reward.ToContent().stringParam == "Golden");

        IEnumerable<int> Progress() => new[] { CumulatedPayAmount, CumulatedPayTime, CumulatedDiamondPayAmount, CumulatedDiamondPayTime }
            .Select(chain => ann.Data.missionChain!.GetValueOrDefault(chain)?.NowProgress ?? 0);

        int WorthOf(string shopId, int index = 0)
        {
            var product = Slot(shopId, index).paymentStrParam;
            return server.Run(() => (int)PaymentExcelManager.Instance.GetDataByID(product)!.cashPaid);
        }
    }

    [Fact]
    public void AThresholdPaysOnceAndOnlyWhenItIsReached()
    {
        const int FirstDiamondPack = 101;
        ann.Do(Buy("RookieGift"));
        Assert.Equal(AccumulatePay_NoEnoughProgress, ann.Refusal(new ReceiveAccumulatePayRewardRequest(FirstDiamondPack)));
        foreach (var id in (int[])[-1, 0, int.MaxValue]) Assert.Equal(AccumulatePay_DataNotExist, ann.Refusal(new ReceiveAccumulatePayRewardRequest(id)));

        ann.Do(Buy("RegularDiamond01", 1));

        Assert.Single(ann.Ask<ReceiveAccumulatePayRewardResponse>(new ReceiveAccumulatePayRewardRequest(FirstDiamondPack)).chestRewards!);
        Assert.Equal(AccumulatePay_AlreadyReceiveThatID, ann.Refusal(new ReceiveAccumulatePayRewardRequest(FirstDiamondPack)));
    }

    [Fact]
    public void AMonthlyCardGivesOneGiftADayForThirtyDaysAndCanThenBeBoughtAgain()
    {
        var collect = new PrivilegeGetDailyDiamondRequest("monthly_diamonds", "MonthlyDiamonds");
        Assert.Equal(Subscription_NoThatPrivilegeError, ann.Refusal(collect));
        ann.Do(Buy("MonthlyDiamond"));
        Assert.Equal(ShopItemsAreAlreadyBought, ann.Refusal(Buy("MonthlyDiamond")));

        ann.Do(collect);
        Assert.Equal(Subscription_AlreadyReceiveDailyDiamondTodayError, ann.Refusal(collect));
        // The gift goes by the day and not by 24 hours. The purchase falls on day 1, twelve hours
        // later it is day 2, 28 days more lead to day 30, and the last move leads to day 31, where
        // the card has run out although only 29 and a half days have passed.
        server.MoveDate(TimeSpan.FromHours(12));
        ann.Do(collect);
        server.MoveDate(TimeSpan.FromDays(28));
        ann.Do(collect);
        server.MoveDate(TimeSpan.FromDays(1));

        Assert.Equal(Subscription_NoThatPrivilegeError, ann.Refusal(collect));
        var daily = server.Run(static () => SubscriptionDetailExcelManager.Instance.GetDataByID("MonthlyDiamonds")!.intParam1);
        // The card takes no diamonds, so Spent is negative: the diamonds that come with the
        // purchase plus three daily gifts. With 300 at once and 100 a day it would be -600.
        Assert.Equal(-(Slot("MonthlyDiamond").itemList[0].quantity + 3 * daily), Spent);
        ann.Do(Buy("MonthlyDiamond"));
        ann.Do(collect);
    }

    [Fact]
    public void ADailyGiftBelongsToItsOwnSubscription()
    {
        // All three subscriptions are held, so the refusals below come from a wrong pair of names
        // or a missing name, and not from a missing purchase.
        foreach (var shop in (string[])["Subscription", "MonthlyDiamond", "MonthlyHourglass"]) ann.Do(Buy(shop));
        (string?, string?)[] claims =
        [
            ("monthly_hourglass", "MonthlyDiamonds"), ("subscription_first", "MonthlyDiamonds"), ("subscription_first", "QueueChest"),
            ("monthly_diamonds", null), (null, "MonthlyDiamonds"), (null, null), ("pack20", "MonthlyDiamonds"),
        ];

        Assert.All(claims, claim =>
            Assert.Equal(Subscription_NoThatPrivilegeError, ann.Refusal(new PrivilegeGetDailyDiamondRequest(claim.Item1, claim.Item2))));
    }

    [Fact]
    public void ThePlansPrivilegesHoldUntilItsLastDayEnds()
    {
        ann.Do(Buy("Subscription"));
        Assert.Equal(Slot("Subscription").priceQuantity, Spent);
        // 29 days after the purchase is the thirtieth day and still counts. The next move goes one
        // day further, where the factor is back at 1 and the double reward is gone.
        server.MoveDate(TimeSpan.FromDays(29));
        var factor = server.Run(static () => SubscriptionDetailExcelManager.Instance.GetDataByID("DiscountForLevelUpCard")!.floatParam1);
        Assert.Equal((factor, true), Privileges());
        server.MoveDate(TimeSpan.FromDays(1));
        Assert.Equal((1f, false), Privileges());

        (float, bool) Privileges()
        {
            var data = ann.Data;
            return server.Run(() => (Subscription_DiscountForLevelUpCardGOP.FactorFor(data), Subscription_DoubleCrownChestRewardGOP.IsHeldBy(data)));
        }
    }

    [Theory]
    [InlineData(47, true)]
    [InlineData(49, false)]
    public void ADiscountCanNotBeStartedAgainAndThePriceTakenIsWhatCounts(int hoursLater, bool isDiscounted)
    {
        var slot = Slot("ForLuxuryPackage");
        var discounted = server.Run(() => (int)PaymentExcelManager.Instance.GetDataByID(slot.excel!.timeLimitPriceID)!.cashPaid);
        var price = isDiscounted ? discounted : slot.priceQuantity;
        ann.Do(new TriggerShopSlotDiscountRequest("ForLuxuryPackage"));
        server.MoveDate(TimeSpan.FromHours(hoursLater));
        // This second trigger must not renew the discount. At 49 hours a renewal would bring the
        // lower price back, and the row that expects the full price would fail; at 47 hours the
        // first discount still runs.
        ann.Do(new TriggerShopSlotDiscountRequest("ForLuxuryPackage"));

        ann.Do(Buy("ForLuxuryPackage"));

        Assert.Equal((price, price), (Spent, ann.Data.missionChain![CumulatedPayAmount].NowProgress));
    }

    [Fact]
    public void ARequestThatArrivesAfterTheDiscountIsRefusedInsteadOfCostingMore()
    {
        ann.Do(new TriggerShopSlotDiscountRequest("ForLuxuryPackage"));
        var slot = Slot("ForLuxuryPackage");
        // Built from the slot while its discount runs, but sent after it has ended. Calling Buy at
        // the later time would read the slot anew, and the request would agree with the server.
        var request = server.Run(() => new BuyShopItemRequest(slot, "ForLuxuryPackage", adTokenKey: AdRules.NoAdKey));
        server.MoveDate(TimeSpan.FromHours(49));

        Assert.Equal((ShopDataAreNotConsistentWithServer, 0), (ann.Refusal(request), Spent));
    }

    [Theory]
    [InlineData(0, 0, "")]
    [InlineData(1, -1, "12")]
    [InlineData(1, 0, "34")]
    [InlineData(2, 0, "56")]
    public void PersonalOffersRiseWithWhatWasPaidAndCanBeBought(int gap, int difference, string expected)
    {
        var data = ann.Data;
        var settings = server.Run(static () => GameDefinitions.Instance);
        var least = new[] { 0, settings.LOGIN_PROMOTE_POPUP_GAP_1, settings.LOGIN_PROMOTE_POPUP_GAP_2 }[gap];
        // The first argument picks the threshold and the second shifts it: (1, -1) is one short of
        // the first setting and still gets offers 1 and 2, while (1, 0) reaches it and gets 3 and
        // 4. With nothing paid there are no offers.
        data.missionChain![CumulatedPayAmount].NowProgress = least + difference;

        var shops = server.Run(() => PersonalOffers.For(data));

        Assert.Equal(expected.Select(static number => $"OnlyForYou{number}"), shops.Select(static shop => shop.shopId));
        shops.ForEach(shop => ann.Do(Buy(shop.shopId, 1)));
    }

    [Fact]
    public void AHeroThatAChestGaveLeavesItsPool()
    {
        var before = Pool();

        ann.Do(Buy("HeroChest"));

        Assert.Single(before.Except(Pool()));

        // ConvertAll makes a new list, so the pool read before the purchase stays as it was and
        // can be compared with the later one.
        List<int> Pool() => ann.Data.chestFixCardTable!["hero"].ConvertAll(static card => card.cardId);
    }

    private ShopSlotDBEntity Slot(string shopId, int index = 0) => ann.Data.shopRefreshTable![shopId].slotTable[index];

    private BuyShopItemRequest Buy(string shopId, int index = 0) => new(Slot(shopId, index), shopId, adTokenKey: AdRules.NoAdKey);
}
