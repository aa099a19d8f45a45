/*
 * Reports the outcome of a deck deletion as a result code, which doesn't tell which deck was
 * meant.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class DeleteDeckResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public DeleteDeckResponse() { }

    public DeleteDeckResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.DeleteDeckOperation;
}
