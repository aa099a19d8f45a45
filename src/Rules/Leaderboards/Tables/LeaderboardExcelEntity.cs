/*
 * Links a board to its reward ranges, which are rows of another table with the same boardId. The
 * range of a rank, the ordered list and the last rewarded rank all come from there.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A leaderboard.</summary>
[ProtoContract]
public class LeaderboardExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string boardId { get; init; } = "";
    [ProtoMember(10)] public int LeaderboardCount { get; init; }

    public override string ID => boardId;

    /// <summary>
    /// Null if no range covers the rank. The number of players matters only for percentage ends:
    /// rank 15 of 100 is compared as 15.
    /// </summary>
    public LeaderboardRangeExcelEntity? GetLeaderboardRangeExcel(int rank, int totalPlayers) =>
        LeaderboardRangeExcelManager.Instance.GetExcelByRank(boardId, rank, totalPlayers);

    /// <summary>The last rank that gets a reward.</summary>
    public int LastRewardedRank => (int)GetRangeExcelEntities().Select(static range => range.toValue).DefaultIfEmpty().Max();

    /// <summary>In the order of their sequence.</summary>
    public List<LeaderboardRangeExcelEntity> GetRangeExcelEntities() => [.. LeaderboardRangeExcelManager.Instance.GetExcelList(boardId)?.Values ?? []];
}

public sealed class LeaderboardExcelManager : ExcelManager<LeaderboardExcelManager, LeaderboardExcelEntity, string>;
