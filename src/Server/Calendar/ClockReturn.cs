using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>A clock that was put back, in case that was the mistake. If it returns, the times that were moved move forward again.</summary>
[ProtoContract]
internal sealed class ClockReturn
{
    /// <summary>Where the clock was. None of the times had been later.</summary>
    [ProtoMember(1)] public DateTime To { get; set; }

    /// <summary>By how much times were moved back.</summary>
    [ProtoMember(2)] public TimeSpan Moved { get; set; }

    /// <summary>The earliest of them, as it is now; <c>default</c> if all were moved.</summary>
    [ProtoMember(3)] public DateTime From { get; set; }

    /// <summary>How many more days the clock was put back, without the times.</summary>
    [ProtoMember(4)] public int DaysKept { get; set; }

    public TimeSpan Way => Moved + TimeSpan.FromDays(DaysKept);
}
