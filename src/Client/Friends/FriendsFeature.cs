namespace ZarnGame.Client;

/// <summary>The lobby's friends button, its strip for invitations to a battle, and its bar of messages.</summary>
internal sealed class FriendsFeature : LobbyFeature
{
    private BattleInvitePanelInMain? battleInvitePanel;

    public override string ButtonId => "friend";

    public override int HintCount =>
        (Player.pendingFriend?.Count ?? 0) + (Player.friendStatus?.Values.Count(static friend => friend.tinyData?.haveNewMessage == true) ?? 0);

    public override void OnClick() => Screens.PopupDirectly<FriendPanel>();

    public override void UpdateButton(ButtonAnimationComponent_WithLevel button)
    {
        base.UpdateButton(button);
        ((ButtonAnimationComponent_Friend)button).ShowOnlineCount(Player);
    }

    public override void OnLobbyCreated(MainPanel lobby) => battleInvitePanel = lobby.AddWidget<BattleInvitePanelInMain>(LobbyPlace.Invitation);

    public override void OnShow(MainPanel lobby)
    {
        // The waiting room's screen can be left by other ways than its back button, such as through the deck editor.
        if (ConnectionController.InFriendFightRoom) ConnectionController.Instance.SendLeaveWaitingRoomRequest();
        UpdateBattleInvitePanel();
    }

    public override void OnShowOver(MainPanel lobby)
    {
        UpdateBattleInvitePanel();
        if (!Screens.GetPanel<MessageBar>(EUIPanelType.Bar).IsOpen) Screens.ShowBar<MessageBar>();
    }

    public override void OnHide(MainPanel lobby) => Screens.Hide(nameof(MessageBar));

    public override bool TryShareGift(PlayerItemExcelEntity item, int count)
    {
        Screens.GetPopup<SendShareGiftPopup>().SetData(item);
        Screens.PopupDirectly<SendShareGiftPopup>();
        return true;
    }

    /// <summary>Shows the stored invitation, or hides the strip if there is none.</summary>
    public void UpdateBattleInvitePanel()
    {
        if (battleInvitePanel != null) battleInvitePanel.Init(ConnectionController.Instance.storeFriendFightEvent);
    }
}
