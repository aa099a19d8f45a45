namespace ZarnGame.Client;

public sealed class CancelNewMessageRedHintRequestAndResponseHandler(string friendID) : FriendRequestHandler<CancelNewMessageRedHintResponse>(null)
{
    public override void Send() => Send(new CancelNewMessageRedHintRequest(friendID), new CancelNewMessageRedHintGOP(friendID));

    public override void ErrorHandle(GameOPResultCode errorCode) { }
}
