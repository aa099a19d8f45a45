namespace ZarnGame.Server;

/// <summary>
/// When a period stops counting, freezes its ranks and mails their rewards to the people who have been in the game since the board last paid.
/// A break of several periods pays once.
/// </summary>
internal sealed class BoardPayday : CalendarJob, IStartHook
{
    private const string MailOfSeveralBoards = "Board_Several";

    public override bool SkipsMissedDates => true;

    private IEnumerable<GeneralLeaderBoardExcelEntity> Boards =>
        GeneralLeaderBoardExcelManager.Instance.GetList().Where(board => Get<GeneralBoards>().KindOf(board) != null);

    public void OnStart()
    {
        var counters = Get<CounterTable>();
        foreach (var board in Boards.Where(board => counters.ValueOf(PaidUntil(board)) == null)) counters.Set(PaidUntil(board), Now.Ticks);
    }

    public override DateTime NextAfter(DateTime time) => Boards
        .Select(board => DueOf(new LeaderBoardGeneral_MainDBEntity(board, LastEndedSequence(board, time) + 1)))
        .Where(due => due > time)
        .DefaultIfEmpty(DateTime.MaxValue)
        .Min();

    /// <summary>The computer accounts would grow with the first ranking, and be encoded again for each of the others.</summary>
    public override void Prepare(DateTime due)
    {
        if (UnpaidPeriods(due).Any(unpaid => Get<Contestants>().HasSeenAnybody(unpaid.PaidUntil))) Get<Contestants>().GrowComputers();
    }

    public override void Settle(DateTime due)
    {
        List<Prize> prizes = [];
        foreach (var (board, period, paidUntil) in UnpaidPeriods(due))
        {
            Get<CounterTable>().Set(PaidUntil(board), DueOf(period).Ticks);
            if (Get<Contestants>().HasSeenAnybody(paidUntil)) Award(board, Get<GeneralBoards>().Freeze(period), paidUntil, prizes);
        }
        foreach (var won in prizes.GroupBy(static prize => prize.PlayerKey)) Mail(won.Key, [.. won]);
    }

    private IEnumerable<(GeneralLeaderBoardExcelEntity Board, LeaderBoardGeneral_MainDBEntity Period, DateTime PaidUntil)> UnpaidPeriods(DateTime due) =>
        from board in Boards
        let period = new LeaderBoardGeneral_MainDBEntity(board, LastEndedSequence(board, due))
        let paidUntil = new DateTime(Get<CounterTable>().ValueOf(PaidUntil(board))!.Value)
        where period.sequence >= 0 && DueOf(period) > paidUntil
        // It was paid while the clock was ahead.
        where Get<EndedPeriodTable>().Peek(EndedPeriodTable.KeyOf(period))?.Main.hasGenerateRewardDB != true
        select (board, period, paidUntil);

    private static string PaidUntil(GeneralLeaderBoardExcelEntity board) => $"leaderboards/paid-until/{board.id}";

    /// <summary>The work window includes its end.</summary>
    private static DateTime DueOf(LeaderBoardGeneral_MainDBEntity period) => period.work_finish_time.AddTicks(1);

    /// <summary>-1 before the first period has ended.</summary>
    private static int LastEndedSequence(GeneralLeaderBoardExcelEntity board, DateTime time) =>
        time <= board.workFinishTime ? -1 : board.IsNotLoop ? 0 : (int)(((time - board.workFinishTime).Ticks - 1) / board.loopTime.Ticks);

    private void Award(GeneralLeaderBoardExcelEntity board, EndedPeriod ended, DateTime paidUntil, List<Prize> prizes)
    {
        var kind = Get<GeneralBoards>().KindOf(board)!;
        var places = Get<GeneralBoards>().PlacesOf(ended);
        foreach (var (key, rank, _) in places)
        {
            if (LeaderBoardRewardManager.Instance.GetReward(board.connectBoardId, rank, places.Count) is not { } range) continue;
            foreach (var playerKey in kind.PlayersOf(key).Where(player => Get<Contestants>().HasSeen(Accounts.Peek(player)!, paidUntil)).ToList())
            {
                prizes.Add(new(playerKey, board, rank, range.rewardPool));
                ended.Rewards.Add(new(ended.Main, playerKey, rank) { hasReceivedReward = true, receiveRewardTime = Now });
            }
        }
        ended.Main.hasGenerateRewardDB = true;
    }

    /// <summary>
    /// Boards that pay a player at the same time share a mail, which adds up what is of one kind. So does a hero's board alone,
    /// for only that mail names the hero.
    /// </summary>
    private void Mail(string playerKey, List<Prize> prizes)
    {
        if (prizes is [{ HeroName: "" } only])
        {
            Get<PostOffice>().SendRewards(playerKey, only.Board.rewardMailId, only.Rewards, $"{only.Rank}");
            return;
        }
        var mail = MailTemplateExcelManager.Instance.GetDataByID(MailOfSeveralBoards)!.Compose();
        mail.receivers = [playerKey];
        mail.content += string.Concat(prizes.Select(static prize => $"\n{prize.Board.GetRewardMail()!.Title}{prize.HeroName}{prize.Place}"));
        foreach (var reward in PostOffice.RewardsOf(prizes.SelectMany(static prize => prize.Rewards)))
        {
            if (reward.rewardType != RewardType.chest && mail.rewardToSend.Find(held => IsSameKind(held, reward)) is { } sum)
                sum.rewardAmount += reward.rewardAmount;
            else mail.rewardToSend.Add(reward);
        }
        Get<PostOffice>().Send(mail);
    }

    private static bool IsSameKind(MailRewardDBEntity one, MailRewardDBEntity other) =>
        (one.rewardType, one.cardType, one.specificCardId, one.strParam) == (other.rewardType, other.cardType, other.specificCardId, other.strParam);

    private sealed record Prize(string PlayerKey, GeneralLeaderBoardExcelEntity Board, int Rank, List<string> Rewards)
    {
        /// <summary>" · Sorrel" in the reader's language, if the board is a hero's.</summary>
        public string HeroName => Board.leaderboardType == EGeneralLeaderBoardType.CardLevelAndFragment
            ? $" · {LocalizeTagConverter.CreateTagFromCategoryAndID("CardNameCategory", Board.param1)}"
            : "";

        /// <summary>": place 26" in the reader's language.</summary>
        public string Place => LocalizeTagConverter.CreateTagFromCategoryAndID("MailContent", "Board_Place", [$"{Rank}"]);
    }
}
