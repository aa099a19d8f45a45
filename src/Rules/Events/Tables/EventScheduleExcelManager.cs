namespace Morvia.Game.Entity;

public sealed class EventScheduleExcelManager : ExcelManager<EventScheduleExcelManager, EventScheduleExcelEntity, int>
{
    /// <summary>The event that opens next, or <c>null</c>.</summary>
    public EventScheduleExcelEntity? GetNextEvent(DateTime time) =>
        GetList()
            .Where(row => row.operation == EEventOperation.Open && row.GetNextOperationTime(time) != null)
            .MinBy(row => row.GetNextOperationTime(time));

    /// <summary>Whether an event is open: it closes before it opens again.</summary>
    public bool HasRunningEvent(DateTime time) => GetClosingOfRunningEvent(time) != null;

    /// <summary>The row that will close the event that is open now; <c>null</c> if none is open.</summary>
    public EventScheduleExcelEntity? GetClosingOfRunningEvent(DateTime time) =>
        GetList()
            .Where(row => row.GetNextOperationTime(time) != null)
            .GroupBy(row => row.eventId)
            .Select(rows => rows.MinBy(row => row.GetNextOperationTime(time))!)
            .FirstOrDefault(row => row.operation == EEventOperation.Close);

    /// <summary>When the event last opened; <see cref="DateTime.MinValue"/> if it never did.</summary>
    public DateTime GetLastOpeningTime(int eventId, DateTime time) =>
        GetList()
            .Where(row => row.eventId == eventId && row.operation == EEventOperation.Open)
            .Select(row => row.timeType == EEventScheduleTimeType.Single ? row.time : row.GetNextOperationTime(time)!.Value.AddDays(-7))
            .Where(opening => opening <= time)
            .DefaultIfEmpty()
            .Max();
}
