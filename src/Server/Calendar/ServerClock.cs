using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>
/// The server's time is the machine's. If that goes back by more than a few hours and stays there for some minutes, it had been wrong, and all stored
/// times that are later move back by whole days. Until then, and while it is before the game's release, time goes on from the last good one.
/// A start before the release counts as the next day, because such a machine has lost its date while it was off.
/// </summary>
internal sealed class ServerClock : ServerService
{
    private static readonly DateTime Release = new(2026, 1, 1);

    /// <summary>Summer time ends, and clocks are corrected.</summary>
    private static readonly TimeSpan Tolerance = TimeSpan.FromHours(3);

    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(10);
    private static readonly TimeSpan SaveInterval = TimeSpan.FromMinutes(5);

    private DateTime latest;
    private DateTime? earlierSince;
    private Sight saved = new();

    /// <summary>Call it outside a transaction, before anything uses the time.</summary>
    /// <returns>True if the time that clients know is wrong now, or if stored times were moved.</returns>
    public bool Follow()
    {
        if (latest == default) Server.Transact(Recall);
        var machine = Server.Clock.MachineTime;
        var isEarlier = machine < latest - Tolerance;
        if (!isEarlier || machine < Release) earlierSince = null;
        else if (earlierSince == null || machine < earlierSince) earlierSince = machine;

        var isBelieved = machine >= Release && !(machine < earlierSince + Patience);
        var hasLeapt = isBelieved && (isEarlier || Server.Clock.Correction != default);
        if (isBelieved) Server.Clock.Correction = default;
        else if ((Now - latest).Duration() > Tolerance) Server.Clock.Correction = latest - machine;

        if (isBelieved && isEarlier) Server.Transact(MoveTimes);
        if (hasLeapt || Now > latest) latest = Now;
        if (earlierSince != saved.EarlierSince || (latest - saved.Latest).Duration() >= SaveInterval) Server.Transact(Save);
        return hasLeapt;
    }

    private void Recall()
    {
        saved = Get<SightTable>().Peek("") ?? new() { Latest = Release };
        latest = Server.Clock.MachineTime < Release ? saved.Latest.AddDays(1) : saved.Latest;
        earlierSince = saved.EarlierSince;
    }

    private void Save() => saved = Get<SightTable>().Put("", new() { Latest = latest, EarlierSince = earlierSince });

    private void MoveTimes()
    {
        var days = Math.Ceiling((latest - Now).TotalDays);
        Server.Options.Log.Info($"The clock was put back. Stored times that are later move by {days} days.");
        var future = new FutureTimes(Now, TimeSpan.FromDays(days));
        foreach (var table in Server.All<RecordTable>()) table.MoveBack(future);
    }

    private sealed class SightTable() : RecordTable<string, Sight>("clock")
    {
        protected override bool KeepsDates => true;
    }

    [ProtoContract]
    private sealed class Sight
    {
        /// <summary>The latest time that the server has had.</summary>
        [ProtoMember(1)] public DateTime Latest { get; init; }

        /// <summary>Since when the machine's clock has been earlier, by that clock.</summary>
        [ProtoMember(11)] public DateTime? EarlierSince { get; init; }
    }
}
