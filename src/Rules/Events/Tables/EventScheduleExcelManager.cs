namespace Morvia.Game.Entity;

public sealed class EventScheduleExcelManager : ExcelManager<EventScheduleExcelManager, EventScheduleExcelEntity, int>
{
    /// <summary>The event that opens next, or <c>null</c>.</summary>
    public EventScheduleExcelEntity? GetNextEvent(DateTime time) =>
        GetList()
            .Where(row => row.operation == EEventOperation.Open && row.GetNextOperationTime(time) != null)
            .MinBy(row => row.GetNextOperationTime(time));

    /// <summary>Whether an event is open: it closes before it opens again.</summary>
    public bool HasRunningEvent(DateTime time) =>
        GetList()
            .Where(row => row.GetNextOperationTime(time) != null)
            .GroupBy(row => row.eventId)
            .Any(rows => rows.MinBy(row => row.GetNextOperationTime(time))!.operation == EEventOperation.Close);
}
