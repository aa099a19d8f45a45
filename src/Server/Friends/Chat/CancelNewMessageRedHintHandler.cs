/*
 * Clears the new-message mark that PrivateMessages.Deliver sets for the receiver of a message.
 */
namespace ZarnGame.Server;

public sealed class CancelNewMessageRedHintHandler : RequestHandler<CancelNewMessageRedHintRequest, CancelNewMessageRedHintResponse>
{
    protected override GameOPResultCode Handle(CancelNewMessageRedHintRequest request, CancelNewMessageRedHintResponse response, Account sender)
    {
        if (Get<Friendships>().Between(sender.Key, request.friendID ?? "") is not { } pair) return GameOPResultCode.NotFriendError;
        // The sender of this request is the one who has read, so the mark under their key goes.
        pair.SetNewMessageFor(sender.Key, isNew: false);
        response.friendID = request.friendID;
        return GameOPResultCode.Success;
    }
}
