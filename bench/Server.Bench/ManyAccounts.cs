/*
 * Compares the processor time that the same requests take with 100 accounts and with 100,000. For
 * each size Measure starts a new server, has Fill add copies of one account, logs in a separate
 * client and takes a median per request with MedianOf. The public Measure then prints both medians
 * and their ratio, where a value near 1 means that the number of accounts hardly matters.
 */
namespace ZarnGame;

/// <summary>What requests cost the loop on a server with few accounts and on one with many.</summary>
internal static class ManyAccounts
{
    private const int Few = 100;
    private const int Many = 100_000;
    private const int PerTransaction = 1000;
    private const int Tries = 30;

    private static readonly Dictionary<string, Func<TestClient, RequestBase>> Requests = new()
    {
        ["a stored request"] = static _ => new SetPlayerFlagRequest("Bench", Guid.NewGuid().ToString()),
        ["all player data"] = static _ => new GetAllPlayerDataRequest(),
        ["a search for players"] = static _ => new SearchOtherPlayerRequest { playerName = "bench12" },
        ["another player's profile"] = static client => new GetOtherPlayerInfoRequest { playerID = client.Key },
        ["the general boards"] = static _ => new GeneralLeaderboardRequest(Rehearsal.GeneralBoards),
        ["a union search"] = static _ => new SearchUnionRequest(""),
    };

    public static void Measure()
    {
        var (few, many) = (Measure(Few), Measure(Many));
        foreach (var what in Requests.Keys)
            Console.WriteLine($"{what,-26} {few[what],7:0.00} ms with {Few} accounts, {many[what],7:0.00} with {Many}: {many[what] / few[what]:0.0} times");
    }

    private static Dictionary<string, double> Measure(int accounts)
    {
        // The burst limit lies far above the 360 requests sent here: six kinds, 30 tries, two
        // passes.
        using var server = new TestServer(static options => options with
        {
            VerifiesPeeks = false, RunsBackgroundWorkInline = false, Limits = new() { RequestBurst = 100_000 },
        });
        // The virtual clock must not outrun the pool.
        server.Stepped += static () => Thread.Sleep(1);
        // Fills in portions of at most 1000: 100 accounts take one run, 100,000 take a hundred.
        for (var made = 0; made < accounts; made += PerTransaction) server.Run(() => Fill(server, made, Math.Min(PerTransaction, accounts - made)));
        var client = server.LogIn(AccountStage.WeekOld);
        // Once without counting, for the code that is compiled on first use.
        foreach (var make in Requests.Values) MedianOf(server, client, make);
        return Requests.ToDictionary(static request => request.Key, request => MedianOf(server, client, request.Value));
    }

    /// <summary>Copies one account, which takes a tenth of the time that making them takes.</summary>
    private static void Fill(TestServer server, int first, int count)
    {
        var accounts = server.Server.Accounts;
        // Written once and read anew for each copy, so that the copies share no objects.
        var pattern = StoredForm.Write(server.Get<ComputerPlayers>().PeekAt(server.Get<ComputerPlayers>().Profiles[0]));
        for (var number = first; number < first + count; number++)
        {
            var account = StoredForm.Read<Account>(pattern);
            // The pattern is a computer player, but the copies should count as people.
            account.IsComputer = false;
            // Set before Put, because each copy needs a key of its own in place of the pattern's.
            account.Player.PlayerKey = $"{number}";
            account.Player.AccountName = $"Bench{number}";
            // Spreads the ratings over 0 to 3999: number 4001 gets 1, and among 100,000 accounts
            // 25 share each rating.
            account.Player.ELO = number % 4000;
            accounts.Put(account.Key, account);
        }
    }

    private static double MedianOf(TestServer server, TestClient client, Func<TestClient, RequestBase> make)
    {
        var times = new double[Tries];
        for (var i = 0; i < Tries; i++)
        {
            using var entered = server.Server.Context.Enter();
            var request = client.Send(make(client));
            while (client.AnswerTo(request) == null)
            {
                server.Server.WaitForWork();
                // An answer may need several steps, whose times add up. Waiting for work stays
                // outside the clock.
                times[i] += ThreadClock.Time(server.Server.Step);
            }
        }
        Array.Sort(times);
        // Index 15 of 30 sorted times, the upper of the two middle ones.
        return times[Tries / 2];
    }
}
