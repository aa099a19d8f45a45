/*
 * Accepts or rejects an invitation. On success the friend list is replaced by the one in the
 * answer, and the toast's text depends on which reply was sent.
 */
namespace ZarnGame.Client;

public sealed class ReplyFriendInviteRequestAndResponseHandler(string playerToReply, bool accept) : FriendRequestHandler<ReplyFriendInviteResponse>(null)
{
    public override void Send() => Send(new ReplyFriendInviteRequest(playerToReply, accept), new ReplyFriendInviteGOP(playerToReply, accept));

    protected override void OnSuccess(ReplyFriendInviteResponse response)
    {
        Player.friendStatus = response.friendStatus ?? [];
        FriendTexts.Toast(FriendTexts.Panel, accept ? "ReplyFriendInviteAccept" : "ReplyFriendInviteReject");
    }
}
