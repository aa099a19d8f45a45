/*
 * Sends one lottery ticket operation, picked by the edit mode, and applies its answer to the
 * player. Send passes the request along with an operation built from the same data; a successful
 * answer reaches OnSuccess, which switches on the mode and on the lists that came back.
 * ShowUncollectedResult starts a chain: GetRewardInfo opens the result popup, and the popup's
 * collect button sends GetReward.
 */
namespace ZarnGame.Client;

public sealed class GetLotteryRequestAndResponseHandler(Lottery_Opera editData, Action<GetLotteryTicketResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetLotteryTicketResponse>(callback)
{
    private readonly BuyLotteryTicketGOP gop = new(editData);

    public GetLotteryRequestAndResponseHandler(ELotteryOpMode mode, int roundKey, Action<GetLotteryTicketResponse>? callback = null)
        : this(new Lottery_Opera { editMode = mode, lotteryIndex = roundKey }, callback) { }

    /// <summary>
    /// The reward popup's callback looks for the next round to collect, so it relies on PayOut
    /// having changed the player first.
    /// </summary>
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    /// <summary>Asks for the result of the oldest round whose payout is waiting, if there is one. The answer opens the result popup.</summary>
    public static void ShowUncollectedResult()
    {
        if (LotteryTickets.RoundToCollect(Player) is { } key)
            new GetLotteryRequestAndResponseHandler(ELotteryOpMode.GetRewardInfo, key) { BlocksInput = true }.Send();
    }

    public override void Send() => Send(new GetLotteryTicketRequest(editData), gop);

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode);

    protected override void OnSuccess(GetLotteryTicketResponse response)
    {
        // An answer that fits no case, such as an empty lotteryMain, changes nothing.
        switch (editData.editMode, response.lotteryMain, response.reward)
        {
            case (ELotteryOpMode.Buy, _, { } tickets):
                Player.currentLotteryTickets = tickets;
                connectionController.UpdatePlayerStat();
                break;
            case (ELotteryOpMode.GetLotteryMain, [var round, ..], var tickets):
                LotteryTickets.Follow(Player, round);
                // Follow comes first, because it may change the current round. Tickets of another
                // round are not stored, and a null list counts as no tickets.
                if (round == Player.currentLottery) Player.currentLotteryTickets = tickets ?? [];
                break;
            case (ELotteryOpMode.GetReward, [var round, ..], [_, ..] tickets):
                connectionController.UpdatePlayerStat(LotteryTickets.PayOut(Player, round, tickets));
                LotteryButton.Refresh();
                break;
            // One unchecked ticket is enough to open the popup; if all are checked, it stays
            // closed.
            case (ELotteryOpMode.GetRewardInfo, [var round, ..], { } tickets) when tickets.Exists(static ticket => !ticket.hasCheckedToGetReward):
                LotteryRewardPopup.Open(round, tickets);
                break;
        }
    }
}
