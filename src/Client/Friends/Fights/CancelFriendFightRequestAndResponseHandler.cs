namespace ZarnGame.Client;

public sealed class CancelFriendFightRequestAndResponseHandler() : TemplateRequestAndResponseHandler<CancelFriendFightResponse>(null)
{
    public override void Send() => Send(new CancelFriendFightRequest(""));

    // The friend may have accepted just before, and then the waiting room is on the screen already.
    protected override void OnSuccess(CancelFriendFightResponse response) => FriendFightWaitingRoomEventHandler.BackToLobby(GameOPResultCode.InviterCancel);
}
