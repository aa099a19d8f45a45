/*
 * Answers AddUnionLogRequest with a result code; both share one operation code, which pairs them.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class AddUnionLogResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public AddUnionLogResponse() { }

    public AddUnionLogResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.AddUnionLogOperation;
}
