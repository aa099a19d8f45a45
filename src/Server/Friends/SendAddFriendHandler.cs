/*
 * Invites another player by key, after refusing the sender's own key and keys without an account.
 */
namespace ZarnGame.Server;

public sealed class SendAddFriendHandler : RequestHandler<SendAddFriendRequest, SendAddFriendResponse>
{
    protected override GameOPResultCode Handle(SendAddFriendRequest request, SendAddFriendResponse response, Account sender)
    {
        if (request.player2ID == sender.Key || Accounts.Peek(request.player2ID ?? "") is not { } receiver) return GameOPResultCode.CantFindPlayerError;
        var result = Get<FriendInvitations>().Invite(sender, receiver);
        // Asked only after a successful Invite: a receiver whose list is full turns that success
        // into OtherFriendNumMaxError.
        return result.IsGeneralSuccsess() && Get<FriendInvitations>().IsFull(receiver) ? GameOPResultCode.OtherFriendNumMaxError : result;
    }
}
