/*
 * Keeps the dates of a fair-fight event and works out which occurrence is running. For a Routine
 * event the stored dates describe the first occurrence, and GetCurrentOperatingEvent moves all
 * three by the same number of whole periods. A Single event uses them as they stand, and the other
 * time types never run.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The dates of a fair-fight event.</summary>
[ProtoContract]
public class PvPFairFightEventExcelEntity : DataWithID<int>
{
    [ProtoMember(10)] public int id { get; init; }
    [ProtoMember(20)] public EEventTimeType timeType { get; init; }
    [ProtoMember(30)] public DateTime startTime { get; init; }
    [ProtoMember(35)] public DateTime battleEndTime { get; init; }
    [ProtoMember(40)] public DateTime eventEndTime { get; init; }
    [ProtoMember(50)] public string routineTimeSpan { get; init; } = "";

    public override int ID => id;

    /// <summary>Days, hours, minutes and seconds joined by "-"; anything else is no period.</summary>
    public TimeSpan routinePeriod
    {
        get
        {
            // "7-0-0-0" is a week. Hours above 23 carry over, so "1-36-0-0" is two and a half
            // days. A leading minus sign makes five parts and thus gives zero.
            var parts = routineTimeSpan.Split('-');
            return parts.Length == 4
                && int.TryParse(parts[0], out int days) && int.TryParse(parts[1], out int hours)
                && int.TryParse(parts[2], out int minutes) && int.TryParse(parts[3], out int seconds)
                ? new TimeSpan(days, hours, minutes, seconds)
                : TimeSpan.Zero;
        }
    }

    /// <summary>Whether the event runs, and the dates of that occurrence.</summary>
    public bool GetCurrentOperatingEvent(DateTime now, out DateTime start, out DateTime battleEnd, out DateTime eventEnd)
    {
        start = battleEnd = eventEnd = default;
        if (startTime > now) return false;
        var shift = TimeSpan.Zero;
        if (timeType == EEventTimeType.Routine)
        {
            // A period of zero, which also stands for unreadable text, gives no cycles to count,
            // so the event is treated as not running.
            if (routinePeriod == TimeSpan.Zero) return false;
            // With a period of 7 days and a start on the 1st, the 16th lies in occurrence 2,
            // counted from 0, and the shift is 14 days.
            shift = routinePeriod * EventCycle.Number(startTime, routinePeriod, now);
        }
        else if (timeType != EEventTimeType.Single || now > eventEndTime)
        {
            return false;
        }
        start = startTime + shift;
        battleEnd = battleEndTime + shift;
        eventEnd = eventEndTime + shift;
        // Between two occurrences the result is false although the dates are already filled in, so
        // read the result before the dates. Only the end of the event counts here: it still runs
        // after battleEnd has passed.
        return now <= eventEnd;
    }
}

public sealed class PvPFairFightEventExcelManager : ExcelManager<PvPFairFightEventExcelManager, PvPFairFightEventExcelEntity, int>;

public enum EEventTimeType
{
    Disabled,
    Default,
    Routine,
    Single,
}
