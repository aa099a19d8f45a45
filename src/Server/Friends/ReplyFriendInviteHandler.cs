/*
 * Passes the sender's answer to FriendInvitations, and reads the friend list only afterwards, so
 * that it reflects the reply. The list is filled in whatever the result.
 */
namespace ZarnGame.Server;

public sealed class ReplyFriendInviteHandler : RequestHandler<ReplyFriendInviteRequest, ReplyFriendInviteResponse>
{
    protected override GameOPResultCode Handle(ReplyFriendInviteRequest request, ReplyFriendInviteResponse response, Account sender)
    {
        var result = Get<FriendInvitations>().Reply(sender, request.player2ID ?? "", request.AccectOrRefuse);
        response.friendStatus = Get<Friendships>().ListOf(sender.Key);
        return result;
    }
}
