namespace ZarnGame.Server;

/// <summary>A clock that only moves when told to, in a zone without daylight saving.</summary>
public sealed class TestClock(DateTime start) : TimeProvider
{
    private long elapsedTicks;
    private DateTime origin = DateTime.SpecifyKind(start, DateTimeKind.Utc);

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override long GetTimestamp() => Interlocked.Read(ref elapsedTicks);

    public override DateTimeOffset GetUtcNow() => origin.AddTicks(GetTimestamp());

    public void Advance(TimeSpan time) => Interlocked.Add(ref elapsedTicks, time.Ticks);

    /// <summary>Sets the date as a user would. No time passes for timers.</summary>
    public void MoveDate(TimeSpan offset) => origin += offset;
}
