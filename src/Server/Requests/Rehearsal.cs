namespace ZarnGame.Server;

/// <summary>
/// The requests that find no computer accounts, boards or battles on a new server. Code is compiled when it first runs, and theirs would hold the
/// loop for a tenth of a second at a time. So another server runs them once in the background, on a thread of its own, as well as a player's return
/// to a battle.
/// </summary>
public static class Rehearsal
{
    /// <summary>Late in the week and in the tournament's second round, when every board has rows and every list replays.</summary>
    private static readonly DateTime Saturday = new(2026, 1, 31, 19, 30, 0);

    /// <summary>The ids of all.</summary>
    public static List<string> GeneralBoards => [.. GeneralLeaderBoardExcelManager.Instance.GetList().Select(static row => row.id)];

    /// <summary>What they ask for.</summary>
    /// <param name="replays">The length of the top list, whose battles have to be played first.</param>
    public static IReadOnlyList<(string Subject, Func<TestClient, RequestBase> Make)> Requests(int replays) =>
    [
        ("an arena's top list", _ =>
            new GetListReplayRequest(new() { replayType = EReplayListType.Top, arenaLv = 5, limit = replays })),
        ("a run's board", static client =>
            new GetLeaderBoardRequest(ELeaderBoardType.SingleBattle, mainKey: client.Data.SingleBattle_Current!.Values.Single().key, itemCount: 20)),
        ("the fair fight's board", static client => new GetLeaderBoardRequest(
            ELeaderBoardType.FairFight, ELeaderBoardTarget.TotalWinCount, mainKey: client.Data.currentPvPFairFightEvent!.key, itemCount: 20)),
        ("the general boards", static _ => new GeneralLeaderboardRequest(GeneralBoards)),
        ("the cup's draw", static _ => new GetKnockoutDataRequest(-1)),
        ("a cup match to watch", static client => new TryEnterKnockoutBattleRequest(CupOf(client), 2, 0)),
        ("a cup replay", static client => new KnockoutGetDetailAndReplayRequest(CupOf(client), 1, 0)),
        ("a union's shopping board", static _ => new GetUnionShopActLeaderboardRequest(-1, 0, default)),
        ("the territory standings", static _ => new GetTerritoryUnionRecordRequest(-1)),
        ("a union search", static _ => new SearchUnionRequest("")),
        ("recommended friends", static _ => new GetServerRecommendFriendDataRequest()),
    ];

    public static TestServer NewServer(Func<ServerOptions, ServerOptions> configure) =>
        new(options => configure(options with { VerifiesPeeks = false }), Saturday);

    /// <summary>Logs in a new player, who leads a union because some of the requests are a member's.</summary>
    public static TestClient LogIn(TestServer server)
    {
        var client = server.LogIn();
        server.Run(() => server.Get<UnionMembership>().Found(server.Server.Accounts[client.Key], new UnionDBEntity { Name = "Rehearsal" }));
        return client;
    }

    public static void Run(TableSet tables)
    {
        using var server = NewServer(options => options with { Tables = tables });
        var client = LogIn(server);
        AskAll();
        using (var fighter = new TestFighter(server, client).Search())
        {
            fighter.PlayUntil(() => fighter.HasTurn);
            // Now everything exists, but has to be read.
            server.Restart();
            fighter.Resume();
            fighter.PlayUntil(() => fighter.Battle != null);
        }
        AskAll();

        void AskAll()
        {
            using var entered = server.Server.Context.Enter();
            foreach (var (_, make) in Requests(replays: 1))
                client.Ask<ResponseBase>(make(client));
        }
    }

    private static int CupOf(TestClient client) => client.Ask<GetKnockoutDataResponse>(new GetKnockoutDataRequest(-1)).clientData!.seasonData!.key;
}
