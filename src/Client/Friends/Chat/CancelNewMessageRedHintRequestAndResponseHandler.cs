namespace ZarnGame.Client;

public sealed class CancelNewMessageRedHintRequestAndResponseHandler(string friendID) : FriendRequestHandler<CancelNewMessageRedHintResponse>(null)
{
    /// <summary>Read at once, so that a chat which refreshes meanwhile doesn't send it again.</summary>
    public override void Send() =>
        SendAndApply(new CancelNewMessageRedHintRequest(friendID), player => new CancelNewMessageRedHintGOP(friendID).execute(player));

    public override void ErrorHandle(GameOPResultCode errorCode) { }
}
