namespace ZarnGame.Client;

/// <summary>Accepts the waiting room once more after a lost link, which tells the server that the player is back. If the room is gone, they hear it.</summary>
public sealed class ReturnToFriendRoomRequestAndResponseHandler(int waitingRoomID) : TemplateRequestAndResponseHandler<ReplyFriendFightInviteResponse>(null)
{
    public override void Send() => Send(new ReplyFriendFightInviteRequest(waitingRoomID, true));

    public override void ErrorHandle(GameOPResultCode errorCode) => FriendFightWaitingRoomEventHandler.BackToLobby(errorCode);
}
