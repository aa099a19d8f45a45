/*
 * Gives screens one place from which to send these requests. Each method builds a new handler from
 * its arguments and sends it at once, so the request, its GOP and the treatment of the answer stay
 * in the handler. Where a method takes a callback it may be left out; the others leave the answer
 * wholly to their handler.
 */
namespace ZarnGame.Client;

/// <summary>Shortcuts for the requests of friends, messages, mail, invitation codes and emojis.</summary>
public partial class ConnectionController
{
    /// <summary>
    /// The handler shows the success toast itself, so a callback is needed only for further steps.
    /// </summary>
    public void SendAddFriendRequest(string playerToAdd, Action<SendAddFriendResponse>? callback = null) =>
        new SendAddFriendRequestAndResponseHandler(playerToAdd, callback).Send();

    /// <summary>
    /// One request serves both answers: false for accept turns the invitation down.
    /// </summary>
    public void SendReplyFriendRequest(string playerToReply, bool accept) => new ReplyFriendInviteRequestAndResponseHandler(playerToReply, accept).Send();

    public void SendDeleteFriendRequest(string playerToDelete) => new DeleteFriendRequestAndResponseHandler(playerToDelete).Send();

    /// <summary>
    /// Takes both ID and name, as a pending AI invitation is looked up by the pair.
    /// </summary>
    public void SendAddAIFriendRequest(string aiID, string aiName, Action<SendAddAIFriendResponse>? callback = null) =>
        new SendAddAIFriendRequestAndResponseHandler(aiID, aiName, callback).Send();

    /// <summary>
    /// The answer replaces the whole friend list, not single entries.
    /// </summary>
    public void SendGetFriendsSmallDataRequest(Action<GetFriendsSmallDataResponse>? callback = null) =>
        new GetFriendsSmallDataRequestAndResponseHandler(callback).Send();

    public void SendMessageRequest(
        List<string> receiveKeys, MessageChannel messageChannel, string sendMessage, Action<SendMessageResponse>? callback = null) =>
        new SendMessageRequestAndResponseHandler(receiveKeys, messageChannel, sendMessage, callback).Send();

    public void SendGetOnePrivateMessageRequest(string playerKey, Action<GetOnePrivateMessageResponse>? callback = null) =>
        new GetOnePrivateMessageRequestAndResponseHandler(playerKey, callback).Send();

    public void SendCancelNewMessageRedHintRequest(string friendID) => new CancelNewMessageRedHintRequestAndResponseHandler(friendID).Send();

    /// <summary>
    /// May be called for a mail that is read already; the handler then sends nothing.
    /// </summary>
    public void SendReadNewMailRequest(int mailKey) => new ReadNewMailRequestResponseHandler(mailKey).Send();

    public void SendDeleteMailRequest(int mailKey, Action<DeleteMailResponse>? callback = null) =>
        new DeleteMailRequestResponseHandler(mailKey, callback).Send();

    /// <summary>
    /// No callback, because the handler itself finds the open mail popup and starts its ticking.
    /// </summary>
    public void SendGetAllRewardFromSingleMailRequest(int mailKey) => new ObtainMailAllRewardRequestResponseHandler(mailKey).Send();

    public void SendSendMailRequest(List<string> receivers, string title, string content, Action<SendMailResponse>? callback = null) =>
        new SendMailRequestAndResponseHandler(receivers, title, content, callback).Send();

    public void SendUserSendMailToAdminRequest(string content) => new UserSendMailToAdminRequestResponseHandler(content).Send();

    /// <summary>
    /// Uses another request than SendInputInvitationRequest, which also takes a code but no
    /// callback; the two can't be swapped.
    /// </summary>
    public void SendInvitationCodeRelationshipRequest(string invitationCode, Action<EnterInvitationCodeResponse>? callback = null) =>
        new EnterInvitationCodeRequestAndResponseHandler(invitationCode, callback).Send();

    public void SendInputInvitationRequest(string invitationCode) => new InputInvitationCodeRequestAndResponseHandler(invitationCode).Send();

    /// <param name="emojis">The whole loadout by slot.</param>
    public void SendChangeEmojiRequest(Dictionary<int, string> emojis, Action<ChangePlayerEmojiResponse>? callback = null) =>
        new ChangePlayerEmojiRequestAndResponseHandler(emojis, callback).Send();

    public void SendPlayerPassEmojiRequest(string emojiId) => new PlayerPassEmojiRequestAndResponseHandler(emojiId).Send();
}
