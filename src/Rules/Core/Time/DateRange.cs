namespace ZarnGame;

/// <summary>A time with a start and an end, both included.</summary>
public class DateRange(DateTime startTime, DateTime endTime)
{
    public DateTime startTime = startTime;
    public DateTime endTime = endTime;

    public bool IsInRange(DateTime time) => startTime <= time && time <= endTime;

    public bool IsBeforeStartTime(DateTime time) => time < startTime;

    public bool IsAfterEndTime(DateTime time) => time > endTime;
}
