/*
 * Announces the sender's status through the presence service; nothing in the request is read, so
 * it carries no status itself.
 */
namespace ZarnGame.Server;

public sealed class SendNotifyStateChangeHandler : RequestHandler<SendNotifyStateChangeRequest, SendNotifyStateChangeResponse>
{
    protected override GameOPResultCode Handle(SendNotifyStateChangeRequest request, SendNotifyStateChangeResponse response, Account sender)
    {
        Server.Presence.AnnounceStatus(sender.Key);
        return GameOPResultCode.Success;
    }
}
