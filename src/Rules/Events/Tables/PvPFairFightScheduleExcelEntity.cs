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
}

public sealed class PvPFairFightScheduleExcelManager : ExcelManager<PvPFairFightScheduleExcelManager, PvPFairFightScheduleExcelEntity, int>;
