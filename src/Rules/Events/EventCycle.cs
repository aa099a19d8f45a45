namespace ZarnGame;

/// <summary>Events that come again and again after the same time.</summary>
public static class EventCycle
{
    /// <summary>How many whole cycles have passed; below 0 before the first.</summary>
    public static int Number(DateTime first, TimeSpan length, DateTime time) => (int)Math.Floor((time - first) / length);

    /// <summary>The latest repetition of a moment that is not in the future.</summary>
    public static DateTime Latest(DateTime first, bool isLooping, TimeSpan length) =>
        isLooping ? first + length * Number(first, length, TimeControl.GetNowTime()) : first;

    /// <summary>Whether an event is running: a looping one is tested against the current time, another against the given time.</summary>
    public static bool IsOpen(DateTime start, DateTime end, bool isLooping, TimeSpan length, DateTime time) =>
        isLooping ? Latest(start, true, length) > Latest(end, true, length) : start < end && start <= time && time <= end;
}
