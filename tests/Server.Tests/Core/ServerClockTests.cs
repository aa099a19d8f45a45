/*
 * Checks that a server whose clock jumps still gives its players their days, chests, passes and
 * events on time. ComeAt is the tool for it: it puts the clock at a given time, with the server
 * stopped or running, and reconnects Ann. The tests then ask for things that depend on time and
 * compare the results with the evenings that really passed. GiveChest supplies chests whose
 * countdown has begun, as a measure of time that must not get lost.
 */
namespace ZarnGame;

public sealed class ServerClockTests : IDisposable
{
    private static readonly DateTime FirstEvening = new(2026, 4, 30, 20, 0, 0);

    private readonly TestServer server = new(startedAt: FirstEvening);
    private readonly TestClient ann;

    public ServerClockTests()
    {
        ann = server.LogIn(AccountStage.WeekOld);
        // Enough of both currencies that no purchase fails for lack of them.
        ann.Change(static data => data.playerDBEntity!.AccountDiamond = data.playerDBEntity.AccountMoney = 100_000);
    }

    public void Dispose() => server.Dispose();

    /// <summary>Somebody plays for an hour every evening. Whatever happens to the clock, there is a new day for them, and yesterday's chest opens.</summary>
    /// <param name="hoursAhead">What the clock is wrong by.</param>
    /// <param name="minutes">It is put right so long after each start.</param>
    [Theory]
    [InlineData("none", 0, 0, 0, 0)]
    [InlineData("a virtual server that is paused at night", -23, 0, 99, 1)]
    [InlineData("an empty battery: each start in the year 2000", -230_000, 0, 99, 15)]
    [InlineData("an empty battery that nobody makes up for", -230_000, 0, 99, 60)]
    [InlineData("each start in the last month", -700, 0, 99, 5)]
    [InlineData("a flight from Los Angeles to Tokyo, and back", 17, 5, 12, 60)]
    [InlineData("a flight from Tokyo to Los Angeles, and back", -17, 5, 12, 60)]
    [InlineData("two systems, of which one is eight hours ahead", 8, 0, 99, 30)]
    [InlineData("the end of summer time", -1, 10, 99, 60)]
    [InlineData("a year ahead for one evening", 8760, 5, 6, 60)]
    [InlineData("a year ahead for two weeks", 8760, 5, 19, 60)]
    [InlineData("a week behind for two weeks", -168, 5, 19, 60)]
    public void WhoeverComesEveryEveningHasANewDay(string accident, int hoursAhead, int from, int to, int minutes)
    {
        const int Evenings = 20;
        var (days, chestsOpened, chest) = (0, 0, GiveChest());
        var isPaused = accident.Contains("paused");
        for (var evening = 1; evening <= Evenings; evening++)
        {
            // The upper end is exclusive: with 5 and 12 the clock is wrong on evenings 5 to 11.
            var error = TimeSpan.FromHours(evening >= from && evening < to ? hoursAhead : 0);
            // A paused machine keeps its server running, so that server sees the date jump, while
            // the others find the new date when they start.
            ComeAt(FirstEvening.AddDays(evening) + error, isPaused);
            Play();
            server.Step(TimeSpan.FromMinutes(minutes));
            // With 60 minutes the clock stays wrong for the whole visit, and the next evening is
            // the first chance to put it right.
            if (minutes < 60) ComeAt(FirstEvening.AddDays(evening).AddMinutes(minutes), isServerOn: true);
            server.Step(TimeSpan.FromMinutes(60 - minutes));
            ann.Reconnect();
            Play();
        }
        // Where each start counts as a day, the hours of play come on top.
        Assert.InRange(days, Evenings - 1, accident.Contains("two systems") ? 2 * Evenings : accident.Contains("nobody") ? Evenings + 1 : Evenings);
        Assert.InRange(chestsOpened, Evenings, 2 * Evenings);

        void Play()
        {
            if (Succeeds(new CheckAndGetNewDailyMissionRequest())) days++;
            // The same chest is tried until it opens, and only then replaced, so each one counts
            // once.
            if (!Succeeds(new OpenChestRequest(chest))) return;
            chestsOpened++;
            chest = GiveChest();
        }
    }

    [Theory]
    [InlineData(2)]
    [InlineData(365)]
    public void WhatBeganWhileTheClockWasAheadEndsOnTime(int daysAhead)
    {
        ann.Do(Buy("Subscription"));
        // The second pass is bought while the clock is ahead, so its dates have to come back
        // together with the clock. After 365 days the first pass would be over, but it has to be
        // there again, too.
        ComeAt(FirstEvening.AddDays(daysAhead), isServerOn: false);
        ann.Do(Buy("MonthlyDiamond"));
        ComeAt(FirstEvening.AddHours(1), isServerOn: false);
        server.Step(TimeSpan.FromMinutes(10));
        ann.Reconnect();

        var end = FirstEvening.Date.AddDays(30);
        // A pass ends with the last tick of a day. The added tick makes that the midnight of 30
        // May, 30 days after the first evening.
        Assert.Equal([end, end], ann.Data.subscriptionContainer!.GetAllSubscription().Select(static pass => pass.expireTime.AddTicks(1)));
        // Events that began while the clock was ahead may not be left with a start in the future,
        // nor with one more than 28 days ago.
        server.Run(() => Assert.All(
            (DateTime[])
            [
                server.Get<LotteryRoundTable>().Current()!.Main.startTime, server.Get<PartySeasons>().Current()!.startTime,
                server.Get<UnionActivities>().CurrentOf(EUnionActivityType.ShoppingEvent)!.Record.startTime,
            ],
            start => Assert.InRange(start, server.Now.AddDays(-28), server.Now)));
    }

    [Fact]
    public void ABackupOfAMonthAgoGoesOn()
    {
        var file = Path.Combine(server.DataFolder, "server.db");
        var chest = GiveChest();
        server.Stop();
        // The file is read and later replaced only while the server is stopped.
        var backup = File.ReadAllBytes(file);
        ComeAt(FirstEvening.AddDays(30), isServerOn: false);
        ann.Do(new OpenChestRequest(chest));
        server.Stop();
        File.WriteAllBytes(file, backup);
        server.Start();
        ann.Reconnect();

        ann.Do(new CheckAndGetNewDailyMissionRequest());
        // The backup is from before the chest was opened, so the same key has to work a second
        // time.
        ann.Do(new OpenChestRequest(chest));
    }

    private bool Succeeds(RequestBase request) => ann.Ask<ResponseBase>(request).ResultCode.IsGeneralSuccsess();

    /// <summary>
    /// Moves the date by the difference to the server's present time, whichever way that is. The
    /// link is made anew in both cases.
    /// </summary>
    private void ComeAt(DateTime time, bool isServerOn)
    {
        if (!isServerOn) server.Stop();
        server.MoveDate(time - server.Now);
        if (!isServerOn) server.Start();
        ann.Reconnect();
    }

    private BuyShopItemRequest Buy(string shopId) => new(ann.Data.shopRefreshTable![shopId].slotTable[0], shopId, adTokenKey: AdRules.NoAdKey);

    /// <summary>
    /// The countdown is started at once, so that the chest can be ready by the next evening.
    /// </summary>
    private int GiveChest()
    {
        var key = server.Run(() =>
        {
            var account = server.Server.Accounts[ann.Key];
            return server.Get<ChestTable>().Give(account, ChestRewardFunction.CreateNewChest_GiveSpecialChest("silver", 1, account.Data)).Key;
        });
        ann.Do(new ChestStartCountDownRequest(key));
        return key;
    }
}
