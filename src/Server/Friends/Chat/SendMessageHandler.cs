/*
 * Delivers one private text to each chosen friend and answers with a page of each of those
 * conversations. The checks all come before the first delivery, so a refused request delivers
 * nothing.
 */
namespace ZarnGame.Server;

public sealed class SendMessageHandler : RequestHandler<SendMessageRequest, SendMessageResponse>
{
    protected override GameOPResultCode Handle(SendMessageRequest request, SendMessageResponse response, Account sender)
    {
        var text = request.messageStr ?? "";
        if (request.messageChannel != MessageChannel.Private || !TypedText.IsVisible(text) || text.Length > UserMessageDBEntity.MaxLength)
            return GameOPResultCode.MessageNotValidError;
        if (UrlBuildAndParse.IsEmoji(text) && !sender.Data.hasEmojiByID(UrlBuildAndParse.ResolveEmojiId(text))) return GameOPResultCode.MessageNotValidError;
        // Distinct keeps a repeated key from getting the text twice and from making ToDictionary
        // throw below.
        List<string> receivers = [.. (request.receiveEntityKeys ?? []).Distinct()];
        // Except leaves the keys that aren't friends, so a single stranger refuses the whole
        // request.
        if (receivers.Count == 0 || receivers.Except(Get<Friendships>().Of(sender.Key)).Any()) return GameOPResultCode.NotFriendError;

        var messages = Get<PrivateMessages>();
        foreach (var receiver in receivers)
        {
            messages.Deliver(sender.Key, receiver, text);
            if (Accounts.Peek(receiver)!.IsComputer) Get<ComputerFriends>().Answer(receiver, sender.Key, text);
        }
        response.historyMessageOfFriends = receivers.ToDictionary(static key => key, key => messages.Page(sender.Key, key));
        return GameOPResultCode.Success;
    }
}
