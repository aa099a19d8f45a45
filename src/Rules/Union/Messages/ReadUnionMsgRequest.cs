/*
 * Adds no fields; ReadUnionCardMsgRequest has a separate operation code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReadUnionMsgRequest : RequestBase
{
    public override int Code => (int)RelayOperationCode.ReadUnionMsgOperation;
}
