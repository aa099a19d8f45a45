namespace ZarnGame;

// The rankings of a war. The server feeds them with its records; none of this is sent.
public partial class UnionActivity_TerritoryEventData
{
    /// <summary>By union, then by player.</summary>
    public Dictionary<int, Dictionary<string, List<TerritoryMemberRecordDBEntity>>> unionPlayerStageRecord { get; } = [];

    /// <summary>The two scores of each battle by its replay's key, in the order in which they were added.</summary>
    public SortedDictionary<int, long[]> recordKeyScore { get; } = [];

    public Dictionary<int, TerritoryActivity_PlayerLeaderBoardContainer> unionMemberLeaderBoard { get; } = [];

    /// <summary>By union, then by stage.</summary>
    public Dictionary<int, Dictionary<int, TerritoryUnionRecordDBEntity>> unionStageRecord { get; } = [];

    public Dictionary<int, TerritoryActivity_UnionLeaderBoardContainer> unionStageLeaderBoard { get; } = [];

    public void AddPlayerRecord(string playerKey, List<TerritoryMemberRecordDBEntity>? records)
    {
        foreach (var record in records ?? []) AddPlayerRecord(playerKey, record);
    }

    public void AddPlayerRecord(string playerKey, TerritoryMemberRecordDBEntity record)
    {
        unionPlayerStageRecord.GetOrAdd(record.UnionKey).GetOrAdd(playerKey).Add(record);
        if (recordKeyScore.TryGetValue(record.brRecKey, out long[]? scores)) scores[1] = record.score;
        else recordKeyScore[record.brRecKey] = [record.score, 0];
        UpdateUnionPlayerLeaderBoard(playerKey, record, record.UnionKey);
    }

    public void UpdateUnionPlayerLeaderBoard(string playerKey, TerritoryMemberRecordDBEntity record, int unionKey)
    {
        if (!unionMemberLeaderBoard.TryGetValue(unionKey, out var board))
            unionMemberLeaderBoard[unionKey] = board = new(GameDefinitions.Instance.MAX_UNION_MEMBER);
        board.AddOrModify_SingleRecord(board.GetContent(playerKey, out _)?.AddRecord(record) ?? new(record));
    }

    /// <summary>-1 for an unknown battle.</summary>
    public long GetOtherPlayerScoreByRecordKey(int recordKey, long firstPlayerScore) =>
        recordKeyScore.TryGetValue(recordKey, out long[]? scores) ? scores[scores[0] == firstPlayerScore ? 1 : 0] : -1;

    public void AddUnionRecord(int unionKey, List<TerritoryUnionRecordDBEntity>? records)
    {
        foreach (var record in records ?? []) UpdateUnionRecord(unionKey, record);
    }

    /// <summary>Replaces the union's total on the record's stage.</summary>
    public void UpdateUnionRecord(int unionKey, TerritoryUnionRecordDBEntity? record)
    {
        if (record == null) return;
        unionStageRecord.GetOrAdd(unionKey)[record.StageKey] = record;
        BoardOf(record.StageKey).AddOrModify_SingleRecord(new(record));
    }

    public TerritoryActivity_UnionLeaderBoardItem? GetUnionStageLeaderboardItem(int stageKey, int unionKey)
    {
        var board = unionStageLeaderBoard.GetValueOrDefault(stageKey);
        board?.FillAllRank();
        return board?.GetContent(unionKey, out _);
    }

    /// <summary>0 for a union that hasn't fought on the stage, negative for one below the board's last place.</summary>
    public int GetUnionStageRank(int stageKey, int unionKey) => GetUnionStageLeaderboardItem(stageKey, unionKey)?.rank ?? 0;

    public LeaderboardRangeExcelEntity? GetUnionRankReward(int stageKey, int unionKey) =>
        LeaderBoardRewardManager.Instance.GetReward(GetLeaderboardIdByStageKey(stageKey), GetUnionStageRank(stageKey, unionKey), -1);

    public bool HasUnionRankInRange(int stageKey, int unionKey) => GetUnionRankReward(stageKey, unionKey) != null;

    public bool HasUnionReachMinRewardPoint(int stageKey, int unionKey) =>
        GetUnionStageLeaderboardItem(stageKey, unionKey)?.score >= GetMinRewardPointByStageKey(stageKey);

    /// <summary>A stage without a leaderboard row ranks all unions.</summary>
    private TerritoryActivity_UnionLeaderBoardContainer BoardOf(int stageKey)
    {
        if (!unionStageLeaderBoard.TryGetValue(stageKey, out var board))
            unionStageLeaderBoard[stageKey] = board = new(StageEntities.GetValueOrDefault(stageKey)?.GetLeaderboardExcel()?.LeaderboardCount ?? int.MaxValue);
        return board;
    }
}
