/*
 * Models a season with three borders: battles run from startTime to finishBattleTime, and the
 * event goes on until finishEventTime. Within the battle period, the schedule table supplies the
 * windows in which fights are open. GetState finds the current and next window for a moment and
 * stores them; EndOfOpeningTime and EventFinishTime read those stored values, so call GetState
 * before them.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One season of the party event. Battles are open at its weekly hours.</summary>
[ProtoContract]
public class MultiFFA_MainDBEntity : IActivityTimeState
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(15)] public int excelId { get; set; }
    [ProtoMember(20)] public DateTime startTime { get; set; }
    [ProtoMember(30), EndTime] public DateTime finishBattleTime { get; set; }
    [ProtoMember(35), EndTime] public DateTime finishEventTime { get; set; }

    public MultiFFA_MainDBEntity() { }

    public MultiFFA_MainDBEntity(MultiFFA_MainExcelEntity row, DateTime start, DateTime battleEnd, DateTime eventEnd) =>
        (excelId, startTime, finishBattleTime, finishEventTime) = (row.mainEventExcelID, start, battleEnd, eventEnd);

    /// <summary>The hours that are open, and the next ones, when the state was last asked for.</summary>
    public (DateTime Start, DateTime End)? CurrentSchedule { get; private set; }
    public (DateTime Start, DateTime End)? NextSchedule { get; private set; }

    public DateTime EndOfOpeningTime => CurrentSchedule?.End ?? finishBattleTime;

    public DateTime EndOfCloseTime => TimeControl.GetNowTime();

    /// <summary>
    /// While another window is to come, this is its start and not the end of the event.
    /// </summary>
    public DateTime EventFinishTime => NextSchedule?.Start ?? finishEventTime;

    public MultiFFA_MainExcelEntity? GetExcel() => MultiFFA_MainExcelManager.Instance.GetDataByID(excelId);

    public List<(DateTime Start, DateTime End)> GetAllSchedule() =>
        PvPFairFightScheduleExcelManager.Instance.GetWindows(excelId, startTime, finishBattleTime);

    /// <summary>
    /// Both ends of a window count; if several fit, the first in the list wins.
    /// </summary>
    public (DateTime Start, DateTime End)? GetCurrentSchedule(DateTime now) => First(Windows(now).Where(window => window.Start <= now && now <= window.End));

    public (DateTime Start, DateTime End)? GetNextSchedule(DateTime now) =>
        First(Windows(now).Where(window => window.Start > now).OrderBy(static window => window.Start));

    public bool EventIsFightable(DateTime now) => GetCurrentSchedule(now) != null;

    /// <summary>
    /// Refreshes the stored windows first, as EventFinishTime below depends on them. The end of the
    /// event is tested before the end of battles, or RewardTime would hide it: with battles until
    /// day 20 and the event until day 25, day 22 gives RewardTime and day 26 AfterFinishTime. A
    /// pause between two windows counts as BeforeStartTime.
    /// </summary>
    public ESingleBattleState GetState(DateTime dt)
    {
        CurrentSchedule = GetCurrentSchedule(dt);
        NextSchedule = GetNextSchedule(dt);
        if (dt < startTime) return ESingleBattleState.BeforeStartTime;
        if (dt > EventFinishTime) return ESingleBattleState.AfterFinishTime;
        if (dt > finishBattleTime) return ESingleBattleState.RewardTime;
        return CurrentSchedule != null ? ESingleBattleState.OpeningTime : ESingleBattleState.BeforeStartTime;
    }

    /// <summary>
    /// Includes the reward time after the last battle, unlike EventIsFightable.
    /// </summary>
    public bool IsActivityOpen(DateTime dt) => startTime <= dt && dt <= finishEventTime;

    public bool IsActivityLooping(DateTime dt) => GetNextSchedule(dt) != null;

    /// <summary>Tickets that are left over when the event ends are paid back in diamonds.</summary>
    public int GetGivebackDiamondAmount(MultiFFA_PlayerDBEntity player) =>
        GetExcel() is { } row ? (int)Math.Ceiling(player.boughtTicketCount * (double)row.ticketToDiamondRatio) : 0;

    /// <summary>
    /// Outside the battle period there are no windows, so before startTime even GetNextSchedule
    /// gives null.
    /// </summary>
    private IEnumerable<(DateTime Start, DateTime End)> Windows(DateTime now) => startTime <= now && now <= finishBattleTime ? GetAllSchedule() : [];

    /// <summary>
    /// FirstOrDefault would give a tuple of two default dates for an empty sequence, which could
    /// not be told from a window; this gives null.
    /// </summary>
    private static (DateTime Start, DateTime End)? First(IEnumerable<(DateTime Start, DateTime End)> windows)
    {
        foreach (var window in windows) return window;
        return null;
    }
}
