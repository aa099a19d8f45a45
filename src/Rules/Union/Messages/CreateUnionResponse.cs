/*
 * Answers CreateUnionRequest with a result and a union. Building it from a result code alone
 * leaves unionData null, so read the result first.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class CreateUnionResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public UnionData? unionData;

    public CreateUnionResponse() { }

    public CreateUnionResponse(GameOPResultCode result, UnionData? unionData = null)
    {
        Result = result;
        this.unionData = unionData;
    }

    public override int Code => (int)RelayOperationCode.CreateUnionOperation;
}
