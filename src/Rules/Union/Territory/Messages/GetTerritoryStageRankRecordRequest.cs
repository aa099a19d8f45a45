/*
 * Asks for union standings on several stages at once, with a list of stage keys and an optional
 * list of ranks, both of which are kept by reference and may be null.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetTerritoryStageRankRecordRequest : RequestBase
{
    [ProtoMember(1)] public List<int>? stageKeys;
    [ProtoMember(2)] public List<int>? rank;

    public GetTerritoryStageRankRecordRequest() { }

    public GetTerritoryStageRankRecordRequest(List<int>? stageKeys, List<int>? rank = null)
    {
        this.stageKeys = stageKeys;
        this.rank = rank;
    }

    public override int Code => (int)RelayOperationCode.GetTerritoryStageRankRecordOperation;
}
