/*
 * Judges the player's tickets against a round's result and opens the popup. Judge has to come
 * first, since the popup reads the win flags.
 */
namespace ZarnGame.Client;

public sealed class UpdateCurrentLotteryRewardEventHandler : TemplateEventHandler<UpdateCurrentLotteryRewardEvent>
{
    protected override void Handle(UpdateCurrentLotteryRewardEvent incomeEvent)
    {
        if (!incomeEvent.resultCode.IsGeneralSuccsess() || incomeEvent.lotteryMain is not { } round) return;
        var tickets = LotteryTickets.OfRound(Player, round.key);
        LotteryTickets.Judge(tickets, round, incomeEvent.rewardAmount);
        LotteryRewardPopup.Open(round, tickets);
    }
}
