namespace ZarnGame.Client;

/// <summary>The lobby's friends button.</summary>
internal sealed class FriendsFeature : LobbyFeature
{
    public override string ButtonId => "friend";

    public override int HintCount =>
        (Player.pendingFriend?.Count ?? 0) + (Player.friendStatus?.Values.Count(static friend => friend.tinyData?.haveNewMessage == true) ?? 0);

    public override void OnClick() => Screens.PopupDirectly<FriendPanel>();

    public override void UpdateButton(ButtonAnimationComponent_WithLevel button)
    {
        base.UpdateButton(button);
        ((ButtonAnimationComponent_Friend)button).ShowOnlineCount(Player);
    }

    public override void OnLobbyCreated(MainPanel lobby)
    {
        ConnectionController.Instance.Reconnected -= OnReconnected;
        ConnectionController.Instance.Reconnected += OnReconnected;
    }

    public override bool TryShareGift(PlayerItemExcelEntity item, int count)
    {
        Screens.GetPopup<SendShareGiftPopup>().SetData(item);
        Screens.PopupDirectly<SendShareGiftPopup>();
        return true;
    }

    /// <summary>The server ends invitations and waiting rooms with the connection of either side. A player who goes back into a battle is told there.</summary>
    private static void OnReconnected()
    {
        ConnectionController.Instance.SetFriendFightInvitation(null);
        if (BattleFlow.Instance.Place != PlayerPlace.Entering) FriendFightWaitingRoomEventHandler.BackToLobby(GameOPResultCode.WaitingRoomNotExist);
    }
}
