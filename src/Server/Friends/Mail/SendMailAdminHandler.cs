/*
 * Delivers the mail as it was handed in. One delivery is enough for success, so skipped receivers
 * don't show in the result.
 */
namespace ZarnGame.Server;

/// <summary>For the back office.</summary>
public sealed class SendMailAdminHandler : RequestHandler<SendMailAdminRequest, SendMailAdminResponse>
{
    protected override GameOPResultCode Handle(SendMailAdminRequest request, SendMailAdminResponse response, Account sender) =>
        request.MailData is { } mail && Get<PostOffice>().Send(mail).Count > 0 ? GameOPResultCode.Success : GameOPResultCode.CantFindPlayerError;
}
