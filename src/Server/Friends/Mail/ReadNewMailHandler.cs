/*
 * Runs ReadNewMailGOP on the sender's own data and answers with its result.
 */
namespace ZarnGame.Server;

public sealed class ReadNewMailHandler : RequestHandler<ReadNewMailRequest, ReadNewMailResponse>
{
    protected override GameOPResultCode Handle(ReadNewMailRequest request, ReadNewMailResponse response, Account sender) =>
        new ReadNewMailGOP(request.MailKey).execute(sender.Data);
}
