/*
 * Invites an AI opponent, named by ID and name together. The toast appears on success; the base
 * class shows refusals and refreshes the screens.
 */
namespace ZarnGame.Client;

public sealed class SendAddAIFriendRequestAndResponseHandler(string aiID, string aiName, Action<SendAddAIFriendResponse>? callback = null)
    : FriendRequestHandler<SendAddAIFriendResponse>(callback)
{
    public override void Send() => Send(new SendAddAIFriendRequest(aiID, aiName), new SendAddAIFriendGOP(aiID, aiName));

    protected override void OnSuccess(SendAddAIFriendResponse response) => FriendTexts.Toast(FriendTexts.Panel, "SendInviteSuccess");
}
