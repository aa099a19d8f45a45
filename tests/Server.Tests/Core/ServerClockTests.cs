using static ZarnGame.GameOPResultCode;

namespace ZarnGame;

/// <summary>The machine's date is wrong for an evening, and right again the next morning.</summary>
public sealed class ServerClockTests : IDisposable
{
    private static readonly TimeSpan Month = TimeSpan.FromDays(30);

    private readonly TestServer server = new();
    private readonly TestClient ann;
    private int days;

    public ServerClockTests()
    {
        ann = server.LogIn(AccountStage.WeekOld);
        server.Clock.Boot = "first";
        server.Step(TimeSpan.FromMinutes(30));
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
        Set(TimeSpan.FromDays(wrongDays), isServerOn, isMachineOn: isServerOn);
        ann.Ask<CheckAndGetNewDailyMissionResponse>(new CheckAndGetNewDailyMissionRequest());
        ann.Do(Buy("MonthlyDiamond"));
        Assert.Equal(ShopItemsAreAlreadyBought, ann.Refusal(Buy("RookieGift")));
        var chest = GiveChest();
        ann.Do(new ChestStartCountDownRequest(chest));
        server.Step(TimeSpan.FromHours(1));

        Set(TimeSpan.FromDays(-wrongDays), isServerOn, isMachineOn: isServerOn);

        // The day's missions were dealt before.
        Assert.Equal(NoNeedToGetNewNormalMissionError, ann.Refusal(new CheckAndGetNewDailyMissionRequest()));
        Assert.Equal(ChestCountDownNotFinishError, ann.Refusal(new OpenChestRequest(chest)));
        Assert.Equal([today + Month, today + Month], ann.Data.subscriptionContainer!.GetAllSubscription().Select(static pass => pass.expireTime.AddTicks(1)));
        for (var day = 1; day < 8; day++)
        {
            Sleep(TimeSpan.FromDays(1));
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
        Set(TimeSpan.FromDays(365), isServerOn: false, isMachineOn: false);
        ann.Do(new CheckAndGetNewDailyMissionRequest());
        server.Run(() => server.Server.Database.Write("DELETE FROM clock"));
        Set(TimeSpan.FromDays(-364), isServerOn: false, isMachineOn: false);

        ann.Do(new CheckAndGetNewDailyMissionRequest());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(40)]
    public void WhoeverSetsTheClockForwardEachEveningHasOneMoreDayAMonth(int ahead)
    {
        const int Evenings = 10;
        for (var evening = 0; evening < Evenings; evening++)
        {
            Count();
            Set(TimeSpan.FromDays(ahead), isServerOn: false, isMachineOn: false);
            Count();
            server.Step(TimeSpan.FromHours(1));
            Set(TimeSpan.FromDays(-ahead), isServerOn: false, isMachineOn: false);
            Count();
            Sleep(TimeSpan.FromHours(23));
        }
        Assert.InRange(days, Evenings - 1, Evenings + 1);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AnEveningOfTripsAheadChangesNothing(bool isServerOn)
    {
        var chest = GiveChest();
        ann.Do(new ChestStartCountDownRequest(chest));
        var before = server.Server.Now;
        for (var trip = 0; trip < 5; trip++)
        {
            Set(TimeSpan.FromHours(trip == 4 ? 10_000 : 20), isServerOn);
            server.Step(TimeSpan.FromMinutes(10));
            Assert.Equal(before.AddMinutes(10 * (trip + 1)), server.Server.Now, TimeSpan.FromSeconds(1));
            Assert.Equal(NoNeedToGetNewNormalMissionError, ann.Refusal(new CheckAndGetNewDailyMissionRequest()));
            Assert.Equal(ChestCountDownNotFinishError, ann.Refusal(new OpenChestRequest(chest)));
        }

        Set(-TimeSpan.FromHours(10_080), isServerOn);

        Assert.Equal(before.AddMinutes(50), server.Server.Now, TimeSpan.FromSeconds(1));
        Assert.Equal(NoNeedToGetNewNormalMissionError, ann.Refusal(new CheckAndGetNewDailyMissionRequest()));
        Sleep(TimeSpan.FromHours(18));
        ann.Do(new CheckAndGetNewDailyMissionRequest());
        ann.Do(new OpenChestRequest(chest));
    }

    [Fact]
    public void ADateThatStaysOrComesWithAStartOfTheMachineIsBelieved()
    {
        // Somebody has put right a clock that was a day late.
        Set(TimeSpan.FromDays(1), isServerOn: true);
        server.Step(TimeSpan.FromMinutes(40));
        Set(default, isServerOn: false);
        server.Step(TimeSpan.FromMinutes(30));
        ann.Reconnect();
        ann.Do(new CheckAndGetNewDailyMissionRequest());

        // A holiday.
        Set(TimeSpan.FromDays(20), isServerOn: false, isMachineOn: false);
        ann.Do(new CheckAndGetNewDailyMissionRequest());
    }

    [Fact]
    public void DaysThatWereWaitedForAnHourEachAreNotGivenTwice()
    {
        for (var hour = 0; hour < 4; hour++)
        {
            Set(TimeSpan.FromHours(20), isServerOn: true);
            server.Step(TimeSpan.FromMinutes(61));
            ann.Reconnect();
            Count();
        }
        Assert.Equal(3, days);
        Set(-TimeSpan.FromHours(80), isServerOn: true);
        for (var day = 0; day < 6; day++)
        {
            Count();
            Sleep(TimeSpan.FromDays(1));
        }
        Assert.InRange(days, 6, 7);
    }

    [Theory]
    [InlineData("A week ahead for weeks")]
    [InlineData("Three days ahead since the first start")]
    [InlineData("Each start in 2000")]
    [InlineData("Each start in 2040")]
    [InlineData("Each start eight hours ahead")]
    public void AnAccidentCostsNoDayAndNoPass(string accident)
    {
        const int Evenings = 12;
        var error = accident switch { "A week ahead for weeks" => 7, "Three days ahead since the first start" => 3, _ => 0 };
        server.Step(TimeSpan.FromHours(7));
        if (error == 7) Set(TimeSpan.FromDays(error), isServerOn: false, isMachineOn: false);
        Count();
        days = 0;
        ann.Do(Buy("Subscription"));
        var end = ann.Data.subscriptionContainer!.GetAllSubscription().Single().expireTime;
        for (var evening = 0; evening < Evenings; evening++)
        {
            server.Step(TimeSpan.FromHours(1));
            Sleep(TimeSpan.FromHours(23));
            var wrong = accident switch
            {
                "Each start in 2000" => new DateTime(2000, 1, 1) - server.Now,
                "Each start in 2040" => new DateTime(2040, 1, 1) - server.Now,
                "Each start eight hours ahead" => TimeSpan.FromHours(8),
                _ => default,
            };
            if (wrong != default) Set(wrong, isServerOn: false, isMachineOn: false);
            Count();
            server.Step(TimeSpan.FromMinutes(2));
            if (wrong != default) Set(-wrong, isServerOn: true);
            Count();
        }
        Set(TimeSpan.FromDays(-error), isServerOn: false);
        server.Step(TimeSpan.FromHours(1));
        ann.Reconnect();
        Count();
        Assert.InRange(days, Evenings, Evenings + 1);
        Assert.Equal(end.AddDays(-error), ann.Data.subscriptionContainer!.GetAllSubscription().Single().expireTime);
        Sleep(TimeSpan.FromDays(1));
        ann.Do(new CheckAndGetNewDailyMissionRequest());
    }

    [Fact]
    public void AJourneyWestCostsNothing()
    {
        Count();
        Sleep(TimeSpan.FromHours(22));
        Count();
        ann.Do(Buy("Subscription"));
        var end = ann.Data.subscriptionContainer!.GetAllSubscription().Single().expireTime;
        Set(-TimeSpan.FromHours(8), isServerOn: false);
        Count();
        Assert.Equal(end, ann.Data.subscriptionContainer!.GetAllSubscription().Single().expireTime);
        Sleep(TimeSpan.FromHours(30));
        Count();
        Assert.Equal(2, days);
    }

    [Fact]
    public void SeveralStartsInAnEveningBringNoMoreDaysThanPass()
    {
        const int Evenings = 6;
        const int Starts = 4;
        for (var evening = 0; evening < Evenings + Starts; evening++)
        {
            Count();
            for (var start = 0; start < Starts && evening < Evenings; start++)
            {
                Set(TimeSpan.FromHours(20), isServerOn: false, isMachineOn: false);
                Count();
                server.Step(TimeSpan.FromMinutes(5));
            }
            if (evening < Evenings) Set(TimeSpan.FromHours(-20 * Starts), isServerOn: false, isMachineOn: false);
            Count();
            Sleep(TimeSpan.FromHours(23));
        }
        Assert.InRange(days, Evenings + Starts, Evenings + Starts + Starts);
    }

    [Theory]
    [InlineData(20, 1)]
    [InlineData(1000, 1)]
    [InlineData(7, 3)]
    public void ACountdownThatEndedByALaterDateGoesOn(int hours, int starts)
    {
        var chest = GiveChest();
        ann.Do(new ChestStartCountDownRequest(chest));
        server.Step(TimeSpan.FromHours(1));
        for (var start = 0; start < starts; start++) Set(TimeSpan.FromHours(hours), isServerOn: false, isMachineOn: false);
        Assert.True(server.Run(() => server.Server.Accounts[ann.Key].Data.playerChest![chest].IsChestCountComplete));

        Set(TimeSpan.FromHours(-hours * starts), isServerOn: false, isMachineOn: false);

        server.Step(TimeSpan.FromMinutes(119));
        Assert.Equal(ChestCountDownNotFinishError, ann.Refusal(new OpenChestRequest(chest)));
        server.Step(TimeSpan.FromMinutes(2));
        ann.Do(new OpenChestRequest(chest));
    }

    /// <summary>Takes the day's missions if there are new ones.</summary>
    private void Count()
    {
        if (ann.Ask<CheckAndGetNewDailyMissionResponse>(new CheckAndGetNewDailyMissionRequest()).ResultCode.IsGeneralSuccsess()) days++;
    }

    private void Sleep(TimeSpan time)
    {
        server.Stop();
        server.Clock.Boot += "+1";
        server.Clock.Advance(time);
        server.Start();
        ann.Reconnect();
    }

    private int GiveChest() => server.Run(() =>
    {
        var account = server.Server.Accounts[ann.Key];
        return server.Get<ChestTable>().Give(account, ChestRewardFunction.CreateNewChest_GiveSpecialChest("silver", 1, account.Data)).Key;
    });

    private BuyShopItemRequest Buy(string shopId) => new(ann.Data.shopRefreshTable![shopId].slotTable[0], shopId, adTokenKey: AdRules.NoAdKey);

    private void Set(TimeSpan change, bool isServerOn, bool isMachineOn = true)
    {
        if (!isServerOn) server.Stop();
        if (!isMachineOn) server.Clock.Boot += "+1";
        server.MoveDate(change);
        if (!isServerOn) server.Start();
        ann.Reconnect();
    }
}
