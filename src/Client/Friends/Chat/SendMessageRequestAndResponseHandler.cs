/*
 * Sends a text to one or more players, and on success replaces the cached conversations with those
 * in the answer and redraws the chat if it shows one of them.
 */
namespace ZarnGame.Client;

/// <summary>The sender's own message appears with the answer, which brings each conversation anew.</summary>
public sealed class SendMessageRequestAndResponseHandler(
    List<string> receivePlayerKeys, MessageChannel messageChannel, string messageStr, Action<SendMessageResponse>? callback = null)
    : TemplateRequestAndResponseHandler<SendMessageResponse>(callback)
{
    public override void Send() => Send(new SendMessageRequest(receivePlayerKeys, messageChannel, messageStr));

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode);

    protected override void OnSuccess(SendMessageResponse response)
    {
        foreach (var (key, messages) in response.historyMessageOfFriends ?? [])
        {
            // A missing list is stored as an empty one, because null means not yet fetched and
            // would make the chat ask again.
            ClientDataController.Instance.fromServerData.privateMessageDic[key] = messages ?? [];
            if (PrivateChatPanel.OpenWith(key) is { } chat) chat.UpdateNewMessage();
        }
    }
}
