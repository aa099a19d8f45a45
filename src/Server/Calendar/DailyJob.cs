namespace ZarnGame.Server;

/// <summary>A job at the same time every day. After a break of several days it runs once.</summary>
public abstract class DailyJob(TimeSpan timeOfDay) : CalendarJob
{
    public override bool SkipsMissedDates => true;

    public sealed override DateTime NextAfter(DateTime time) => (time - timeOfDay).Date.AddDays(1) + timeOfDay;
}
