namespace Engine;

/// <summary>Detects that the machine was asleep, during which the frame clock and all countdowns may have stood still.</summary>
internal sealed class SleepWatch
{
    /// <summary>Small corrections of the machine's clock are no sleep.</summary>
    private const double Shortest = 10;

    private DateTime last = DateTime.UtcNow;

    /// <summary>The seconds missing from those counted since the last call; <c>null</c> if the machine didn't sleep.</summary>
    public double? Slept(double counted)
    {
        var now = DateTime.UtcNow;
        var missing = (now - last).TotalSeconds - counted;
        last = now;
        return missing > Shortest ? missing : null;
    }
}
