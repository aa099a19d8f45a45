/*
 * Stamps the current time on the player and in the response alike, while a basic union card
 * operation supplies the result code.
 */
namespace ZarnGame.Server;

public sealed class ReadUnionCardMsgHandler : RequestHandler<ReadUnionCardMsgRequest, ReadUnionCardMsgResponse>
{
    protected override GameOPResultCode Handle(ReadUnionCardMsgRequest request, ReadUnionCardMsgResponse response, Account sender)
    {
        response.readTime = sender.Player.LastReadUnionCardMsgTime = Now;
        return Get<Unions>().Execute(sender, new UnionCard_BaseGOP());
    }
}
