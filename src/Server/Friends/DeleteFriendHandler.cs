/*
 * Ends the sender's friendship with one player and updates the other side.
 */
namespace ZarnGame.Server;

public sealed class DeleteFriendHandler : RequestHandler<DeleteFriendRequest, DeleteFriendResponse>
{
    protected override GameOPResultCode Handle(DeleteFriendRequest request, DeleteFriendResponse response, Account sender)
    {
        var friendships = Get<Friendships>();
        if (friendships.Between(sender.Key, request.FriendID ?? "") is not { } pair) return GameOPResultCode.NotFriendError;
        friendships.Remove(pair.Key);
        // Comes after the removal, so that the list sent to the former friend no longer holds the
        // sender.
        friendships.SendList(pair.FriendOf(sender.Key));
        return GameOPResultCode.Success;
    }
}
