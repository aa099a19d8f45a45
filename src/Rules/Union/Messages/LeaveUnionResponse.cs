/*
 * Answers LeaveUnionRequest with a result code, matched to it by the operation code they share.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class LeaveUnionResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public LeaveUnionResponse() { }

    public LeaveUnionResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.LeaveUnionOperation;
}
