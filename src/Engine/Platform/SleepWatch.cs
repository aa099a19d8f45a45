namespace Engine;

/// <summary>
/// Notices that the machine was asleep: the clock that counts frames may stand still meanwhile, and with it all that
/// the game counts down.
/// </summary>
internal sealed class SleepWatch
{
    /// <summary>Small corrections of the machine's clock are no sleep.</summary>
    private const double Shortest = 10;

    private DateTime last = DateTime.UtcNow;

    /// <summary>How many seconds are missing in those that were counted since the last call; none if it was awake.</summary>
    public double? Slept(double counted)
    {
        var now = DateTime.UtcNow;
        var missing = (now - last).TotalSeconds - counted;
        last = now;
        return missing > Shortest ? missing : null;
    }
}
