/*
 * Checks the general leaderboards over their weekly course: ranks count until Sunday evening, then
 * freeze and are paid by mail, and later a new count begins. Tests set ratings directly in the
 * player data, move the server's date across these points and ask for boards as a client would.
 * Moving the date of a running server lets it live through the change, whereas stopping it first
 * and moving only the clock imitates an absence. Computer accounts fill the boards, so their
 * ratings decide whether a player finds a place.
 */
namespace ZarnGame;

public sealed class GeneralBoardTests : IDisposable
{
    // The server starts on Thursday, 1 January 2026, at noon.
    private static readonly DateTime CountingEnds = new(2026, 1, 4, 20, 0, 0);

    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    /// <summary>
    /// An answer without boards becomes an empty dictionary, so callers can index it or assert that
    /// it is empty without a null check.
    /// </summary>
    private static Dictionary<string, GeneralLeaderboardData> Ask(TestClient client, List<string>? ids, List<int>? pages = null, List<int>? sizes = null) =>
        client.Ask<GeneralLeaderboardResponse>(new GeneralLeaderboardRequest(ids, pages, sizes)).leaderboardData ?? [];

    private static List<MailDBEntity> BoardMails(TestClient client) =>
        [.. client.Data.playerMail!.Values.Where(static mail => mail.Title.Contains("Board_"))];

    /// <summary>A computer account that has lost all its rating leaves a place on the board free.</summary>
    private void RateEveryComputer() =>
        server.Run(() => server.Get<ComputerPlayers>().All().ToList().ForEach(static computer => computer.Player.ELO += 2));

    /// <summary>
    /// The clock goes from Thursday noon to Sunday 20:01, where ranks are frozen, then to 23:01,
    /// where no board is shown, and to Monday 01:01, where counting has begun again.
    /// </summary>
    [Fact]
    public void EveryBoardIsFilledShowsTheOwnPlaceAndPaysItOnceWhenItsRanksFreeze()
    {
        var (ann, newcomer) = (server.LogIn(AccountStage.Veteran), server.LogIn());
        var ids = server.Run(static () => LeaderboardDisplayExcelManager.Instance.GetAllLeaderboardIDs());
        Assert.All(Ask(newcomer, ids).Values, static board => Assert.True(board is { items.Count: >= 12, myItem: null }, $"{board.mainDBEntity}"));

        ann.Change(static data =>
        {
            data.playerDBEntity!.ELO = 5000;
            data.ffaPlayerData!.nowElo = 500;
        });
        var rating = Ask(ann, ["Rating"])["Rating"];
        Assert.Equal((1, "5000", ann.Key), (rating.myItem!.rank, rating.myItem.score, rating.items[0].playerData!.playerKey));

        server.MoveDate(CountingEnds.AddMinutes(1) - server.Now);
        // Lowered only after the freeze: the first place asserted below must come from the frozen
        // ranks, and the restart shows that they were stored.
        ann.Change(static data => data.playerDBEntity!.ELO = 1);
        server.Restart();
        ann.Reconnect();
        var frozen = Ask(ann, ids);

        Assert.Equal((1, true), (frozen["Rating"].myItem!.rank, frozen["Rating"].mainDBEntity!.hasGenerateRewardDB));
        Assert.Equal(ann.Data.UnionKey, frozen["Unions"].myItem!.unionData!.UnionKey);
        var mail = Assert.Single(BoardMails(ann));
        // One mail covers all boards, with one line break for each board on which the player has a
        // positive rank.
        Assert.Equal(frozen.Values.Count(static board => board.myItem?.rank > 0), mail.Content.Count(static letter => letter == '\n'));
        Assert.All(["Rating", "Medals", "Unions", "Hero", "Party"], board => Assert.Contains($"Board_{board}", mail.Content));
        Assert.Contains("CardNameCategory,1021<", mail.Content);
        Assert.Equal("legendary", mail.RewardListInMail[0].chestTypeID);
        // However many boards the mail pays for, its money stands in a single entry.
        Assert.Single(mail.RewardListInMail, static reward => reward.rewardType == RewardType.money);
        Assert.Empty(BoardMails(newcomer));

        server.MoveDate(TimeSpan.FromHours(3));
        Assert.Empty(Ask(ann, ids));
        server.MoveDate(TimeSpan.FromHours(2));
        // Lifts the computer accounts to at least 2, so that none leaves a place free for a rating
        // of 1. The player then sees her score with rank -2, which stands for no place on the
        // board.
        RateEveryComputer();
        Assert.Equal(("1", -2), Ask(ann, ["Rating"])["Rating"].myItem is { } own ? (own.score, own.rank) : default);
    }

    [Fact]
    public void WhoeverScoresInTheirFirstPartyStandsOnItsBoard()
    {
        var ann = server.LogIn();
        ann.Change(static data =>
        {
            var player = data.playerDBEntity!;
            // Both counters go one past the requirement, so that the party is open to this new
            // account.
            player.WinCount = player.TotalPlayCount = SystemConstraintExcelManager.Instance.GetDataByID("party")!.totalGameWinRequire + 1;
            data.ffaPlayerData!.nowElo = 40;
        });
        Assert.Equal("40", Ask(ann, ["Party"])["Party"].myItem?.score);
    }

    [Fact]
    public void ComputerAccountsClimbThePartyBoardAnewEachSeason()
    {
        // Fetched before the clock moves, because the same call would name another season later.
        var season = server.Run(() => server.Get<PartySeasons>().Current()!);
        server.MoveDate(season.finishBattleTime - server.Now);
        var atTheEnd = BestRating();
        server.MoveDate(season.finishEventTime.AddHours(1) - server.Now);

        Assert.InRange(atTheEnd, 600, 1600);
        Assert.InRange(BestRating(), 1, 70);

        int BestRating() => server.Run(() => server.Get<ComputerPlayers>().All().Max(static account => account.Data.ffaPlayerData!.nowElo));
    }

    [Fact]
    public void AServerThatWarmsUpMakesItsComputerAccountsOneByOneWithNamesInTheFirstPlayersLanguage()
    {
        // Needs a server of its own, as the shared one is started without the warm-up.
        using var warm = new TestServer(static options => options with { WarmsUp = true });
        warm.WaitUntil(() => warm.Run(() => warm.Get<ComputerWarmUp>().IsRehearsed), "the rehearsal is over");
        warm.Wait(5);
        // Even after the rehearsal no account may exist, since the language for the names is known
        // only once a player logs in.
        Assert.Equal(0, Computers());

        warm.Connect(new LoginData { LoginMethod = LoginType.Normal, LoginToken = "ann", Pwd = "ann", loginLanguage = "zh" }).LogIn().Require();
        warm.WaitUntil(() => Computers() > 0, "the first account is made");
        // Catches the moment after the first account; making them in one go would already show
        // more.
        Assert.Equal(1, Computers());
        warm.Wait(20);

        Assert.Equal(ComputerProfile.Count, Computers());
        Assert.Equal(ComputerUnions.Count, warm.Run(() => warm.Get<UnionTable>().Count($"")));
        Assert.All(warm.Run(() => warm.Get<ComputerPlayers>().All().Select(static account => account.Player.AccountName).ToList()),
            static name => Assert.False(char.IsAscii(name[0]), name));

        int Computers() => warm.Run(() => warm.Server.Accounts.Count($"WHERE is_computer = {true}"));
    }

    /// <summary>
    /// Ten years span some 521 weeks, yet only the week in which the player was there is paid. The
    /// further week on the running server adds no mail, since she did not visit.
    /// </summary>
    [Fact]
    public void ABreakOfYearsPaysOnceAndWeeksWithoutAVisitPayNothing()
    {
        var key = server.LogIn(AccountStage.WeekOld).Key;
        server.Stop();
        server.Clock.MoveDate(TimeSpan.FromDays(3650));
        server.Start();
        server.MoveDate(TimeSpan.FromDays(7));

        Assert.Single(server.PlayerDataOf(key).playerMail!.Values, static mail => mail.Content.Contains("Board_"));
    }

    /// <summary>
    /// Nine days lead from Thursday the 1st to Saturday the 10th, past the end of counting on
    /// Sunday the 4th. The server is then down until Monday the 12th and misses Sunday the 11th.
    /// Both weeks must be paid, although the player logged in only once.
    /// </summary>
    [Fact]
    public void WhoeverHasStayedOnlineForWeeksIsPaidAfterACrash()
    {
        var ann = server.LogIn(AccountStage.WeekOld);
        for (var day = 0; day < 9; day++)
        {
            server.MoveDate(TimeSpan.FromDays(1));
            ann.Do(new GetAllPlayerDataRequest());
        }
        server.Stop();
        server.Clock.MoveDate(TimeSpan.FromDays(2));
        server.Start();

        Assert.Equal(2, server.PlayerDataOf(ann.Key).playerMail!.Values.Count(static mail => mail.Content.Contains("Board_")));
    }

    [Fact]
    public void PagesAndSizesAreHeldWithinBoundsAndUnknownBoardsAreLeftOut()
    {
        var ann = server.LogIn(AccountStage.WeekOld);
        RateEveryComputer();
        (List<int>? Pages, List<int>? Sizes, int Page, int Rows)[] cases =
        [
            (null, null, 0, 20), ([-5], [-1], 0, 1), ([int.MaxValue], [int.MaxValue], int.MaxValue, 0), ([0], [1000], 0, 100), ([9, 9, 2], [9, 7], 2, 7),
        ];

        // Unknown names and the repeated one leave a single board. Lists shorter than the names go
        // on with their last value: for the third name, pages 9, 9, 2 give page 2 and sizes 9, 7
        // give 7 rows. Sizes are held between 1 and 100, negative pages become 0, and a page past
        // the end stays as asked but is empty.
        Assert.All(cases, asked =>
        {
            var page = Assert.Single(Ask(ann, ["", "'; DROP TABLE accounts", "Rating", "Rating"], asked.Pages, asked.Sizes)).Value;
            Assert.Equal((asked.Page, asked.Rows), (page.currentPage, page.items.Count));
        });
        Assert.Empty(Ask(ann, null));
    }
}
