/*
 * Answers GetOtherUnionInfoRequest with a dictionary of unions. It is null if omitted or if sent
 * empty, as protobuf writes no entries, so readers must handle null.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetOtherUnionInfoResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public Dictionary<int, UnionData>? OtherUnionData;

    public GetOtherUnionInfoResponse() { }

    public GetOtherUnionInfoResponse(GameOPResultCode result, Dictionary<int, UnionData>? otherUnionData = null)
    {
        Result = result;
        OtherUnionData = otherUnionData;
    }

    public override int Code => (int)RelayOperationCode.GetOtherUnionInfoOperation;
}
