/*
 * Answers ReadUnionCardMsgRequest with a result and the read time. If the time is left out, it is
 * DateTime.MinValue and not null, so check the result.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReadUnionCardMsgResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public DateTime readTime;

    public ReadUnionCardMsgResponse() { }

    public ReadUnionCardMsgResponse(GameOPResultCode result, DateTime readTime = default)
    {
        Result = result;
        this.readTime = readTime;
    }

    public override int Code => (int)RelayOperationCode.ReadUnionCardMsgOperation;
}
