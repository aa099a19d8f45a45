namespace ZarnGame;

/// <summary>Finds the reward range of a rank. A board needs its row in <see cref="LeaderboardExcelManager"/> to pay anything.</summary>
public sealed class LeaderBoardRewardManager : Singleton<LeaderBoardRewardManager>
{
    /// <param name="totalPlayers">-1 for a board whose ranges are all fixed ranks.</param>
    /// <returns><c>null</c> if no range covers the rank.</returns>
    public LeaderboardRangeExcelEntity? GetReward(string? boardId, int rank, int totalPlayers) =>
        RangesOf(boardId).FirstOrDefault(range => range.IsInRange(rank, totalPlayers));

    public LeaderboardRangeExcelEntity? GetLastReward(string? boardId) => RangesOf(boardId).LastOrDefault();

    private static IList<LeaderboardRangeExcelEntity> RangesOf(string? boardId) =>
        boardId != null && LeaderboardExcelManager.Instance.GetDataByID(boardId) != null
            ? LeaderboardRangeExcelManager.Instance.GetExcelList(boardId)?.Values ?? []
            : [];
}
