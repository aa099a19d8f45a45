/*
 * Asks for a player's leaderboard rewards on a territory stage, or for information about them,
 * with requestType choosing between the two.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetTerritoryStageLeaderboardRequest : RequestBase
{
    [ProtoMember(1)] public string? playerKey;
    [ProtoMember(2)] public int activityKey;
    [ProtoMember(3)] public int stageKey;
    [ProtoMember(4)] public GetTerritoryStageLeaderboardType requestType;
    [ProtoMember(5)] public GetTerritoryStageRewardType rewardType;

    public GetTerritoryStageLeaderboardRequest() { }

    /// <summary>
    /// Leaving out requestType means GetReward, because that is the enum's zero value, so a caller
    /// who only wants information has to pass GetInfo. An omitted rewardType is None.
    /// </summary>
    public GetTerritoryStageLeaderboardRequest(
        string? playerKey,
        int activityKey = 0,
        int stageKey = 0,
        GetTerritoryStageLeaderboardType requestType = default,
        GetTerritoryStageRewardType rewardType = default)
    {
        this.playerKey = playerKey;
        this.activityKey = activityKey;
        this.stageKey = stageKey;
        this.requestType = requestType;
        this.rewardType = rewardType;
    }

    public override int Code => (int)RelayOperationCode.GetTerritoryStageLeaderboardOperation;
}
