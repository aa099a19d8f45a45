/*
 * Answers GetUnionLogRequest with entries of mixed types, which protobuf tells apart by the
 * ProtoInclude numbers on UnionLogData. An empty log arrives as null.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetUnionLogResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public Dictionary<int, UnionLogData>? logs;

    public GetUnionLogResponse() { }

    public GetUnionLogResponse(GameOPResultCode result, Dictionary<int, UnionLogData>? logs = null)
    {
        Result = result;
        this.logs = logs;
    }

    public override int Code => (int)RelayOperationCode.GetUnionLogOperation;
}
