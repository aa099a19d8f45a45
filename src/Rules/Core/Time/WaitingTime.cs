namespace ZarnGame;

/// <summary>A wait that ends by itself, or at once for diamonds: a chest's countdown, or the pause between two card requests.</summary>
/// <param name="Start">In the future if it is queued behind another wait.</param>
public readonly record struct WaitingTime(DateTime Start, TimeSpan Length)
{
    public DateTime End => Start + Length;

    public bool IsQueued => Start > TimeControl.GetNowTime();

    public bool IsOver => TimeControl.GetNowTime() >= End;

    /// <summary>The part of its own length that hasn't passed yet, so all of it while it is queued.</summary>
    public TimeSpan Remaining => IsOver ? TimeSpan.Zero : IsQueued ? Length : End - TimeControl.GetNowTime();

    /// <summary>The diamonds that skip the rest.</summary>
    public int DiamondPrice => PriceOf(Remaining);

    public static int PriceOf(TimeSpan remaining) => Math.Max(0, (int)Math.Ceiling(remaining.TotalMinutes / GameDefinitions.Instance.ONE_DIAMOND_FOR_MINUTE));
}
