/*
 * Runs CancelCardRequestGOP for the sender through Unions and answers with the result code that it
 * returns.
 */
namespace ZarnGame.Server;

public sealed class CancelCardRequestHandler : RequestHandler<CancelCardRequestRequest, CancelCardRequestResponse>
{
    protected override GameOPResultCode Handle(CancelCardRequestRequest request, CancelCardRequestResponse response, Account sender) =>
        Get<Unions>().Execute(sender, new CancelCardRequestGOP(request.recordKey));
}
