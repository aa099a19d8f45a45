using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>
/// What the clock has done so far, and which stored times are wrong when it is put back.
/// <para>
/// If it had leapt forward before, it was ahead since that leap. What was stored since then moves back by the days that the clock had skipped. What is
/// older stays, so a countdown that had ended by the leap goes on. Days that were had early weren't skipped: they stand for the next ones, and nobody
/// has more days than have passed.
/// </para>
/// <para>
/// Without such a leap nobody knows which of the two times is right. So all times move, and move forward again if the clock returns. Less than a day
/// isn't worth that: somebody has travelled.
/// </para>
/// </summary>
[ProtoContract]
internal sealed class ClockHistory
{
    /// <summary>Zones without a fixed offset repeat an hour every autumn.</summary>
    public static readonly TimeSpan Tolerance = TimeSpan.FromHours(2);

    /// <summary>No two time zones are further apart.</summary>
    private static readonly TimeSpan LongestJourney = TimeSpan.FromHours(26);

    /// <summary>A clock can be wrong without anybody's doing.</summary>
    private static readonly TimeSpan ForgivenEvery = TimeSpan.FromDays(30);

    private const int MostLeaps = 500;

    /// <summary>Nobody changes the date more often in one evening.</summary>
    private const int MostInAnEvening = 10;

    /// <summary>The latest time that the server has seen.</summary>
    [ProtoMember(1)] public DateTime Latest { get; set; }

    /// <summary>In the order in which they happened.</summary>
    [ProtoMember(2)] public List<ClockLeap> Leaps { get; set; } = [];

    /// <summary>What earlier versions stored in place of <see cref="Returns"/>.</summary>
    [ProtoMember(3)] public TimeSpan PutBackBy { get; set; }

    /// <summary>When days that had been had early were last given again.</summary>
    [ProtoMember(4)] public DateTime ForgivenAt { get; set; }

    [ProtoMember(5)] public SteadyClock.Knowledge? Known { get; set; }

    /// <summary>The last day that players have had. It lies ahead if some were had early.</summary>
    [ProtoMember(6)] public DateTime HadUntil { get; set; }

    /// <summary>The places to which the clock may yet return.</summary>
    [ProtoMember(10)] public List<ClockReturn> Returns { get; set; } = [];

    /// <param name="now">What the clock says.</param>
    /// <param name="change">By how much it was set while the machine was on; <c>null</c> if the machine was off or can't tell.</param>
    /// <returns><c>null</c> if no stored time is wrong.</returns>
    public TimeCorrection? Follow(DateTime now, TimeSpan? change)
    {
        if ((now - Latest).Duration() < Tolerance)
        {
            if (now > Latest) Latest = now;
            return null;
        }
        if (HadUntil < Latest) HadUntil = Latest;
        if (PutBackBy > TimeSpan.Zero) Returns.Add(new ClockReturn { To = Latest + PutBackBy, Moved = PutBackBy });
        PutBackBy = TimeSpan.Zero;
        Returns.RemoveAll(back => back.To < Latest - ForgivenEvery);
        var correction = now < Latest ? PutBack(now, change) : LeapForward(now, change);
        Latest = now;
        return correction?.Offset == TimeSpan.Zero ? null : correction;
    }

    private TimeCorrection? LeapForward(DateTime now, TimeSpan? change)
    {
        var leap = new ClockLeap { From = Latest, To = now, WasSet = change > TimeSpan.Zero };
        var back = Returns.FindIndex(back => LeadsTo(back, leap));
        if (back >= 0) return MoveForward(back, leap);
        Leaps.Add(leap);
        if (Leaps.Count > MostLeaps) Leaps.RemoveAt(0);
        if (HadUntil.Date == Latest.Date || leap.SkippedDays == 0) return null;
        // A leap doesn't pay for days that were had early.
        HadUntil = HadUntil.AddDays(leap.SkippedDays);
        return new TimeCorrection(TimeSpan.FromDays(leap.SkippedDays)) { Known = Latest };
    }

    private static bool LeadsTo(ClockReturn back, ClockLeap leap) =>
        leap.To > back.To - Tolerance && leap.Length > back.Way - Tolerance && leap.Length < 2 * back.Way
            && (leap.WasSet || back.Way > ClockLeap.LongestNight);

    private TimeCorrection MoveForward(int index, ClockLeap leap)
    {
        var back = Returns[index];
        // A machine with an empty battery may have been started in 2000 several times.
        var moved = back.Moved;
        foreach (var later in Returns.Skip(index + 1).Where(static later => later.From == default)) moved += later.Moved;
        Returns.RemoveRange(index, Returns.Count - index);
        if (back.From == default) Leaps.Clear();
        else Leaps.Add(leap);
        HadUntil += moved;
        // It may also have been a break of this length. So nothing gets later than it was before, and nobody loses a day.
        return new TimeCorrection(moved) { From = back.From, NotAfter = back.To };
    }

    private TimeCorrection? PutBack(DateTime now, TimeSpan? change)
    {
        var isKnown = change < TimeSpan.Zero;
        var ahead = isKnown ? -change!.Value : Latest - now;
        // One wrong date is more likely than several.
        var first = Leaps.FindLastIndex(leap => leap.Length > ahead - Tolerance);
        if (first < 0) first = FirstOfSeveral(now, ahead);
        if (first < 0) return ahead > LongestJourney ? MoveAll(ahead) : null;

        // Whole days keep the time of day. If the machine was off, a night may lie in between.
        var days = (int)Math.Ceiling((ahead - Tolerance).TotalDays);
        if (!isKnown && Leaps[first].Length.TotalDays >= days + 1) days++;
        return TakeOut(first, now, days);
    }

    /// <returns>The latest leap with which the later ones are long enough; -1 if these may just as well be ordinary nights.</returns>
    private int FirstOfSeveral(DateTime now, TimeSpan ahead)
    {
        var missing = ahead - Tolerance;
        var first = Leaps.Count;
        while (missing > TimeSpan.Zero && --first >= 0) missing -= Leaps[first].Length;
        if (first < 0 || Leaps.Count - first > MostInAnEvening) return -1;
        return Leaps.Skip(first).All(static leap => leap.WasSet) || !Forgives(now) ? first : -1;
    }

    private TimeCorrection MoveAll(TimeSpan ahead)
    {
        Leaps.Clear();
        HadUntil -= ahead;
        Returns.Add(new ClockReturn { To = Latest, Moved = ahead });
        return new TimeCorrection(-ahead);
    }

    private TimeCorrection TakeOut(int first, DateTime now, int days)
    {
        var (from, to) = (Leaps[first].From, Leaps[first].To);
        var skipped = Leaps.Skip(first).Sum(static leap => leap.SkippedDays);
        if (days > skipped && Latest.Date > now.Date && Forgives(now)) skipped++;
        var kept = Math.Max(0, days - skipped);
        days -= kept;
        HadUntil = HadUntil.AddDays(-days);
        Leaps.RemoveRange(first, Leaps.Count - first);

        // A countdown that was to end soon after the leap's start is still right.
        var begin = now < to ? now + (to - now) / 2 : to;
        var moved = TimeSpan.FromDays(days);
        Returns.Add(new ClockReturn { To = Latest, Moved = moved, From = begin - moved, DaysKept = kept });
        return new TimeCorrection(-moved) { From = begin, Known = from };
    }

    private bool Forgives(DateTime now)
    {
        if ((now - ForgivenAt).Duration() < ForgivenEvery) return false;
        ForgivenAt = now;
        return true;
    }
}
