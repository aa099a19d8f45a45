namespace ZarnGame;

/// <summary>
/// The requests that find no computer accounts, boards or battles on a new server. Code is compiled when it first runs, and theirs would hold the
/// loop for a tenth of a second at a time. So another server runs them once in the background, on a thread of its own.
/// </summary>
public static class Rehearsal
{
    /// <summary>Late in the week and in the tournament's second round, when every board has rows and every list replays.</summary>
    private static readonly DateTime Saturday = new(2026, 1, 31, 19, 30, 0);

    /// <summary>The ids of all.</summary>
    public static List<string> GeneralBoards => [.. GeneralLeaderBoardExcelManager.Instance.GetList().Select(static row => row.id)];

    /// <summary>What they ask for, and who may ask.</summary>
    /// <param name="replays">The length of the top list, whose battles have to be played first.</param>
    public static IReadOnlyList<(string Subject, AccountStage Stage, Func<TestClient, RequestBase> Make)> Requests(int replays) =>
    [
        ("an arena's top list", AccountStage.New, _ =>
            new GetListReplayRequest(new() { replayType = EReplayListType.Top, arenaLv = 5, limit = replays })),
        ("a run's board", AccountStage.New, static client =>
            new GetLeaderBoardRequest(ELeaderBoardType.SingleBattle, mainKey: client.Data.SingleBattle_Current!.Values.Single().key, itemCount: 20)),
        ("the fair fight's board", AccountStage.New, static client => new GetLeaderBoardRequest(
            ELeaderBoardType.FairFight, ELeaderBoardTarget.TotalWinCount, mainKey: client.Data.currentPvPFairFightEvent!.key, itemCount: 20)),
        ("the general boards", AccountStage.New, static _ => new GeneralLeaderboardRequest(GeneralBoards)),
        ("the cup's draw", AccountStage.New, static _ => new GetKnockoutDataRequest(-1)),
        ("a cup match to watch", AccountStage.New, static client => new TryEnterKnockoutBattleRequest(CupOf(client), 2, 0)),
        ("a cup replay", AccountStage.New, static client => new KnockoutGetDetailAndReplayRequest(CupOf(client), 1, 0)),
        ("a union's shopping board", AccountStage.Veteran, static _ => new GetUnionShopActLeaderboardRequest(-1, 0, default)),
        ("the territory standings", AccountStage.Veteran, static _ => new GetTerritoryUnionRecordRequest(-1)),
        ("a union search", AccountStage.New, static _ => new SearchUnionRequest("")),
        ("recommended friends", AccountStage.New, static _ => new GetServerRecommendFriendDataRequest()),
    ];

    public static TestServer NewServer(Func<ServerOptions, ServerOptions> configure) =>
        new(options => configure(options with { VerifiesPeeks = false }), Saturday);

    public static void Run(TableSet tables)
    {
        using var server = NewServer(options => options with { Tables = tables });
        var (newcomer, veteran) = (server.LogIn(), server.LogIn(AccountStage.Veteran));
        AskAll();
        // Now everything exists, but has to be read.
        server.Restart();
        newcomer.Reconnect();
        veteran.Reconnect();
        AskAll();

        void AskAll()
        {
            using var entered = server.Server.Context.Enter();
            foreach (var (_, stage, make) in Requests(replays: 1))
            {
                var client = stage == AccountStage.New ? newcomer : veteran;
                client.Ask<ResponseBase>(make(client));
            }
        }
    }

    private static int CupOf(TestClient client) => client.Ask<GetKnockoutDataResponse>(new GetKnockoutDataRequest(-1)).clientData!.seasonData!.key;
}
