using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>
/// The machine's clock, except that a date to which somebody sets it forward counts only after an hour. Until then time goes on as if it hadn't been
/// touched: no countdown ends, no day comes, and nothing is deleted as old. The machine's uptime tells such a date from a night or a holiday.
/// </summary>
/// <remarks>
/// A machine that has just been started is believed, because networks correct clocks then. If a correction comes later, or the machine is a virtual
/// one that was paused, the server is late for that hour, and nobody loses anything.
/// </remarks>
internal sealed class SteadyClock(TimeProvider machine, Func<MachineUptime?> readUptime) : TimeProvider
{
    private static readonly TimeSpan Patience = TimeSpan.FromHours(1);
    private static readonly TimeSpan TimeForCorrections = TimeSpan.FromMinutes(10);

    /// <summary>Clocks are corrected by less again and again, which isn't worth a doubt.</summary>
    private static readonly TimeSpan Tolerance = TimeSpan.FromMinutes(5);

    private readonly Lock gate = new();

    /// <summary>What is known about the clock. It is replaced when that changes.</summary>
    public Knowledge Known { get; private set; } = new();

    public override TimeZoneInfo LocalTimeZone => machine.LocalTimeZone;

    public override long TimestampFrequency => machine.TimestampFrequency;

    public override long GetTimestamp() => machine.GetTimestamp();

    public override DateTimeOffset GetUtcNow()
    {
        lock (gate)
        {
            var now = machine.GetUtcNow();
            if (readUptime() is not { } uptime) return now;
            // Another time zone is another date, too, but summer time isn't.
            var zone = LocalTimeZone.BaseUtcOffset;
            Look(uptime, now.UtcDateTime + zone - uptime.Length);
            return Known.Doubted == null ? now : new DateTimeOffset(Known.BootedAt + uptime.Length - zone, TimeSpan.Zero);
        }
    }

    /// <summary>Goes on with what was known before a restart of the server.</summary>
    public void Recall(Knowledge earlier)
    {
        lock (gate) Known = earlier;
    }

    private void Look(MachineUptime uptime, DateTime bootedAt)
    {
        var isFirst = Known.Boot != uptime.Boot;
        if (isFirst || uptime.Length < TimeForCorrections || bootedAt <= Known.BootedAt + Tolerance || bootedAt <= Known.Latest + Tolerance)
        {
            if (!isFirst && Known.Doubted == null && (Known.BootedAt - bootedAt).Duration() < Tolerance / 2) return;
            Know(bootedAt, latest: isFirst || bootedAt > Known.Latest ? bootedAt : Known.Latest);
        }
        else if (Known.Doubted is not { } doubted || (doubted - bootedAt).Duration() > Tolerance) Know(Known.BootedAt, Known.Latest, doubted: bootedAt);
        else if (uptime.Length >= Known.DoubtedSince + Patience) Know(bootedAt, Known.Latest);

        void Know(DateTime believed, DateTime latest, DateTime? doubted = null) =>
            Known = new() { Boot = uptime.Boot, BootedAt = believed, Latest = latest, Doubted = doubted, DoubtedSince = uptime.Length };
    }

    [ProtoContract]
    internal sealed class Knowledge
    {
        [ProtoMember(1)] public string Boot { get; init; } = "";

        /// <summary>When the machine was started, by the clock that counts, in local time without summer time.</summary>
        [ProtoMember(2)] public DateTime BootedAt { get; init; }

        /// <summary>The latest such time that was never doubted. A clock that was put back may return to it at once.</summary>
        [ProtoMember(3)] public DateTime Latest { get; init; }

        /// <summary>The same by a clock that was set forward and doesn't count yet.</summary>
        [ProtoMember(4)] public DateTime? Doubted { get; init; }

        /// <summary>The machine's uptime when it was set.</summary>
        [ProtoMember(5)] public TimeSpan DoubtedSince { get; init; }

        /// <summary>By how much the time has leapt since then though the machine was on; <c>null</c> if it was off, or can't tell.</summary>
        public TimeSpan? ChangeSince(Knowledge earlier)
        {
            if (Boot == "" || Boot != earlier.Boot) return null;
            var change = BootedAt - earlier.BootedAt;
            return change.Duration() > Tolerance ? change : TimeSpan.Zero;
        }
    }
}
