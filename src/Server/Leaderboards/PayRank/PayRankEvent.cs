namespace ZarnGame.Server;

/// <summary>
/// The event that ranks what players spend. The tables say which boards exist and for how long; within that time the event and its accumulated
/// board begin anew each month, and its other boards each Monday.
/// </summary>
internal sealed class PayRankEvent : ServerService, IPlayerDataHook, IPurchaseHook
{
    /// <summary>One computer account in this many spends anything.</summary>
    private const int ComputersPerPatron = 2;
    private const double LeastDailySpending = 2;
    private const double MostDailySpending = 90;

    /// <summary>The computer accounts that spend anything.</summary>
    public IEnumerable<ComputerProfile> Patrons => Get<ComputerPlayers>().Profiles.Where(static profile => profile.Number % ComputersPerPatron == 0);

    private PayRankScoreTable Scores => Get<PayRankScoreTable>();

    /// <summary><c>null</c> if no event runs at the time.</summary>
    public static PayRankLeaderBoardMainDBEntity? RoundAt(DateTime time)
    {
        if (PayRankLeaderBoardMainExcelManager.Instance.GetList().Find(row => row.GetIsOpen(time)) is not { } row) return null;
        var (month, monday) = (new DateTime(time.Year, time.Month, 1), time.Date.AddDays(-((int)time.DayOfWeek + 6) % 7));
        var boards = PayRankLeaderBoardSubExcelManager.Instance.GetListByMainID(row.leaderBoardID).FindAll(sub => time.IsInRange(sub.startDate, sub.endDate));
        var round = new PayRankLeaderBoardMainDBEntity(row, boards) { key = DayOf(month), startTime = month, finishTime = month.AddMonths(1) };
        foreach (var board in round.subDataDic.Values)
        {
            (board.startTime, board.finishTime) = board.subLeaderBoardID == PayRankLeaderBoardSubExcelEntity.PayRank_Accumulate
                ? (round.startTime, round.finishTime)
                : (monday, monday.AddDays(7));
            board.key = DayOf(board.startTime);
            board.twdLeaderBoardMainKey = round.key;
        }
        return round;
    }

    public void AddToPlayerData(Account account, PlayerData view)
    {
        view.current_PayRankLeaderBoard = RoundAt(Now);
        view.current_PayRankLeaderBoardSelfRankDic =
            view.current_PayRankLeaderBoard?.subDataDic.ToDictionary(static entry => entry.Key, entry => RankOf(entry.Value, account.Key));
    }

    /// <summary>Only products count, with their worth in diamonds.</summary>
    public GameOPResultCode OnPurchase(Account buyer, BuyShopItemGOP purchase, BuyShopItemResponse response)
    {
        Count(buyer, (long)(purchase.slot!.Product?.cashPaid ?? 0));
        return GameOPResultCode.Success;
    }

    /// <summary>Adds to the player's score on every board that is running.</summary>
    public void Count(Account buyer, long diamonds)
    {
        if (diamonds <= 0 || RoundAt(Now) is not { } round) return;
        foreach (var board in round.subDataDic.Values.Where(PayRank_LeaderBoardContainer.CheckNeedToAdd)) Scores.Add(board, buyer.Key, diamonds);
    }

    /// <summary>The same rank as in <see cref="Rank"/>, without making the computer accounts.</summary>
    public int RankOf(PayRankLeaderBoardSubDBEntity board, string playerKey)
    {
        if (Scores.Of(board, playerKey) is not { score: var own }) return GameDefinitions.Instance.LEADERBOARD_NOT_IN_DATA_RANK;
        var rank = 1 + Scores.Of(board).Count(other => other.score > own) + ComputerScores(board).Count(other => other.Score > own);
        return rank <= CapOf(board) ? rank : GameDefinitions.Instance.LEADERBOARD_OUT_OF_RANGE_RANK;
    }

    public PayRank_LeaderBoardContainer Rank(PayRankLeaderBoardSubDBEntity board)
    {
        var ranked = new PayRank_LeaderBoardContainer(CapOf(board));
        foreach (var record in Scores.Of(board)) ranked.AddOrModify_SingleRecord(new PayRank_LeaderBoardItem(record));
        foreach (var (profile, score) in ComputerScores(board))
            ranked.AddOrModify_SingleRecord(new() { key = Get<ComputerPlayers>().PlayerKeyOf(profile), score = score, twdLeaderBoardSubKey = board.key });
        return ranked;
    }

    private static int DayOf(DateTime time) => DateOnly.FromDateTime(time).DayNumber;

    private static int CapOf(PayRankLeaderBoardSubDBEntity board) => board.GetLeaderboardExcel()?.LeaderboardCount ?? QueriedBoard.MostRows;

    /// <summary>Each patron spends at a rate that is drawn anew for each round of a board: many a little, a few a lot.</summary>
    private IEnumerable<(ComputerProfile Profile, long Score)> ComputerScores(PayRankLeaderBoardSubDBEntity board)
    {
        const int PriceStep = 5;
        var today = Now < board.finishTime ? Now.Date.AddDays(1) : board.finishTime;
        foreach (var profile in Patrons)
        {
            var appetite = new SeededRandom(unchecked(profile.Character + board.key)).NextDouble();
            var perDay = LeastDailySpending * Math.Pow(MostDailySpending / LeastDailySpending, appetite);
            yield return (profile, PriceStep * (long)Math.Ceiling(perDay * (today - board.startTime).TotalDays / PriceStep));
        }
    }
}
