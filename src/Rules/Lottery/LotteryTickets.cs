namespace ZarnGame;

/// <summary>How client and server keep a player's tickets.</summary>
public static class LotteryTickets
{
    /// <summary>Oldest first.</summary>
    public static List<LotteryTicketDBEntity> All(PlayerData player) => [.. player.lastLotteryTickets ?? [], .. player.currentLotteryTickets ?? []];

    public static List<LotteryTicketDBEntity> OfRound(PlayerData player, int roundKey) => All(player).FindAll(ticket => ticket.DrawIndex == roundKey);

    /// <summary>How many more tickets the player can buy for the current draw. Despite the limit's name, each draw has its own.</summary>
    public static int LeftForDraw(PlayerData player, LotteryActivityExcelEntity row) =>
        row.DailyBuyCount - (player.currentLotteryTickets?.Count ?? 0);

    /// <summary>The key of the oldest round whose live draw is over and whose payout is still waiting; <c>null</c> if there is none.</summary>
    public static int? RoundToCollect(PlayerData player) => All(player)
        .Find(ticket => !ticket.hasCheckedToGetReward && player.currentLottery is { } round
            && (ticket.DrawIndex < round.key || (round.AllDrawNumber != "" && TimeControl.GetNowTime() >= round.ClientFinishStreamTime)))?.DrawIndex;

    /// <summary>
    /// Makes this the player's current round, unless they know a later one. Tickets of earlier rounds move to the last tickets, where they stay
    /// for one round, and beyond that until they are collected.
    /// </summary>
    public static void Follow(PlayerData player, LotteryMainDBEntity round)
    {
        if (round.key < player.currentLottery?.key) return;
        var tickets = All(player);
        player.currentLottery = round;
        player.currentLotteryTickets = tickets.FindAll(ticket => ticket.DrawIndex == round.key);
        player.lastLotteryTickets =
            tickets.FindAll(ticket => ticket.DrawIndex == round.key - 1 || (ticket.DrawIndex < round.key && !ticket.hasCheckedToGetReward));
    }

    /// <summary>Sets each ticket's result by the round's numbers.</summary>
    public static void Judge(IEnumerable<LotteryTicketDBEntity> tickets, LotteryMainDBEntity round, int prize)
    {
        foreach (var ticket in tickets)
        {
            ticket.isWin = LotteryNumbers.Match(ticket.AllDrawNumber, round.AllDrawNumber);
            ticket.rewardAmount = ticket.isWin ? prize : 0;
        }
    }

    /// <summary>Pays the judged tickets, and marks the player's tickets of that round as collected.</summary>
    public static FinalRewardData PayOut(PlayerData player, LotteryMainDBEntity round, List<LotteryTicketDBEntity> judged)
    {
        var payout = MissionRewardFunction.GenerateRewardsByLottery(player, judged, round.GetExcel());
        new ApplyFinalRewardGOP(payout).execute(player);
        var own = OfRound(player, round.key);
        Judge(own, round, judged.Find(static ticket => ticket.isWin)?.rewardAmount ?? 0);
        own.ForEach(static ticket => ticket.hasCheckedToGetReward = true);
        if (player.currentLottery is { } current) Follow(player, current);
        return payout;
    }
}
