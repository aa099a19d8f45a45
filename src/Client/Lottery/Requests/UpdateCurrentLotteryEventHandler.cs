/*
 * Takes over a round that arrives as an event: the player's data follows it first, then the open
 * panel and the button are updated.
 */
namespace ZarnGame.Client;

public sealed class UpdateCurrentLotteryEventHandler : TemplateEventHandler<UpdateCurrentLotteryEvent>
{
    protected override void Handle(UpdateCurrentLotteryEvent incomeEvent)
    {
        if (!incomeEvent.resultCode.IsGeneralSuccsess() || incomeEvent.lottery is not { } round || Player.playerDBEntity is null) return;
        LotteryTickets.Follow(Player, round);
        if (LotteryPanel.Shown is { } panel) panel.UpdateLotteryMain(round);
        LotteryButton.Refresh();
    }
}
