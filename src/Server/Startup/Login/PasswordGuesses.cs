namespace ZarnGame.Server;

/// <summary>
/// Counts the attempts to log in under each name since the last one that succeeded. After a few, the name is closed for a while, and for longer after
/// each further one. Names without an account are treated alike, so that nobody can tell them apart.
/// </summary>
internal sealed class PasswordGuesses : ServerService
{
    private const int Free = 5;
    private const int MostNames = 10_000;

    private static readonly TimeSpan FirstWait = TimeSpan.FromSeconds(30);
    private static readonly TimeSpan LongestWait = TimeSpan.FromHours(1);
    private static readonly TimeSpan Memory = TimeSpan.FromDays(1);

    private readonly Dictionary<string, (int Count, TimeSpan Latest)> guesses = [];

    /// <summary>Counts an attempt before its password is checked, so that many at once don't help.</summary>
    /// <returns>False if the name is closed.</returns>
    public bool TryBegin(string name)
    {
        var (count, latest) = guesses.GetValueOrDefault(name);
        if (IsClosed(name)) return false;
        if (guesses.Count >= MostNames)
        {
            foreach (var open in guesses.Keys.Where(open => !IsClosed(open)).ToList()) guesses.Remove(open);
        }
        guesses[name] = (Server.Uptime - latest > Memory ? 1 : count + 1, Server.Uptime);
        return true;
    }

    public void Forget(string name) => guesses.Remove(name);

    private static TimeSpan WaitAfter(int count) =>
        count < Free ? TimeSpan.Zero : TimeSpan.FromTicks(Math.Min(LongestWait.Ticks, FirstWait.Ticks << Math.Min(count - Free, 10)));

    private bool IsClosed(string name) => guesses.TryGetValue(name, out var known) && Server.Uptime < known.Latest + WaitAfter(known.Count);
}
