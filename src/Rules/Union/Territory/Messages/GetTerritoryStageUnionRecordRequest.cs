/*
 * Asks for one page of the union standings on a single stage.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetTerritoryStageUnionRecordRequest : RequestBase
{
    [ProtoMember(1)] public int stageKey;
    [ProtoMember(2)] public int page;
    [ProtoMember(3)] public int perPageCount;

    public GetTerritoryStageUnionRecordRequest() { }

    /// <summary>
    /// Nothing here checks or replaces the paging values, so a caller who passes only the stage
    /// sends page 0 and perPageCount 0.
    /// </summary>
    public GetTerritoryStageUnionRecordRequest(int stageKey, int page = 0, int perPageCount = 0)
    {
        this.stageKey = stageKey;
        this.page = page;
        this.perPageCount = perPageCount;
    }

    public override int Code => (int)RelayOperationCode.GetTerritoryStageUnionRecordOperation;
}
