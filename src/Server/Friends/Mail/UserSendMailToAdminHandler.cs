/*
 * Passes a player's message to the OperatorInbox if it has visible text and isn't longer than a
 * mail's content may be. TryAdd stores it, or refuses once the day's limit is reached.
 */
namespace ZarnGame.Server;

public sealed class UserSendMailToAdminHandler : RequestHandler<UserSendMailToAdminRequest, UserSendMailToAdminResponse>
{
    protected override GameOPResultCode Handle(UserSendMailToAdminRequest request, UserSendMailToAdminResponse response, Account sender)
    {
        if (!TypedText.IsVisible(request.content) || request.content.Length > MailDBEntity.MaxContentLength) return GameOPResultCode.MessageNotValidError;
        return Get<OperatorInbox>().TryAdd(sender.Player, request.content) ? GameOPResultCode.Success : GameOPResultCode.OperatorHasEnough;
    }
}
