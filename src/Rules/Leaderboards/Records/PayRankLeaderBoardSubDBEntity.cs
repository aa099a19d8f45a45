/*
 * Stores the id and time window of one sub board, which CheckNeedToAdd uses to decide whether a
 * payment counts.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One board of the payment event.</summary>
[ProtoContract]
public class PayRankLeaderBoardSubDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    /// <summary>
    /// Not serialized: the main entity already writes its sub boards, and a reference back would
    /// form a cycle.
    /// </summary>
    public PayRankLeaderBoardMainDBEntity? twdLeaderBoardMainDBEntity { get; set; }
    [ProtoMember(20)] public int twdLeaderBoardMainKey { get; set; }
    [ProtoMember(30)] public string subLeaderBoardID { get; set; } = "";
    [ProtoMember(40)] public DateTime startTime { get; set; }
    [ProtoMember(50), EndTime] public DateTime finishTime { get; set; }

    public PayRankLeaderBoardSubDBEntity() { }

    public PayRankLeaderBoardSubDBEntity(PayRankLeaderBoardSubExcelEntity row) =>
        (subLeaderBoardID, startTime, finishTime) = (row.subLeaderBoardID, row.startDate, row.endDate);

    /// <summary>
    /// The sub board's id is also its leaderboard id. Without that row, LeaderBoardRewardManager
    /// finds no reward.
    /// </summary>
    public LeaderboardExcelEntity? GetLeaderboardExcel() => LeaderboardExcelManager.Instance.GetDataByID(subLeaderBoardID);
}
