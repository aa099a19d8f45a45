/*
 * Answers ReadNewMailRequest with a result code only, so the mail itself doesn't come back with
 * it.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ReadNewMailResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public ReadNewMailResponse() { }

    public ReadNewMailResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.ReadNewMailOperation;
}
