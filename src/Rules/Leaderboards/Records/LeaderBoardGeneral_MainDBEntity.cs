/*
 * Represents one period of a leaderboard that runs once or in loops. The constructor that takes a
 * table row shifts the row's times to the wanted period, and the other methods compare a given
 * time with the stored windows. The caller supplies that time, as nothing here reads the clock.
 * GeneralLeaderBoardExcelEntity creates the periods and picks those on display.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One period of a general leaderboard. It is shown in its display window, and scores count in its work window; all ends are inclusive.</summary>
[ProtoContract]
public class LeaderBoardGeneral_MainDBEntity : IActivityTimeState
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public string excelId { get; set; } = "";

    /// <summary>0 for the first period of a row.</summary>
    [ProtoMember(30)] public int sequence { get; set; }
    [ProtoMember(120)] public DateTime display_start_time { get; set; }
    [ProtoMember(130)] public DateTime display_finish_time { get; set; }
    [ProtoMember(140)] public DateTime work_start_time { get; set; }
    [ProtoMember(150)] public DateTime work_finish_time { get; set; }

    /// <summary>The ranks are frozen and the rewards sent.</summary>
    [ProtoMember(160)] public bool hasGenerateRewardDB { get; set; }

    public LeaderBoardGeneral_MainDBEntity() { }

    public LeaderBoardGeneral_MainDBEntity(GeneralLeaderBoardExcelEntity row, int sequence)
    {
        // With a loop of 7 days, sequence 2 moves all four times by 14 days. Multiplying whole
        // ticks keeps this exact. A row that doesn't loop keeps its own times whatever the
        // sequence.
        var offset = TimeSpan.FromTicks(row.IsNotLoop ? 0 : row.loopTime.Ticks * sequence);
        excelId = row.id;
        this.sequence = sequence;
        display_start_time = row.displayStartTime + offset;
        display_finish_time = row.displayFinishTime + offset;
        work_start_time = row.workStartTime + offset;
        work_finish_time = row.workFinishTime + offset;
    }

    /// <summary>
    /// Looked up by id on each access, and null if the table has no such row.
    /// </summary>
    public GeneralLeaderBoardExcelEntity? excel => GeneralLeaderBoardExcelManager.Instance.GetDataByID(excelId);

    /// <summary>
    /// Opening ends with the work window and closing with the display window, in line with
    /// GetState.
    /// </summary>
    public DateTime EndOfOpeningTime => work_finish_time;

    public DateTime EndOfCloseTime => display_finish_time;

    public DateTime EventFinishTime => display_finish_time;

    public bool IsAfterStartTime(DateTime dt) => dt >= display_start_time;

    public bool IsBeforeFinishTime(DateTime dt) => dt <= display_finish_time;

    public bool IsInDisplayTime(DateTime dt) => IsAfterStartTime(dt) && IsBeforeFinishTime(dt);

    public bool IsAfterWorkStartTime(DateTime dt) => dt >= work_start_time;

    public bool IsBeforeWorkFinishTime(DateTime dt) => dt <= work_finish_time;

    public bool IsInWorkTime(DateTime dt) => IsAfterWorkStartTime(dt) && IsBeforeWorkFinishTime(dt);

    public DateRange GetDisplayRange() => new(display_start_time, display_finish_time);

    public DateRange GetWorkRange() => new(work_start_time, work_finish_time);

    /// <summary>
    /// The tests run in time order, so each case relies on the earlier ones having failed. With
    /// work from day 1 to day 5 and display until day 7, day 5 is OpeningTime, day 6 ClosingTime
    /// and day 8 AfterFinishTime. The display start plays no part.
    /// </summary>
    public ESingleBattleState GetState(DateTime dt) =>
        !IsAfterWorkStartTime(dt) ? ESingleBattleState.BeforeStartTime
        : IsBeforeWorkFinishTime(dt) ? ESingleBattleState.OpeningTime
        : IsBeforeFinishTime(dt) ? ESingleBattleState.ClosingTime
        : ESingleBattleState.AfterFinishTime;

    public bool IsActivityOpen(DateTime dt) => IsInDisplayTime(dt);

    /// <summary>
    /// A period is a single pass; each loop of the row becomes a period with its own sequence.
    /// </summary>
    public bool IsActivityLooping(DateTime dt) => false;

    public override string ToString() => $"GeneralLBExcelID: {excelId}";
}
