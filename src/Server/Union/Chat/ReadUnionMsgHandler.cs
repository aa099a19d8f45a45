/*
 * Records when the sender last read the union messages, returns the same time, and leaves the
 * result code to the check.
 */
namespace ZarnGame.Server;

public sealed class ReadUnionMsgHandler : RequestHandler<ReadUnionMsgRequest, ReadUnionMsgResponse>
{
    protected override GameOPResultCode Handle(ReadUnionMsgRequest request, ReadUnionMsgResponse response, Account sender)
    {
        response.readTime = sender.Player.LastReadUnionMsgTime = Now;
        return new ReadUnionMsgGOP().check(sender.Data);
    }
}
