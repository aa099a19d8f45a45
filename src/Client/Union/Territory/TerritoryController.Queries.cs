namespace ZarnGame.Client;

// What the screens ask about the stored answers.
public sealed partial class TerritoryController
{
    private const int CloseScore = TerritoryActivity_RankData.CloseScore;

    public enum RankState
    {
        /// <summary>The union above is within reach.</summary>
        Up = 0,
        /// <summary>The union below is catching up.</summary>
        Down = 1,
        None = 2,
    }

    public int ActivityKey => eventData?.activityKey ?? -1;

    public int TerritoryKey => eventData?.TerritoryKey ?? -1;

    /// <summary>By stage key, in stage order; empty without a war.</summary>
    public Dictionary<int, TerritoryStageExcelEntity> StageExcelEntities => eventData?.StageEntities ?? [];

    /// <summary>Every reward that the war can bring, each once.</summary>
    public List<string> OverallPossibleReward => [.. StageExcelEntities.Values.SelectMany(static stage => stage.rewardPool).Union(GetLeaderboardRewardPool())];

    public static List<string> GetStageLeaderboardRewardPool(TerritoryStageExcelEntity stage) =>
        [.. LeaderboardRangeExcelManager.Instance.GetExcelList(stage.leaderboardId)?.Values.SelectMany(static range => range.rewardPool) ?? []];

    public List<string> GetLeaderboardRewardPool() => [.. StageExcelEntities.Values.SelectMany(GetStageLeaderboardRewardPool)];

    public TerritoryStageExcelEntity? GetStageExcelEntityByStageKey(int stageKey) => StageExcelEntities.GetValueOrDefault(stageKey);

    public int GetMinRewardPointByStageKey(int stageKey) => eventData?.GetMinRewardPointByStageKey(stageKey) ?? 0;

    public long GetPlayerStageScore(int stageKey) => playerRecord?.GetScoreSum(stageKey) ?? 0;

    public TerritoryPlayerRecord? GetTerritoryPlayerRecordByAccountName(string playerKey) => memberPlayerRecord?.GetValueOrDefault(playerKey);

    public TerritoryActivity_RankData? GetSelfUnionStageRecord(int stageKey) => selfUnionStageRecords?.GetValueOrDefault(stageKey);

    public Dictionary<int, TerritoryActivity_RankData>? GetAllUnionStageRecord(int stageKey) => allUnionStageRecords?.GetValueOrDefault(stageKey);

    /// <summary>The neighbour in the ranking. A union with the same rank counts as the one above.</summary>
    public TerritoryActivity_RankData? GetCloseRankData(bool up, int stageKey) => GetSelfUnionStageRecord(stageKey) is { } own
        ? GetAllUnionStageRecord(stageKey)?.Values.FirstOrDefault(other => up
            ? (other.rank == own.rank - 1 || other.rank == own.rank) && other.unionData?.UnionKey != own.unionData?.UnionKey
            : other.rank == own.rank + 1)
        : null;

    public RankState GetRankState(int stageKey)
    {
        var (upGap, downGap) = GapsOf(stageKey);
        if (upGap is >= 0 and <= CloseScore && !(downGap >= 0 && downGap < upGap)) return RankState.Up;
        return downGap is >= 0 and <= CloseScore ? RankState.Down : RankState.None;
    }

    public TerritoryActivity_RankData? GetClosestRankData(int stageKey)
    {
        var (up, down) = (GetCloseRankData(up: true, stageKey), GetCloseRankData(up: false, stageKey));
        if (up is null || down is null) return up ?? down;
        var (upGap, downGap) = GapsOf(stageKey);
        return upGap >= 0 && upGap < downGap ? up : down;
    }

    /// <summary>The points to the ranked neighbours; -1 where there is none.</summary>
    private (long Up, long Down) GapsOf(int stageKey)
    {
        var own = GetSelfUnionStageRecord(stageKey)?.score ?? 0;
        return (GetCloseRankData(up: true, stageKey) is { rank: >= 1 } above ? above.score - own : -1,
            GetCloseRankData(up: false, stageKey) is { rank: >= 1 } below ? own - below.score : -1);
    }
}
