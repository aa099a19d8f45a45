/*
 * Builds at most one notice, for the running event, from its last opening to its closing's next
 * date. RunningNotices delivers it.
 */
namespace ZarnGame.Server;

/// <summary>Announces a battle event for as long as it runs.</summary>
public sealed class BattleEventAnnouncements : RunningNotices
{
    private static EventScheduleExcelManager Schedule => EventScheduleExcelManager.Instance;

    protected override List<AnnouncementDBEntity> Current => Schedule.GetClosingOfRunningEvent(Now) is { eventId: var id } closing
        ? [Notice("BattleEventAnnouncement", $"{id}", Schedule.GetLastOpeningTime(id, Now), closing.GetNextOperationTime(Now)!.Value)]
        : [];

    /// <summary>
    /// With nothing ahead in the schedule, the latest possible date stands for no further run.
    /// </summary>
    public override DateTime NextAfter(DateTime time) => Schedule.GetNextEvent(time)?.GetNextOperationTime(time) ?? DateTime.MaxValue;
}
