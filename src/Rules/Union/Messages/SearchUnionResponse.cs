/*
 * Answers SearchUnionRequest with the unions found. A search without hits can arrive as null,
 * because protobuf writes nothing for an empty dictionary.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class SearchUnionResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public Dictionary<int, UnionData>? unions;

    public SearchUnionResponse() { }

    public SearchUnionResponse(GameOPResultCode result, Dictionary<int, UnionData>? unions = null)
    {
        Result = result;
        this.unions = unions;
    }

    public override int Code => (int)RelayOperationCode.SearchUnionOperation;
}
