/*
 * Answers a stage leaderboard request with a result code, reward states, and optionally a granted
 * reward and chests, and carries the same two enums as the request so that a reader can tell which
 * kind of answer it holds.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetTerritoryStageLeaderboardResponse : ResponseBase
{
    [ProtoMember(1)] public GameOPResultCode result;
    [ProtoMember(2)] public Dictionary<int, TerritoryStageLeaderboardRewardDBEntity>? rewardDBEntities;
    [ProtoMember(3)] public GetTerritoryStageLeaderboardType responseType;
    [ProtoMember(4)] public FinalRewardData? finalReward;
    [ProtoMember(5)] public List<ChestDBEntity>? chests;
    [ProtoMember(6)] public GetTerritoryStageRewardType rewardType;

    public GetTerritoryStageLeaderboardResponse() { }

    /// <summary>
    /// An answer built from a result code alone still has responseType GetReward and rewardType
    /// None, since those are the zero values. Pass both whenever the reader branches on them.
    /// </summary>
    public GetTerritoryStageLeaderboardResponse(
        GameOPResultCode result,
        Dictionary<int, TerritoryStageLeaderboardRewardDBEntity>? rewardDBEntities = null,
        GetTerritoryStageLeaderboardType responseType = default,
        FinalRewardData? finalReward = null,
        List<ChestDBEntity>? chests = null,
        GetTerritoryStageRewardType rewardType = default)
    {
        this.result = result;
        this.rewardDBEntities = rewardDBEntities;
        this.responseType = responseType;
        this.finalReward = finalReward;
        this.chests = chests;
        this.rewardType = rewardType;
    }

    public override int Code => (int)RelayOperationCode.GetTerritoryStageLeaderboardOperation;
}
