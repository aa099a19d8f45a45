/*
 * Sends the answer to an invitation, which ConnectionController has already forgotten by then.
 */
namespace ZarnGame.Client;

public sealed class ReplyFriendFightInviteRequestAndResponseHandler(int waitingRoomID, bool accept)
    : TemplateRequestAndResponseHandler<ReplyFriendFightInviteResponse>(null)
{
    /// <summary>The server forgets an invitation when its connection ends.</summary>
    public override bool IsWantedAfterReconnect => false;

    public override void Send() => Send(new ReplyFriendFightInviteRequest(waitingRoomID, accept));

    public override void ErrorHandle(GameOPResultCode errorCode)
    {
        // Only a failed acceptance is shown, since after declining the player expects nothing
        // more.
        if (accept) Screens.ShowErrorMessage(errorCode);
    }
}
