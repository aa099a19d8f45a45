/*
 * Answers a round reset with a result code alone, under the request's operation code. It does not
 * carry the changed round.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ResetPvPFairDataThisRoundResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;

    public ResetPvPFairDataThisRoundResponse() { }

    public ResetPvPFairDataThisRoundResponse(GameOPResultCode result) => Result = result;

    public override int Code => (int)RelayOperationCode.ResetPvPFairDataThisRoundOperation;
}
