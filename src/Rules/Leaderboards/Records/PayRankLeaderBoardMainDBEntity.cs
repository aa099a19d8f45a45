/*
 * Represents one run of the payment event and owns its sub boards, both built from table rows. The
 * run and each sub board have their own time windows.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One run of the event that ranks payments.</summary>
[ProtoContract]
public class PayRankLeaderBoardMainDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public string leaderBoardID { get; set; } = "";
    [ProtoMember(30)] public DateTime startTime { get; set; }
    [ProtoMember(40), EndTime] public DateTime finishTime { get; set; }
    [ProtoMember(50)] public Dictionary<string, PayRankLeaderBoardSubDBEntity> subDataDic { get; set; } = [];

    public PayRankLeaderBoardMainDBEntity() { }

    public PayRankLeaderBoardMainDBEntity(PayRankLeaderBoardMainExcelEntity row, List<PayRankLeaderBoardSubExcelEntity> boards)
    {
        leaderBoardID = row.leaderBoardID;
        startTime = row.startDate;
        finishTime = row.endDate;
        // Keyed by sub board id. If an id repeats, the first row wins and later ones are dropped
        // without an error.
        foreach (var board in boards) subDataDic.TryAdd(board.subLeaderBoardID, new PayRankLeaderBoardSubDBEntity(board));
    }

    public bool GetEventIsOpen
    {
        get
        {
            var now = TimeControl.GetNowTime();
            // The start is included and the finish isn't: a run from 10:00 to 12:00 is closed at
            // exactly 12:00. CheckNeedToAdd treats sub boards alike.
            return startTime <= now && now < finishTime;
        }
    }

    public PayRankLeaderBoardMainExcelEntity? GetExcel() => PayRankLeaderBoardMainExcelManager.Instance.GetDataByID(leaderBoardID);
}
