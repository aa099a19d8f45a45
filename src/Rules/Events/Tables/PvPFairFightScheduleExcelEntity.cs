using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A weekly opening time of an event.</summary>
[ProtoContract]
public class PvPFairFightScheduleExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int id { get; init; }
    [ProtoMember(10)] public int mainEventExcelID { get; init; }
    [ProtoMember(25)] public int startDayOfWeek { get; init; }
    [ProtoMember(30)] public TimeSpan startTime { get; init; }
    [ProtoMember(35)] public int endDayOfWeek { get; init; }
    [ProtoMember(40)] public TimeSpan endTime { get; init; }

    public override int ID => id;

    /// <summary>
    /// The dated hours of an event. The first ones may begin before it, the last ones end after its battles.
    /// </summary>
    public List<(DateTime Start, DateTime End)> CreateActuallyTimeByMain(DateTime eventStartTime, DateTime battleEndTime)
    {
        const int Week = 7;
        var windows = new List<(DateTime, DateTime)>();
        var days = endDayOfWeek - startDayOfWeek + (endDayOfWeek < startDayOfWeek ? Week : 0);
        var day = eventStartTime.Date.AddDays((startDayOfWeek - (int)eventStartTime.DayOfWeek + Week) % Week);
        for (; day + startTime <= battleEndTime; day = day.AddDays(Week)) windows.Add((day + startTime, day.AddDays(days) + endTime));
        return windows;
    }
}

public sealed class PvPFairFightScheduleExcelManager : ExcelManager<PvPFairFightScheduleExcelManager, PvPFairFightScheduleExcelEntity, int>
{
    private readonly RowGroups<int, PvPFairFightScheduleExcelEntity> allScheduleTable;

    public PvPFairFightScheduleExcelManager() => allScheduleTable = GroupBy(static row => row.mainEventExcelID);

    public List<PvPFairFightScheduleExcelEntity> GetAllScheduleExcelByMainID(int eventId) => allScheduleTable.Find(eventId) ?? [];

    /// <summary>The dated hours of all of an event's rows, row after row.</summary>
    public List<(DateTime Start, DateTime End)> GetWindows(int eventId, DateTime eventStartTime, DateTime battleEndTime) =>
        [.. GetAllScheduleExcelByMainID(eventId).SelectMany(row => row.CreateActuallyTimeByMain(eventStartTime, battleEndTime))];
}
