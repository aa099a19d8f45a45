using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>When an event opens or closes, once or every week.</summary>
[ProtoContract]
public class EventScheduleExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int id { get; init; }
    [ProtoMember(202)] public int eventId { get; init; }
    [ProtoMember(203)] public EEventOperation operation { get; init; }
    [ProtoMember(204)] public EEventScheduleTimeType timeType { get; init; }
    [ProtoMember(205)] public DateTime time { get; init; }
    [ProtoMember(206)] public int dayOfWeek { get; init; }
    [ProtoMember(207)] public TimeSpan timeOfDay { get; init; }

    public override int ID => id;

    /// <summary>When the row next opens or closes its event; <c>null</c> if it never does again.</summary>
    public DateTime? GetNextOperationTime(DateTime after)
    {
        if (timeType == EEventScheduleTimeType.Single) return time > after ? time : null;
        var next = after.Date.AddDays((dayOfWeek - (int)after.DayOfWeek + 7) % 7) + timeOfDay;
        return next > after ? next : next.AddDays(7);
    }
}

public enum EEventOperation
{
    Open,
    Close,
}

public enum EEventScheduleTimeType
{
    Single,
    Routine,
}
