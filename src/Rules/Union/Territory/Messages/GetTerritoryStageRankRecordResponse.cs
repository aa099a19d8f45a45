/*
 * Returns lists of union standings grouped under an integer key, along with a result code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetTerritoryStageRankRecordResponse : ResponseBase
{
    [ProtoMember(1)] public GameOPResultCode resultCode;
    [ProtoMember(2)] public Dictionary<int, List<TerritoryActivity_RankData>>? rankData;

    public GetTerritoryStageRankRecordResponse() { }

    public GetTerritoryStageRankRecordResponse(GameOPResultCode resultCode, Dictionary<int, List<TerritoryActivity_RankData>>? rankData = null)
    {
        this.resultCode = resultCode;
        this.rankData = rankData;
    }

    /// <summary>
    /// The request returns the same operation code, so the pair has to change together.
    /// </summary>
    public override int Code => (int)RelayOperationCode.GetTerritoryStageRankRecordOperation;
}
