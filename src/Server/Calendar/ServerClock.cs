namespace ZarnGame.Server;

/// <summary>
/// Notices when the machine's clock has been put back, and moves the stored times with it. So nobody waits until a date that was only ever reached by
/// mistake, a pass keeps the days that it had left, and nobody has more days than have passed. <see cref="ClockHistory"/> holds the rule.
/// </summary>
internal sealed class ServerClock : ServerService
{
    /// <summary>How long a date has to hold before something is deleted by it.</summary>
    private static readonly TimeSpan Probation = TimeSpan.FromDays(7);

    private static readonly TimeSpan SaveInterval = TimeSpan.FromMinutes(5);

    private SteadyClock.Knowledge? known;
    private DateTime latest;
    private DateTime saved;

    /// <summary>What is old by this time may be deleted. It stays behind for a week after a leap, which may turn out to be a wrong date.</summary>
    public DateTime ProvenTime => Get<HistoryTable>().Peek("")?.Leaps.Find(leap => leap.IsJump && leap.To > Now - Probation)?.From ?? Now;

    /// <summary>Compares the clock with the latest time that the server has seen. Call it outside a transaction, before anything uses the time.</summary>
    /// <returns>True if the time that clients know is wrong now, or if stored times were moved.</returns>
    public bool Follow()
    {
        if (known == null) Server.Transact(() => Server.Clock.Recall(known = Get<HistoryTable>().Peek("")?.Known ?? new()));
        var now = Now;
        var change = Server.Clock.Known.ChangeSince(known!);
        if (known == Server.Clock.Known)
        {
            if (now >= latest && now < saved + SaveInterval)
            {
                latest = now;
                return false;
            }
            if (now < latest && now >= latest - ClockHistory.Tolerance) return false;
        }

        var hasMoved = false;
        Server.Transact(() =>
        {
            var history = Get<HistoryTable>().Find("") ?? Get<HistoryTable>().Put("", FirstLook(now));
            history.Known = Server.Clock.Known;
            if (latest > history.Latest) history.Latest = latest;
            var correction = history.Follow(now, change);
            hasMoved = correction != null;
            if (correction != null) Move(correction);
        });
        known = Server.Clock.Known;
        latest = saved = now;
        return hasMoved || change > TimeSpan.Zero;
    }

    /// <summary>Accounts that are older than this record may have been played ahead of the time. Nobody knows when that was; it counts as yesterday.</summary>
    private ClockHistory FirstLook(DateTime now)
    {
        var seen = Accounts.PeekAll($"ORDER BY last_seen DESC LIMIT 1").Select(static account => account.Player.lastLoginOrLogoutTime).FirstOrDefault();
        return seen <= now ? new() { Latest = now } : new() { Latest = seen, Leaps = [new ClockLeap { From = now.Date.AddDays(-1), To = seen }] };
    }

    private void Move(TimeCorrection correction)
    {
        Server.Options.Log.Info($"The clock was set. Stored times from {correction.From:s} on move by {correction.Offset}.");
        foreach (var table in Server.All<RecordTable>()) table.MoveTimes(correction);
    }

    private sealed class HistoryTable() : RecordTable<string, ClockHistory>("clock")
    {
        protected override TimesMove TimesMove => TimesMove.Never;
    }
}
