/*
 * Returns the log of the sender's union, or null if PeekOf finds none; the operation's check alone
 * supplies the result code.
 */
namespace ZarnGame.Server;

public sealed class GetUnionLogHandler : RequestHandler<GetUnionLogRequest, GetUnionLogResponse>
{
    protected override GameOPResultCode Handle(GetUnionLogRequest request, GetUnionLogResponse response, Account sender)
    {
        response.logs = Get<Unions>().PeekOf(sender.Key)?.Data.unionLogData;
        return new GetUnionLogGOP().check(sender.Data);
    }
}
