/*
 * Invites a player by key, with a GOP for the local records. Success shows the same toast as an
 * invitation to an AI.
 */
namespace ZarnGame.Client;

public sealed class SendAddFriendRequestAndResponseHandler(string playerToAdd, Action<SendAddFriendResponse>? callback = null)
    : FriendRequestHandler<SendAddFriendResponse>(callback)
{
    public override void Send() => Send(new SendAddFriendRequest(playerToAdd), new SendFriendInviteGOP(playerToAdd));

    protected override void OnSuccess(SendAddFriendResponse response) => FriendTexts.Toast(FriendTexts.Panel, "SendInviteSuccess");
}
