/*
 * Ends a friendship with the request and its GOP; the base class treats the answer.
 */
namespace ZarnGame.Client;

public sealed class DeleteFriendRequestAndResponseHandler(string playerToDelete) : FriendRequestHandler<DeleteFriendResponse>(null)
{
    public override void Send() => Send(new DeleteFriendRequest(playerToDelete), new DeleteFriendGOP(playerToDelete));
}
