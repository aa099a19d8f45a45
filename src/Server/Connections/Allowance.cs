namespace ZarnGame.Server;

/// <summary>An amount that is used up and comes back with time, but never exceeds <paramref name="most"/>.</summary>
internal sealed class Allowance(double most, double perSecond)
{
    /// <summary>
    /// One request may overdraw it by far without its sender's fault, such as the first login after the server's start. A client whose answers stay away
    /// for seconds logs in again, and would never get out of its debt.
    /// </summary>
    private static readonly TimeSpan LongestDebt = TimeSpan.FromSeconds(1);

    private double used;
    private TimeSpan lastUse;

    public bool IsUntouchedAt(TimeSpan now) => UsedAt(now) == 0;

    /// <summary>How long it takes until it isn't overdrawn any more.</summary>
    public TimeSpan DebtAt(TimeSpan now) => TimeSpan.FromSeconds(Math.Max(0, (UsedAt(now) - most) / perSecond));

    /// <summary>For what has happened already: it may use more than there is, up to the <see cref="LongestDebt"/>.</summary>
    public void Use(double amount, TimeSpan now)
    {
        used = Math.Min(UsedAt(now) + amount, most + LongestDebt.TotalSeconds * perSecond);
        lastUse = now;
    }

    /// <returns>False if there isn't that much, and then nothing is used.</returns>
    public bool TryUse(double amount, TimeSpan now)
    {
        if (UsedAt(now) + amount > most) return false;
        Use(amount, now);
        return true;
    }

    public double UsedAt(TimeSpan now) => Math.Max(0, used - (now - lastUse).TotalSeconds * perSecond);
}
