/*
 * Returns one page of the conversation between the sender and another account.
 */
namespace ZarnGame.Server;

public sealed class GetOnePrivateMessageHandler : RequestHandler<GetOnePrivateMessageRequest, GetOnePrivateMessageResponse>
{
    protected override GameOPResultCode Handle(GetOnePrivateMessageRequest request, GetOnePrivateMessageResponse response, Account sender)
    {
        if (Accounts.Peek(request.requirePlayerKey ?? "") is not { } other) return GameOPResultCode.CantFindPlayerError;
        // A negative index asks for the newest messages; otherwise only those with smaller keys
        // are returned.
        var before = request.nowEndIndex < 0 ? int.MaxValue : request.nowEndIndex;
        // A request for 250 gets at most 100, and one for -5 gets none.
        var count = Math.Clamp(request.numberOfMessageToGet, 0, PrivateMessages.PageSize);
        response.chatRecordToUpdate = Get<PrivateMessages>().Page(sender.Key, other.Key, before, count);
        return GameOPResultCode.Success;
    }
}
