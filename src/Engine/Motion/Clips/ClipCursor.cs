namespace Engine;

/// <summary>Where a clip stands and which events it passes. No event is skipped, however long the step is.</summary>
internal sealed class ClipCursor
{
    /// <summary>Frame times don't add up exactly: a clip that is this near to its end has ended.</summary>
    private const double Tolerance = 1e-5;

    private AnimationClip? clip;
    private ClipEvent[] events = [];
    private bool backwards;
    private bool fresh;
    private int laps;

    /// <summary>Seconds from the clip's start, whichever way it runs.</summary>
    public double Time { get; private set; }

    public double Length { get; private set; }

    public bool AtEnd { get; private set; }

    public bool Loops { get; private set; }

    /// <summary>1 at the end; a looping clip counts on.</summary>
    public double Elapsed => Length <= 0 ? 1 : laps + (backwards ? Length - Time : Time) / Length;

    /// <summary>From a share of the length, counted in the direction in which it will run.</summary>
    public void Start(AnimationClip? next, double share, bool runsBackwards, bool loops)
    {
        if (!ReferenceEquals(clip, next))
        {
            clip = next;
            Length = next is null ? 0 : next.Length;
            events = next is null ? [] : InOrder(next.Events);
        }
        Loops = loops;
        laps = (int)share;
        if (share is < 0 or > 1) share -= Math.Floor(share);
        backwards = runsBackwards;
        Time = (backwards ? 1 - share : share) * Length;
        fresh = true;
        AtEnd = false;
    }

    public void JumpTo(double share) => Time = Math.Clamp(share, 0, 1) * Length;

    /// <summary>
    /// Moves by seconds of the clip's own time, backwards when negative, and notes the events that it passes.
    /// Returns what is left of the step when the clip ends in it; one that loops ends only when asked to.
    /// </summary>
    public double Move(double seconds, bool stopAtEnd, ref List<ClipEvent>? passed)
    {
        if (seconds != 0 && seconds < 0 != backwards)
        {
            backwards = !backwards;
            AtEnd = false;
        }
        var from = backwards ? Length - Time : Time;
        var to = from + Math.Abs(seconds);
        stopAtEnd |= !Loops || Length <= 0;
        while (to >= Length - Tolerance && !stopAtEnd)
        {
            Pass(from, Length, ref passed);
            to = Math.Max(0, to - Length);
            from = 0;
            fresh = true;
            laps++;
        }
        AtEnd = to >= Length - Tolerance;
        var reached = AtEnd ? Length : to;
        Pass(from, reached, ref passed);
        Time = backwards ? Length - reached : reached;
        return Math.Max(0, to - reached);
    }

    /// <summary>By time; those of the same moment stay as they are listed.</summary>
    private static ClipEvent[] InOrder(List<ClipEvent> events)
    {
        var sorted = events.ToArray();
        for (var i = 1; i < sorted.Length; i++)
        {
            for (var k = i; k > 0 && sorted[k].Time < sorted[k - 1].Time; k--) (sorted[k], sorted[k - 1]) = (sorted[k - 1], sorted[k]);
        }
        return sorted;
    }

    private void Pass(double from, double to, ref List<ClipEvent>? passed)
    {
        for (var i = 0; i < events.Length; i++)
        {
            var call = events[backwards ? events.Length - 1 - i : i];
            var at = Math.Clamp(call.Time, 0, Length);
            if (backwards) at = Length - at;
            if (at <= to && (at > from || fresh && at >= from)) (passed ??= []).Add(call);
        }
        fresh = false;
    }
}
