namespace ZarnGame;

/// <summary>Events that come again and again after the same time.</summary>
public static class EventCycle
{
    /// <summary>How many whole cycles have passed; below 0 before the first.</summary>
    public static int Number(DateTime first, TimeSpan length, DateTime time) => (int)Math.Floor((time - first) / length);

    /// <summary>The latest repetition of a moment that isn't still to come.</summary>
    public static DateTime Latest(DateTime first, bool isLooping, TimeSpan length) =>
        isLooping ? first + length * Number(first, length, TimeControl.GetNowTime()) : first;

    /// <summary>Whether an event runs: the looping one just now, the other one at that time.</summary>
    public static bool IsOpen(DateTime start, DateTime end, bool isLooping, TimeSpan length, DateTime time) =>
        isLooping ? Latest(start, true, length) > Latest(end, true, length) : start < end && start <= time && time <= end;
}
