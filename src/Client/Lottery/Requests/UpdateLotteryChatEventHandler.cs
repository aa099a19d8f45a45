/*
 * Hands incoming chat lines to the lottery panel; while no panel is shown, this handler drops
 * them.
 */
namespace ZarnGame.Client;

public sealed class UpdateLotteryChatEventHandler : TemplateEventHandler<UpdateLotteryChatEvent>
{
    protected override void Handle(UpdateLotteryChatEvent incomeEvent)
    {
        if (incomeEvent.resultCode.IsGeneralSuccsess() && incomeEvent.singleChat is { } lines && LotteryPanel.Shown is { } panel) panel.GetNewChat(lines);
    }
}
