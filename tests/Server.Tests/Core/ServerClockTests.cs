using static ZarnGame.GameOPResultCode;

namespace ZarnGame;

/// <summary>The machine's date is wrong for an evening, and right again the next morning.</summary>
public sealed class ServerClockTests : IDisposable
{
    private static readonly TimeSpan Month = TimeSpan.FromDays(30);

    private readonly TestServer server = new();
    private readonly TestClient ann;

    public ServerClockTests()
    {
        ann = server.LogIn(AccountStage.WeekOld);
        ann.Change(static data => data.playerDBEntity!.AccountDiamond = data.playerDBEntity.AccountMoney = 100_000);
    }

    public void Dispose() => server.Dispose();

    [Theory]
    [InlineData(365, false)]
    [InlineData(365, true)]
    [InlineData(1, false)]
    [InlineData(20_000, false)]
    [InlineData(-3, false)]
    [InlineData(-365, true)]
    [InlineData(-2_000, false)]
    public void ARightClockBringsNormalDaysAndKeepsWhatWasPaidFor(int wrongDays, bool isServerOn)
    {
        var today = server.Now.Date;
        ann.Do(Buy("Subscription"));
        ann.Do(Buy("RookieGift"));
        server.Step(TimeSpan.FromHours(8));
        Set(TimeSpan.FromDays(wrongDays), isServerOn);
        ann.Ask<CheckAndGetNewDailyMissionResponse>(new CheckAndGetNewDailyMissionRequest());
        ann.Do(Buy("MonthlyDiamond"));
        Assert.Equal(ShopItemsAreAlreadyBought, ann.Refusal(Buy("RookieGift")));
        var chest = GiveChest();
        ann.Do(new ChestStartCountDownRequest(chest));
        server.Step(TimeSpan.FromHours(1));

        Set(TimeSpan.FromDays(-wrongDays), isServerOn);

        // The day's missions were dealt before.
        Assert.Equal(NoNeedToGetNewNormalMissionError, ann.Refusal(new CheckAndGetNewDailyMissionRequest()));
        Assert.Equal(ChestCountDownNotFinishError, ann.Refusal(new OpenChestRequest(chest)));
        Assert.Equal([today + Month, today + Month], ann.Data.subscriptionContainer!.GetAllSubscription().Select(static pass => pass.expireTime.AddTicks(1)));
        for (var day = 1; day < 8; day++)
        {
            server.Stop();
            server.Clock.Advance(TimeSpan.FromDays(1));
            server.Start();
            ann.Reconnect();
            ann.Do(new CheckAndGetNewDailyMissionRequest());
            ann.Do(new CompleteDailyFreeMissionRequest(ann.Data.missionController!.GetMissionsByType(EMissionType.DailyFree).Keys.First()));
            ann.Do(new PrivilegeGetDailyDiamondRequest("monthly_diamonds", "MonthlyDiamonds"));
        }
        ann.Do(new OpenChestRequest(chest));
        Assert.Equal(ShopItemsAreAlreadyBought, ann.Refusal(Buy("RookieGift")));
        server.Run(() => Assert.All(
            (DateTime[])
            [
                new DateTime(server.Get<CounterTable>().ValueOf("calendar/DonationDay")!.Value),
                server.Get<LotteryRoundTable>().Current()!.Main.startTime, server.Get<PartySeasons>().Current()!.startTime,
                server.Get<UnionActivities>().CurrentOf(EUnionActivityType.ShoppingEvent)!.Record.startTime,
            ],
            start => Assert.InRange(start, server.Now.AddDays(-28), server.Now)));
    }

    [Fact]
    public void AnAccountThatWasAheadBeforeAnUpdateIsPutRight()
    {
        Set(TimeSpan.FromDays(365), isServerOn: false);
        ann.Do(new CheckAndGetNewDailyMissionRequest());
        server.Run(() => server.Server.Database.Write("DELETE FROM clock"));
        Set(TimeSpan.FromDays(-364), isServerOn: false);

        ann.Do(new CheckAndGetNewDailyMissionRequest());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(40)]
    public void WhoeverSetsTheClockForwardEachEveningHasOneMoreDayAMonth(int ahead)
    {
        const int Evenings = 10;
        var days = 0;
        for (var evening = 0; evening < Evenings; evening++)
        {
            Count();
            Set(TimeSpan.FromDays(ahead), isServerOn: false);
            Count();
            server.Step(TimeSpan.FromHours(1));
            Set(TimeSpan.FromDays(-ahead), isServerOn: false);
            Count();
            server.Stop();
            server.Clock.Advance(TimeSpan.FromHours(23));
            server.Start();
            ann.Reconnect();
        }
        Assert.InRange(days, Evenings - 1, Evenings + 1);

        void Count()
        {
            if (ann.Ask<CheckAndGetNewDailyMissionResponse>(new CheckAndGetNewDailyMissionRequest()).ResultCode.IsGeneralSuccsess()) days++;
        }
    }

    private int GiveChest() => server.Run(() =>
    {
        var account = server.Server.Accounts[ann.Key];
        return server.Get<ChestTable>().Give(account, ChestRewardFunction.CreateNewChest_GiveSpecialChest("silver", 1, account.Data)).Key;
    });

    private BuyShopItemRequest Buy(string shopId) => new(ann.Data.shopRefreshTable![shopId].slotTable[0], shopId, adTokenKey: AdRules.NoAdKey);

    private void Set(TimeSpan change, bool isServerOn)
    {
        if (!isServerOn) server.Stop();
        server.MoveDate(change);
        if (!isServerOn) server.Start();
        ann.Reconnect();
    }
}
