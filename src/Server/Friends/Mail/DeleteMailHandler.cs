/*
 * Runs DeleteMailGOP on the sender's own data and answers with its result.
 */
namespace ZarnGame.Server;

public sealed class DeleteMailHandler : RequestHandler<DeleteMailRequest, DeleteMailResponse>
{
    protected override GameOPResultCode Handle(DeleteMailRequest request, DeleteMailResponse response, Account sender) =>
        new DeleteMailGOP(request.MailKey).execute(sender.Data);
}
