/*
 * Checks a union mail in order, first the sender's right to send, then the text, then the
 * receivers, and hands it to the PostOffice only if all pass.
 */
namespace ZarnGame.Server;

/// <summary>A leader's mail to members of their union.</summary>
public sealed class SendMailHandler : RequestHandler<SendMailRequest, SendMailResponse>
{
    protected override GameOPResultCode Handle(SendMailRequest request, SendMailResponse response, Account sender)
    {
        var result = Get<Unions>().Execute(sender, new SendMailGOP());
        if (!result.IsGeneralSuccsess()) return result;
        var (title, content) = (request.title ?? "", request.content ?? "");
        // Title and content are tested together, so either may be blank if the other has something
        // visible.
        if (!TypedText.IsVisible(title + content) || title.Length > MailDBEntity.MaxTitleLength || content.Length > MailDBEntity.MaxContentLength)
            return GameOPResultCode.MessageNotValidError;
        // A key that is named twice would otherwise get the mail twice.
        List<string> receivers = [.. (request.receivers ?? []).Distinct()];
        // Except leaves the receivers outside the union, and a single one of them refuses the
        // whole mail.
        if (receivers.Count == 0 || receivers.Except(Get<Unions>().PeekOf(sender.Key)!.MemberKeys).Any()) return GameOPResultCode.NotUnionMemberError;
        Get<PostOffice>().Send(new SendMailData
        {
            sender = sender.Key, senderName = sender.Player.AccountName, receivers = receivers, title = title, content = content,
        });
        return result;
    }
}
