/*
 * Checks the two boards that rank players by what they have spent, one weekly and one running
 * longer. A purchase made through the shop must count on both, survive a restart and be paid by
 * one mail per board when that board's period ends. Queries with odd windows or targets are
 * checked separately.
 */
namespace ZarnGame;

public sealed class PayRankTests : IDisposable
{
    private const string Month = "PayRank_Accumulate";
    private const string Week = "PayRank_Weekly";

    // The server starts on Thursday, 1 January 2026, at noon.
    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    private static GetLeaderBoardRequest Query(string? board, int start = 1, int count = 20, ELeaderBoardTarget target = ELeaderBoardTarget.TopPlayers) =>
        new(ELeaderBoardType.PayRankLeaderBoard, target, board, startIndex: start, itemCount: count);

    [Fact]
    public void SpendingCountsOnBothBoardsAndEachPaysOnceAtItsOwnEnd()
    {
        var ann = server.LogIn(AccountStage.WeekOld);
        // Without spending a player has no rank, written as -1 on both boards; the score in an
        // answer is -1 as well.
        Assert.Equal([-1, -1], server.PlayerDataOf(ann.Key).current_PayRankLeaderBoardSelfRankDic!.Values);
        Assert.Equal(-1, ann.Ask<GetLeaderBoardResponse>(Query(Month)).myData.score);

        ann.Change(static data => data.playerDBEntity!.AccountMoney = 100_000);
        var pack = ann.Data.shopRefreshTable!["RegularDiamond01"].slotTable[1];
        ann.Do(new BuyShopItemRequest(pack, "RegularDiamond01", adTokenKey: AdRules.NoAdKey));
        var spent = server.Run(() => (long)PaymentExcelManager.Instance.GetDataByID(pack.paymentStrParam)!.cashPaid);
        server.Restart();
        ann.Reconnect();
        var answer = ann.Ask<GetLeaderBoardResponse>(Query(Week, count: 100));

        // The board holds 50 others, so the buyer makes 51.
        Assert.Equal((spent, 51), (answer.myData.score, answer.totalTreeCount));
        // With 7 rows above her score the rank is 8.
        Assert.Equal(1 + answer.list.Count(row => row.score > spent), answer.myData.globalRank);
        Assert.Equal(answer.myData.globalRank, server.PlayerDataOf(ann.Key).current_PayRankLeaderBoardSelfRankDic![Week]);

        // Leads to Monday the 5th, when the week is over but the longer period still runs.
        server.MoveDate(TimeSpan.FromDays(4));
        Assert.Equal((-1, spent), (ann.Ask<GetLeaderBoardResponse>(Query(Week)).myData.score, ann.Ask<GetLeaderBoardResponse>(Query(Month)).myData.score));
        Assert.Equal((1, 0), (MailsOf(Week), MailsOf(Month)));
        server.MoveDate(TimeSpan.FromDays(60));
        // The weeks since then bring no second weekly mail, because nothing was spent in them.
        Assert.Equal((1, 1), (MailsOf(Week), MailsOf(Month)));

        int MailsOf(string board) => ann.Data.playerMail!.Values.Count(mail => mail.Title.Contains(board));
    }

    [Fact]
    public void AQueryIsHeldWithinBoundsOrRefused()
    {
        // Of 50 rows, a start below 1 begins at the first, and start 41 leaves 10 of the 20 asked
        // for. A count of -1 asks for all rows, while any other negative count tested gives none.
        var ann = server.LogIn();
        (int Start, int Count, int Rows)[] windows =
            [(0, 1, 1), (int.MinValue, int.MaxValue, 50), (41, 20, 10), (int.MaxValue, 20, 0), (1, -7, 0), (1, -1, 50)];

        Assert.All(windows, window => Assert.Equal(window.Rows, ann.Ask<GetLeaderBoardResponse>(Query(Month, window.Start, window.Count)).list.Count));
        Assert.Equal(GameOPResultCode.SBattle_Leaderboard_NoData, ann.Refusal(Query(null)));
        Assert.Equal(GameOPResultCode.NoLeaderBoardTarget, ann.Refusal(Query(Month, target: ELeaderBoardTarget.Guild)));
        Assert.Equal(GameOPResultCode.NoLeaderBoardType, ann.Refusal(new GetLeaderBoardRequest((ELeaderBoardType)99)));
    }
}
