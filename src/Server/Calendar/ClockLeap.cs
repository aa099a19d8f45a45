using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>A time that the server hasn't seen: it was off, or the date was changed.</summary>
[ProtoContract]
internal sealed class ClockLeap
{
    /// <summary>Whoever plays every day makes no longer breaks.</summary>
    public static readonly TimeSpan LongestNight = TimeSpan.FromHours(36);

    [ProtoMember(1)] public DateTime From { get; set; }
    [ProtoMember(2)] public DateTime To { get; set; }

    /// <summary>The machine was on, so that it can't have been a night.</summary>
    [ProtoMember(3)] public bool WasSet { get; set; }

    public TimeSpan Length => To - From;

    public bool IsJump => WasSet || Length > LongestNight;

    /// <summary>How many days nobody has had.</summary>
    public int SkippedDays => Math.Max(0, (To.Date - From.Date).Days - 1);
}
