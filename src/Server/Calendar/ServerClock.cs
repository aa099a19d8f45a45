using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>
/// Notices when the machine's clock has been put back, and moves the stored times with it. So nobody waits until a date that was only ever reached by
/// mistake, and a pass keeps the days that it had left.
/// <para>
/// If the new time lies in a gap that the clock had leapt over, it was ahead since that leap. Then what was stored since is moved to just after the
/// leap's start, and what is older stays. A day that was had in advance is only forgiven now and then, so setting the clock is no way to have more days.
/// </para>
/// <para>
/// Without such a leap nobody knows which of the two times is right. So all times move, and move back if the clock returns. Less than a day isn't worth
/// that: somebody has travelled.
/// </para>
/// </summary>
internal sealed class ServerClock : ServerService
{
    /// <summary>Zones without a fixed offset repeat an hour every autumn.</summary>
    private static readonly TimeSpan Tolerance = TimeSpan.FromHours(2);

    /// <summary>No two time zones are further apart.</summary>
    private static readonly TimeSpan LongestJourney = TimeSpan.FromHours(26);

    /// <summary>Shorter pauses aren't remembered, unless the machine was on and can tell that it was a change of the date.</summary>
    private static readonly TimeSpan ShortestLeap = TimeSpan.FromHours(22);

    /// <summary>A longer leap among those of a wrong clock was one more change of the date, and not a night.</summary>
    private static readonly TimeSpan LongestNight = TimeSpan.FromHours(36);

    /// <summary>Whoever has had a day in advance again within this time waits until it has come.</summary>
    private static readonly TimeSpan ForgivenEvery = TimeSpan.FromDays(30);

    /// <summary>How long a date has to hold before something is deleted by it.</summary>
    private static readonly TimeSpan Probation = TimeSpan.FromDays(7);

    private const int MostLeaps = 500;

    private static readonly TimeSpan SaveInterval = TimeSpan.FromMinutes(5);

    private SteadyClock.Knowledge? known;
    private DateTime latest;
    private DateTime saved;

    /// <summary>What is old by this time may be deleted. It stays behind for a week after a leap, which may turn out to be a wrong date.</summary>
    public DateTime ProvenTime => Get<History>().Peek("")?.Leaps.Find(leap => leap.IsJump && leap.To > Now - Probation)?.From ?? Now;

    /// <summary>Compares the clock with the latest time that the server has seen. Call it outside a transaction, before anything uses the time.</summary>
    /// <returns>True if the time that clients know is wrong now, or if stored times were moved.</returns>
    public bool Follow()
    {
        if (known == null) Server.Transact(() => Server.Clock.Recall(known = Get<History>().Peek("")?.Known ?? new()));
        var now = Now;
        var wasSet = Server.Clock.Known.WasSetSince(known!);
        if (known == Server.Clock.Known)
        {
            if (now >= latest && now < saved + SaveInterval)
            {
                latest = now;
                return false;
            }
            if (now < latest && now >= latest - Tolerance) return false;
        }

        var hasMoved = false;
        Server.Transact(() =>
        {
            var past = Get<History>().Find("") ?? Get<History>().Put("", FirstLook(now));
            past.Known = Server.Clock.Known;
            hasMoved = Follow(past, now, wasSet);
        });
        known = Server.Clock.Known;
        latest = saved = now;
        return hasMoved || wasSet;
    }

    /// <summary>Accounts that are older than this record may have been played ahead of the time. Nobody knows when that was; it counts as yesterday.</summary>
    private Past FirstLook(DateTime now)
    {
        var seen = Accounts.PeekAll($"ORDER BY last_seen DESC LIMIT 1").Select(static account => account.Player.lastLoginOrLogoutTime).FirstOrDefault();
        return seen <= now ? new Past { Latest = now } : new Past { Latest = seen, Leaps = [new Leap { From = now.Date.AddDays(-1), To = seen }] };
    }

    private bool Follow(Past past, DateTime now, bool wasSet)
    {
        if (latest > past.Latest) past.Latest = latest;
        if (now < past.Latest && now >= past.Latest - Tolerance) return false;

        var isPutBack = now < past.Latest;
        var correction = isPutBack ? PutBack(past, now) : LeapForward(past, now, wasSet);
        if (!isPutBack || correction != null) past.Latest = now;
        if (correction == null) return false;
        Server.Options.Log.Info($"The clock was set. Stored times from {correction.From:s} on move by {correction.Offset}.");
        foreach (var table in Server.All<RecordTable>()) table.MoveTimes(correction);
        return true;
    }

    /// <returns><c>null</c> unless this undoes an earlier change of the date.</returns>
    private static TimeCorrection? LeapForward(Past past, DateTime now, bool wasSet)
    {
        var leap = now - past.Latest;
        if (past.PutBackBy > TimeSpan.Zero && leap >= past.PutBackBy)
        {
            var correction = new TimeCorrection(past.PutBackBy);
            past.PutBackBy = TimeSpan.Zero;
            past.Leaps.Clear();
            return correction;
        }
        if (leap >= (wasSet ? Tolerance : ShortestLeap)) past.Leaps.Add(new Leap { From = past.Latest, To = now, WasSet = wasSet });
        if (past.Leaps.Count > MostLeaps) past.Leaps.RemoveAt(0);
        return null;
    }

    /// <returns><c>null</c> if nothing moves, because the time that was had in advance has yet to come.</returns>
    private static TimeCorrection? PutBack(Past past, DateTime now)
    {
        var first = past.Leaps.FindLastIndex(leap => leap.From <= now && now < leap.To);
        if (first >= 0) return ReturnTo(now, past, past.Leaps[first], past.Leaps[(first + 1)..]);
        if (past.Latest - now <= LongestJourney) return null;
        past.PutBackBy += past.Latest - now;
        past.Leaps.Clear();
        return new TimeCorrection(now - past.Latest);
    }

    private static TimeCorrection? ReturnTo(DateTime now, Past past, Leap leap, List<Leap> later)
    {
        // Nights included, nobody can have played for longer than what has really passed.
        var jumps = later.Where(static leap => leap.IsJump);
        var played = past.Latest - leap.To - jumps.Aggregate(TimeSpan.Zero, static (sum, leap) => sum + leap.Length);
        if (played > now - leap.From + Tolerance) return null;

        // Whole days keep the time of day. Unless days were had in advance, none of the times may end up in the future.
        var days = Math.Max(Math.Floor((leap.To - leap.From).TotalDays), Math.Ceiling((past.Latest - now).TotalDays));
        var inAdvance = 1 + later.Count - Math.Round(played.TotalDays);
        if (now - past.ForgivenAt > ForgivenEvery) inAdvance--;
        if (days <= inAdvance) return null;
        past.ForgivenAt = now;
        past.Leaps.RemoveRange(past.Leaps.IndexOf(leap), later.Count + 1);
        return new TimeCorrection(-TimeSpan.FromDays(days - Math.Max(0, inAdvance))) { From = now + (leap.To - now) / 2, Known = leap.From };
    }

    private sealed class History() : RecordTable<string, Past>("clock")
    {
        protected override TimesMove TimesMove => TimesMove.Never;
    }

    [ProtoContract]
    private sealed class Past
    {
        [ProtoMember(1)] public DateTime Latest { get; set; }

        /// <summary>In the order in which they happened.</summary>
        [ProtoMember(2)] public List<Leap> Leaps { get; set; } = [];

        /// <summary>By how much all times were moved back, in case that was wrong.</summary>
        [ProtoMember(3)] public TimeSpan PutBackBy { get; set; }

        /// <summary>When a clock that was ahead was last put right.</summary>
        [ProtoMember(4)] public DateTime ForgivenAt { get; set; }

        [ProtoMember(5)] public SteadyClock.Knowledge? Known { get; set; }
    }

    /// <summary>A time in which the server was off, or a change of the date.</summary>
    [ProtoContract]
    private sealed class Leap
    {
        [ProtoMember(1)] public DateTime From { get; set; }
        [ProtoMember(2)] public DateTime To { get; set; }

        /// <summary>The machine was on, so that it can't have been a night.</summary>
        [ProtoMember(3)] public bool WasSet { get; set; }

        public TimeSpan Length => To - From;

        public bool IsJump => WasSet || Length > LongestNight;
    }
}
