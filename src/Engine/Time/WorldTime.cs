namespace Engine;

/// <summary>A world's clock for code that doesn't know the engine. It has no time zone: local and universal time are both the world's date.</summary>
public sealed class WorldTime(WorldClock clock) : TimeProvider
{
    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override DateTimeOffset GetUtcNow() => new(clock.Now.Ticks, TimeSpan.Zero);

    public override long GetTimestamp() => (long)(clock.RealTime * TimeSpan.TicksPerSecond);

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) =>
        throw new NotSupportedException("A timer would run by the machine's clock; use Delay.Seconds");
}
