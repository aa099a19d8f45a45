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
        if (GetClosestRankData(stageKey) is not { } rival || GetSelfUnionStageRecord(stageKey) is not { } own) return RankState.None;
        if (Math.Abs(rival.score - own.score) > CloseScore) return RankState.None;
        return rival.rank <= own.rank ? RankState.Up : RankState.Down;
    }

    /// <summary>The ranked neighbour with the smaller gap; the one above if both are equally near.</summary>
    public TerritoryActivity_RankData? GetClosestRankData(int stageKey) => GetSelfUnionStageRecord(stageKey) is { rank: >= 1 } own
        ? new[] { GetCloseRankData(up: true, stageKey), GetCloseRankData(up: false, stageKey) }
            .Where(static rival => rival is { rank: >= 1 })
            .MinBy(rival => Math.Abs(rival!.score - own.score))
        : null;
}
