/*
 * Shows the invitation without its animation, then a step closes it and opens the board.
 */
namespace ZarnGame.Client;

/// <summary>The payment event: its invitation and its board.</summary>
public sealed class PayRankScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        // Fetched before it is shown, because the flag is read as it opens.
        Manager.GetPanel<PayRankPromotePopup>(EUIPanelType.Popup).SetOpenWithAnim(false);
        var invitation = Manager.PopupDirectly<PayRankPromotePopup>()!;
        Step("board", () => invitation.CloseAndRun(() => Manager.PopupDirectly<PayRank_LeaderBoardPopup>()));
    }
}
