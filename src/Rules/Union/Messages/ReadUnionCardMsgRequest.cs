/*
 * Adds no fields; the read time comes with the response.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReadUnionCardMsgRequest : RequestBase
{
    public override int Code => (int)RelayOperationCode.ReadUnionCardMsgOperation;
}
