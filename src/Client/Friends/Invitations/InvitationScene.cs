namespace ZarnGame.Client;

/// <summary>The screens of the invitation codes, for a player whose code three others have entered.</summary>
public sealed class InvitationScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.WeekOld);
        new IncreaseMissionChainProgressGOP(EMissionChainType.InvitationCode, 3).execute(Player);
        var panel = Manager.ShowPanel<InvitationCodePanel>();
        Step("enter", () => panel.OnClick_Tab(1));
        Step("own code", () => Manager.PopupDirectly<InvitationCodeEventInfoPopup>());
        Step("popup", () => Manager.ClosePopupDirectly<InvitationCodeEventInfoPopup>(static () => FriendEnterInvitationCodePopup.Open("K7QZ")));
    }
}
