namespace ZarnGame.Game;

/// <summary>
/// Somebody who plays for about half an hour a day, for months, through the same requests as the client. The game is closed between their visits.
/// They play as well as the best of the usual computer players. A request that the rules allow and the server refuses is a fault.
/// </summary>
public sealed partial class DailyPlayer : IDisposable
{
    private static readonly TimeSpan Morning = TimeSpan.FromHours(8);
    private static readonly TimeSpan Evening = new(18, 50, 0);
    private static readonly TimeSpan Bedtime = new(22, 30, 0);

    private readonly TestServer server;
    private readonly TestClient client;
    private readonly GameContext context;
    private readonly DaysReport report = new();
    private PlayerData? known;

    private DailyPlayer(int seed, DateTime start)
    {
        server = new TestServer(options => options with { Seed = seed, VerifiesPeeks = false }, start.Date + Morning);
        client = server.LogIn();
        context = new GameContext(server.Clock, seed, server.Server.Context.Tables);
        // The client sets these when the player first sees the crown chest and their home.
        foreach (var flag in (string[])[ApplyBattleConclusionGOP.CrownExplainedFlag, "TutorialFreeGacha"]) client.Do(new SetPlayerFlagRequest(flag, "True"));
        Book("a new account");
    }

    /// <summary>What the player's client knows.</summary>
    private PlayerData Known => known ??= server.PlayerDataOf(client.Key);

    private PlayerDBEntity Player => Known.playerDBEntity!;

    private DeckDBEntity Deck => Known.GetFirstDeckByType(EDeckType.Normal);

    private DayOfWeek Weekday => server.Now.DayOfWeek;

    /// <param name="battlesADay">Those for events included.</param>
    /// <param name="wrongDays">How far the clock is ahead on the second evening; negative if it is behind.</param>
    /// <param name="onDay">Called after each day.</param>
    public static DaysReport Run(
        int seed, DateTime start, int days, int battlesADay = BattlesOfHalfAnHour, int wrongDays = 0, Action? onDay = null)
    {
        using var player = new DailyPlayer(seed, start) { battlesADay = battlesADay };
        using var entered = player.context.Enter();
        try
        {
            for (var day = 0; day < days; day++)
            {
                player.LiveOneDay(start.Date.AddDays(day), day == 1 ? TimeSpan.FromDays(wrongDays) : TimeSpan.Zero);
                onDay?.Invoke();
            }
        }
        catch (TestFault fault)
        {
            player.report.Faults.Add($"{player.server.Now}: {fault.Message}\nTo repeat it: ./run days --seed {seed} --from {start:yyyy-MM-dd} --days {days}");
        }
        return player.report;
    }

    public void Dispose() => server.Dispose();

    private void LiveOneDay(DateTime date, TimeSpan clockError)
    {
        ComeBackAt(date + Morning);
        Collect();
        RaiseCards();
        if (Weekday is DayOfWeek.Tuesday or DayOfWeek.Friday) PlayFairFight();

        SetClock(clockError);
        ComeBackAt(date + clockError + Evening);
        Collect();
        Shop();
        RaiseCards();
        MeetUnion();
        UseItems();
        PlayEvents();
        PlayLadder();
        Collect();
        RaiseCards();

        SetClock(-clockError);
        ComeBackAt(date + Bedtime);
        Collect();
        report.EndDay(Known);
    }

    /// <summary>The game was closed since the last visit, and the server with it.</summary>
    private void ComeBackAt(DateTime time)
    {
        if (time > server.Now)
        {
            server.Stop();
            server.Clock.Advance(time - server.Now);
            server.Start();
            client.Reconnect();
        }
        client.Ask<GetBattleEventDataResponse>(new GetBattleEventDataRequest());
        Book("between visits");
    }

    /// <summary>While the game is closed.</summary>
    private void SetClock(TimeSpan change)
    {
        if (change == TimeSpan.Zero) return;
        server.Stop();
        server.Clock.MoveDate(change);
        server.Start();
        client.Reconnect();
    }

    private void Pass(TimeSpan time)
    {
        server.Step(time);
        known = null;
    }

    /// <summary>Does what the client's own check allows.</summary>
    private bool Do(string source, GameOPBase check, RequestBase request)
    {
        if (!check.check(Known).IsGeneralSuccsess()) return false;
        client.Do(request);
        Book(source);
        return true;
    }

    private void Book(string source)
    {
        known = null;
        server.Run(() => report.Book(source, server.Server.Accounts.Peek(client.Key)!.Data));
    }
}
