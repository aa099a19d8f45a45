/*
 * Returns the union standings of a whole activity, with one union's own standings in a separate
 * map.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetTerritoryUnionRecordResponse : ResponseBase
{
    [ProtoMember(1)] public GameOPResultCode result;
    /// <summary>
    /// Two keys lead to one standing here, whereas selfStageUnionRankData needs just one because
    /// its union is fixed. Either map may be null, so check before looking anything up.
    /// </summary>
    [ProtoMember(2)] public Dictionary<int, Dictionary<int, TerritoryActivity_RankData>>? stageUnionRankData;
    [ProtoMember(3)] public Dictionary<int, TerritoryActivity_RankData>? selfStageUnionRankData;
    [ProtoMember(4)] public int activityKey;

    public GetTerritoryUnionRecordResponse() { }

    public GetTerritoryUnionRecordResponse(
        GameOPResultCode result,
        Dictionary<int, Dictionary<int, TerritoryActivity_RankData>>? stageUnionRankData = null,
        Dictionary<int, TerritoryActivity_RankData>? selfStageUnionRankData = null,
        int activityKey = 0)
    {
        this.result = result;
        this.stageUnionRankData = stageUnionRankData;
        this.selfStageUnionRankData = selfStageUnionRankData;
        this.activityKey = activityKey;
    }

    public override int Code => (int)RelayOperationCode.GetTerritoryUnionRecordOperation;
}
