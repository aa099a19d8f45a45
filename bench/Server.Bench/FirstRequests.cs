using System.Diagnostics;

namespace ZarnGame;

/// <summary>
/// How long requests hold the loop that find no computer accounts, boards or battles yet. Each has a new server. The second round shows what is
/// left when the code has been compiled.
/// </summary>
internal static class FirstRequests
{
    /// <summary>Late in the week and in the tournament's second round, when every board has rows and every list replays.</summary>
    private static readonly DateTime Saturday = new(2026, 1, 31, 19, 30, 0);

    /// <summary>The ids of all.</summary>
    public static List<string> GeneralBoards => [.. GeneralLeaderBoardExcelManager.Instance.GetList().Select(static row => row.id)];

    public static void Measure()
    {
        for (int round = 0; round < 2; round++)
        {
            Ask("an arena's top list", static _ => new GetListReplayRequest(new() { replayType = EReplayListType.Top, arenaLv = 5, limit = 10 }));
            Ask("a run's board", static client =>
                new GetLeaderBoardRequest(ELeaderBoardType.SingleBattle, mainKey: client.Data.SingleBattle_Current!.Values.Single().key, itemCount: 20));
            Ask("the fair fight's board", static client => new GetLeaderBoardRequest(
                ELeaderBoardType.FairFight, ELeaderBoardTarget.TotalWinCount, mainKey: client.Data.currentPvPFairFightEvent!.key, itemCount: 20));
            Ask("the general boards", static _ => new GeneralLeaderboardRequest(GeneralBoards));
            Ask("the cup's draw", static _ => new GetKnockoutDataRequest(-1));
            Ask("a cup match to watch", static client => new TryEnterKnockoutBattleRequest(CupOf(client), 2, 0));
            Ask("a cup replay", static client => new KnockoutGetDetailAndReplayRequest(CupOf(client), 1, 0));
            Ask("a union's shopping board", static _ => new GetUnionShopActLeaderboardRequest(-1, 0, default), AccountStage.Veteran);
            Ask("the territory standings", static _ => new GetTerritoryUnionRecordRequest(-1), AccountStage.Veteran);
            Ask("a union search", static _ => new SearchUnionRequest(""));
            Ask("recommended friends", static _ => new GetServerRecommendFriendDataRequest());
        }
    }

    private static int CupOf(TestClient client) => client.Ask<GetKnockoutDataResponse>(new GetKnockoutDataRequest(-1)).clientData!.seasonData!.key;

    private static void Ask(string what, Func<TestClient, RequestBase> make, AccountStage stage = AccountStage.New)
    {
        using var server = new TestServer(static options => options with { VerifiesPeeks = false, RunsBackgroundWorkInline = false }, Saturday);
        // The virtual clock must not outrun the pool.
        server.Stepped += static () => Thread.Sleep(1);
        var client = server.LogIn(stage);
        using var entered = server.Server.Context.Enter();
        int request = client.Send(make(client));
        var (asked, longest, whole) = (Stopwatch.GetTimestamp(), 0.0, 0.0);
        while (client.AnswerTo(request) == null)
        {
            server.Server.WaitForWork();
            double time = ThreadClock.Time(server.Server.RunDueWork);
            server.Server.CommitAndSend();
            (longest, whole) = (Math.Max(longest, time), whole + time);
        }
        Console.WriteLine($"{what,-28} held the loop for {longest,6:0.0} ms at once, {whole,6:0.0} in all; " +
            $"answered after {Stopwatch.GetElapsedTime(asked).TotalMilliseconds,6:0} ms");
    }
}
