/*
 * Serves what a player does with lottery tickets: looking at a round, its history and its outcome,
 * collecting rewards and buying. Handle first brings the player's data in line with the current
 * round, then sends a purchase to Buy and looks up the requested round for the other modes.
 * Tickets exist twice, in the player's data and in the stored round, and pool and prize are worked
 * out from the round's. Clients get ViewAt, which hides the numbers during the sale, except in the
 * maker mode.
 */
using ProtoBuf;

namespace ZarnGame.Server;

public sealed class GetLotteryTicketHandler : RequestHandler<GetLotteryTicketRequest, GetLotteryTicketResponse>
{
    private const int CurrentRound = -1;

    private LotteryRoundTable Rounds => Get<LotteryRoundTable>();

    protected override GameOPResultCode Handle(GetLotteryTicketRequest request, GetLotteryTicketResponse response, Account sender)
    {
        // The response shares this object with the request, so numbers that Buy draws into it
        // reach the client.
        if ((response.editData = request.editData) is not { } order) return GameOPResultCode.ChangeNowUseDeco_NoActionToDo;
        if (Rounds.Current() is not { } current) return GameOPResultCode.Lottery_HasNoCurrentLottery;
        // The player's data gets the view and not Main, so the secret numbers don't enter it while
        // tickets are on sale.
        LotteryTickets.Follow(sender.Data, current.ViewAt(Now));
        if (order.editMode == ELotteryOpMode.Buy) return Buy(order, response, sender.Data);
        if ((order.lotteryIndex == CurrentRound ? current : Rounds.Peek(order.lotteryIndex)) is not { } round) return GameOPResultCode.Lottery_BuyWrongLottery;

        var tickets = LotteryTickets.OfRound(sender.Data, round.Main.key);
        switch (order.editMode)
        {
            case ELotteryOpMode.GetLotteryMain:
                response.lotteryMain = [round.ViewAt(Now)];
                response.reward = tickets;
                return GameOPResultCode.Success;
            // Main includes the numbers even during the sale. For anybody but a maker the guard
            // fails and the request ends in the default case.
            case ELotteryOpMode.GetLotteryMainCheat when sender.Player.IsMakerData:
                response.lotteryMain = [round.Main];
                return GameOPResultCode.Success;
            case ELotteryOpMode.GetHistory:
                // Only rounds before the current one are listed, newest first. If the current key
                // is 25, asking for the current round gives 24 down to 15, and asking for 12 gives
                // 12 down to 3.
                var past = Rounds.PeekAll(
                    $"WHERE key <= {round.Main.key} AND key < {current.Main.key} ORDER BY key DESC LIMIT {LotteryRoundTable.HistoryLength}");
                response.lotteryMain = past.ConvertAll(one => one.ViewAt(Now));
                // Entries match those of lotteryMain by position.
                response.winnerCount = past.ConvertAll(static one => one.WinnerCount);
                return GameOPResultCode.Success;
            // Must stand before the two reward cases, which rely on the round being drawn.
            case ELotteryOpMode.GetReward or ELotteryOpMode.GetRewardInfo when !round.IsDrawnAt(Now):
                return GameOPResultCode.Lottery_NotTheTime;
            case ELotteryOpMode.GetReward:
                // Only tickets not checked before are reported and passed on, losing ones
                // included. With none left the request still succeeds, but nothing is paid.
                if (Report(round, tickets.FindAll(static ticket => !ticket.hasCheckedToGetReward), response) is { Count: > 0 } due)
                    LotteryTickets.PayOut(sender.Data, round.Main, due);
                return GameOPResultCode.Success;
            // Judges all of the player's tickets in the round, collected or not, and pays nothing.
            case ELotteryOpMode.GetRewardInfo:
                return Report(round, tickets, response).Exists(static ticket => ticket.isWin) ? GameOPResultCode.Lottery_Win
                    : tickets.Count > 0 ? GameOPResultCode.Lottery_Lose : GameOPResultCode.Lottery_NotBUy;
            default:
                return GameOPResultCode.Lottery_CantFindData;
        }
    }

    /// <summary>Fills the response with the round's outcome and judged copies of the tickets, and returns the copies.</summary>
    private List<LotteryTicketDBEntity> Report(LotteryRound round, List<LotteryTicketDBEntity> tickets, GetLotteryTicketResponse response)
    {
        response.lotteryMain = [round.ViewAt(Now)];
        response.winnerCount = [round.WinnerCount];
        // Judging writes to the tickets, so it works on copies and leaves the player's stored ones
        // as they are.
        response.reward = tickets.ConvertAll(static ticket => Serializer.DeepClone(ticket));
        LotteryTickets.Judge(response.reward, round.Main, round.Prize);
        return response.reward;
    }

    /// <summary>
    /// All refusals come before execute, so a refused purchase has taken nothing and added no
    /// ticket.
    /// </summary>
    private GameOPResultCode Buy(Lottery_Opera order, GetLotteryTicketResponse response, PlayerData buyer)
    {
        var purchase = new BuyLotteryTicketGOP(order);
        if (purchase.check(buyer) is var refusal && !refusal.IsGeneralSuccsess()) return refusal;
        if (purchase.currentLottery!.GetCurrentState(Now) != ELotteryState.Opening) return GameOPResultCode.Lottery_NotTheTime;

        var row = purchase.lotteryExcel!;
        var (lowest, highest) = (row.NumberArea[0], row.NumberArea[1]);
        // An empty list asks the server to choose. It draws until it finds a set that the buyer
        // doesn't hold.
        if (order.BuyNumber.Count == 0)
        {
            // The content check makes sure that there are more sets than a player can hold.
            do
                order.BuyNumber = LotteryMainDBEntity.GetNonDuplicateNum(lowest, highest, row.DrawNumberCount);
            while (Holds(buyer, order.BuyNumber));
        }
        var numbers = order.BuyNumber;
        // Counts the different numbers within the range and compares that with the length, which
        // catches repeats and strays at once. In a range of 1 to 10, both 3, 3, 7 and 3, 7, 11
        // count 2 instead of 3.
        if (numbers.Count != row.DrawNumberCount || numbers.Distinct().Count(number => number >= lowest && number <= highest) != numbers.Count)
            return GameOPResultCode.Lottery_CantFindData;
        if (Holds(buyer, numbers)) return GameOPResultCode.Lottery_AlreadySelectNumber;

        purchase.execute(buyer);
        var round = Rounds[order.lotteryIndex];
        // Computer tickets count too: in a round with 20 of them and no others, the first one
        // bought gets key 21. It is set before the copy is made, so both copies carry it.
        purchase.buyTicket!.Key = round.Tickets.Count + 1;
        round.Tickets.Add(Serializer.DeepClone(purchase.buyTicket));
        // Comes after the ticket is added, so the pool that viewers see includes it.
        Get<LotteryAudience>().SendPool(round);
        response.reward = buyer.currentLotteryTickets;
        return GameOPResultCode.Success;
    }

    private static bool Holds(PlayerData buyer, List<int> numbers) =>
        buyer.currentLotteryTickets!.Exists(ticket => LotteryNumbers.Match(ticket.AllDrawNumber, LotteryNumbers.Write(numbers)));
}
