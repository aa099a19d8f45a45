/*
 * Returns one page of a stage's union standings, with the stage and page that it belongs to and
 * the highest page value.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetTerritoryStageUnionRecordResponse : ResponseBase
{
    [ProtoMember(1)] public GameOPResultCode resultCode;
    [ProtoMember(2)] public int stageKey;
    [ProtoMember(3)] public int page;
    /// <summary>
    /// Held apart from unionData, so it can be filled in even when that union isn't on the page;
    /// null when there is no standing to give.
    /// </summary>
    [ProtoMember(4)] public TerritoryActivity_RankData? selfUnionData;
    [ProtoMember(5)] public List<TerritoryActivity_RankData>? unionData;
    [ProtoMember(6)] public int maxPage;

    public GetTerritoryStageUnionRecordResponse() { }

    /// <summary>
    /// Given only a result code, this leaves both standings null and the paging numbers 0.
    /// </summary>
    public GetTerritoryStageUnionRecordResponse(
        GameOPResultCode resultCode,
        int stageKey = 0,
        int page = 0,
        TerritoryActivity_RankData? selfUnionData = null,
        List<TerritoryActivity_RankData>? unionData = null,
        int maxPage = 0)
    {
        this.resultCode = resultCode;
        this.stageKey = stageKey;
        this.page = page;
        this.selfUnionData = selfUnionData;
        this.unionData = unionData;
        this.maxPage = maxPage;
    }

    public override int Code => (int)RelayOperationCode.GetTerritoryStageUnionRecordOperation;
}
