namespace ZarnGame;

public static class LocalRanks
{
    /// <summary>Sorts the rows by score and numbers them among themselves. Equal scores share a rank: 1, 2, 2, 4.</summary>
    /// <param name="own">Gets the rank of the same player's row; 1 if there are no rows.</param>
    public static void SortGlobalRankToLocalRank(this List<LeaderBoard_ToClient_SingleData> rows, LeaderBoard_ToClient_SingleData? own = null)
    {
        List<LeaderBoard_ToClient_SingleData> sorted = [.. rows.OrderByDescending(static row => row.score)];
        foreach (var (index, row) in sorted.Index())
            (rows[index] = row).localRank = index > 0 && sorted[index - 1].score == row.score ? sorted[index - 1].localRank : index + 1;
        if (own == null) return;

        if (rows.Count == 0) own.localRank = 1;
        else if (rows.Find(row => row.smallPlayerData?.playerKey == own.smallPlayerData?.playerKey) is { } listed) own.localRank = listed.localRank;
    }
}
