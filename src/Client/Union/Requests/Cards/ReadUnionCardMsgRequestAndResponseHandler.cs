/*
 * Reports the union's card messages as read and, on success, stores the read time from the answer,
 * not the local clock.
 */
namespace ZarnGame.Client;

public sealed class ReadUnionCardMsgRequestAndResponseHandler() : UnionRequestHandler<ReadUnionCardMsgResponse>(null)
{
    public override void Send() => SendChecked(new ReadUnionCardMsgRequest(), new UnionCard_BaseGOP());

    protected override void OnSuccess(ReadUnionCardMsgResponse response) => Player.playerDBEntity!.LastReadUnionCardMsgTime = response.readTime;
}
