namespace ZarnGame.Server;

/// <summary>The machine's clock, and how far the server's time is from it while <see cref="ServerClock"/> doesn't believe it.</summary>
internal sealed class CorrectedClock(TimeProvider machine) : TimeProvider
{
    public TimeSpan Correction { get; set; }

    public DateTime MachineTime => machine.GetLocalNow().DateTime;

    public override TimeZoneInfo LocalTimeZone => machine.LocalTimeZone;

    public override long TimestampFrequency => machine.TimestampFrequency;

    public override long GetTimestamp() => machine.GetTimestamp();

    public override DateTimeOffset GetUtcNow() => machine.GetUtcNow() + Correction;
}
