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

    /// <summary>
    /// The server ends an invitation with the connection of either side. A waiting room outlasts a short loss; a player who goes back into a battle
    /// hears there whether it has.
    /// </summary>
    private static void OnReconnected()
    {
        var (connection, flow) = (ConnectionController.Instance, BattleFlow.Instance);
        connection.SetFriendFightInvitation(null);
        if (flow.FriendRoom is not { } room) connection.TakeBackFriendFightInvitation();
        else if (flow.Place != PlayerPlace.Entering) new ReturnToFriendRoomRequestAndResponseHandler(room.friendRoomId).Send();
    }
}
