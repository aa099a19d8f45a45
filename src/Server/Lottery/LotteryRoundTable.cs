namespace ZarnGame.Server;

/// <summary>The rounds by key. A round is settled, and the next one opened, when the current round is asked for after its end.</summary>
public sealed class LotteryRoundTable() : RecordTable<int, LotteryRound>("lottery_rounds"), IPlayerDataHook
{
    public const int HistoryLength = 10;

    private const int FewestComputerTickets = 20;
    private const int MostComputerTickets = 30;

    /// <summary>The row whose rounds run at this time; <c>null</c> if there is none.</summary>
    public static LotteryActivityExcelEntity? RowAt(DateTime time) =>
        LotteryActivityExcelManager.Instance.GetList()
            .FirstOrDefault(row => row.isLooping || (row.startDate <= time && time < row.startDate + row.loopingTime));

    /// <summary>For reading only; <c>null</c> if there has never been a lottery.</summary>
    public LotteryRound? Current()
    {
        var latest = PeekAll($"ORDER BY key DESC LIMIT 1").FirstOrDefault();
        var isRunning = latest != null && latest.Main.GetCurrentState(Now) != ELotteryState.Closing;
        return isRunning || RowAt(Now) is not { } row ? latest : OpenAfter(latest?.Main.key ?? 0, row);
    }

    public void AddToPlayerData(Account account, PlayerData view)
    {
        if (Current() is { } round) LotteryTickets.Follow(view, round.ViewAt(Now));
    }

    private LotteryRound OpenAfter(int previousKey, LotteryActivityExcelEntity row)
    {
        var round = new LotteryRound
        {
            Main = new LotteryMainDBEntity(row.id) { key = previousKey + 1 },
            Stake = row.TicketPrice * (100 - row.CommissionRate) / 100,
        };
        for (var count = RandomGenerator.nextInt(FewestComputerTickets, MostComputerTickets + 1); count > 0; count--)
            round.Tickets.Add(ComputerTicket(round.Main, row));

        if (Find(previousKey) is { } previous)
        {
            previous.Main.BeSettlemented = true;
            if (previous.WinnerCount == 0) round.Main.RemainPoolAmount += previous.FinalPool;
        }
        // Rounds with a person's ticket stay, because it can be collected at any later time.
        var pastHistory = previousKey - HistoryLength;
        if (Peek(pastHistory)?.Tickets.TrueForAll(static ticket => ticket.PlayerKey == "") == true) Remove(pastHistory);
        return Put(round.Main.key, round);
    }

    private static LotteryTicketDBEntity ComputerTicket(LotteryMainDBEntity round, LotteryActivityExcelEntity row) =>
        new(LotteryMainDBEntity.GetNonDuplicateNum(row.NumberArea[0], row.NumberArea[1], row.DrawNumberCount))
        {
            DrawIndex = round.key,
            BuyDate = round.startTime + (round.finishBuyingTime - round.startTime) * RandomGenerator.nextFloat(0, 1),
        };
}
