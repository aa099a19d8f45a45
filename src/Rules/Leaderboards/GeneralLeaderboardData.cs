/*
 * Carries the rows of one page together with their period, a separate own row and the numbers
 * needed for paging.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>One page of a general leaderboard.</summary>
[ProtoContract]
public class GeneralLeaderboardData
{
    [ProtoMember(1)] public LeaderBoardGeneral_MainDBEntity? mainDBEntity { get; set; }
    /// <summary>
    /// An empty list isn't written, and this initializer keeps it from arriving as null.
    /// </summary>
    [ProtoMember(2)] public List<GeneralLeaderboardItem> items { get; set; } = [];
    [ProtoMember(3)] public GeneralLeaderboardItem? myItem { get; set; }
    [ProtoMember(4)] public int currentPage { get; set; }
    [ProtoMember(5)] public int totalItemCount { get; set; }
}
