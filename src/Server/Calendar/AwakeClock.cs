namespace ZarnGame.Server;

/// <summary>
/// The machine's clock, whose timestamps leave out the time for which the machine slept. Those of Windows count it, and a player's turn would be over
/// when they open the lid.
/// </summary>
public sealed class AwakeClock(TimeProvider machine) : TimeProvider
{
    /// <summary>The server reads its clock at least once a second, so a longer gap between two readings is a sleep.</summary>
    private static readonly TimeSpan LongestGap = TimeSpan.FromSeconds(5);

    private readonly Lock gate = new();
    private long latest = machine.GetTimestamp();
    private long slept;

    public override TimeZoneInfo LocalTimeZone => machine.LocalTimeZone;

    public override long TimestampFrequency => machine.TimestampFrequency;

    public override DateTimeOffset GetUtcNow() => machine.GetUtcNow();

    public override long GetTimestamp()
    {
        lock (gate)
        {
            var now = machine.GetTimestamp();
            if (machine.GetElapsedTime(latest, now) > LongestGap) slept += now - latest;
            latest = now;
            return now - slept;
        }
    }
}
