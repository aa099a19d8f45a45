/*
 * Answers a DeleteMailRequest with a result code only; the mail's key is not sent back.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class DeleteMailResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public DeleteMailResponse() { }

    public DeleteMailResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.DeleteMailOperation;
}
