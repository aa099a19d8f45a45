namespace ZarnGame.Server;

/// <summary>An <see cref="Allowance"/> of the same size for each key. Those that nobody has used lately take no memory.</summary>
internal sealed class Allowances(double most, double perSecond)
{
    private readonly Dictionary<string, Allowance> used = [];
    private int sizeToTidy = 1000;

    public Allowance Of(string key, TimeSpan now)
    {
        if (used.TryGetValue(key, out var known)) return known;
        if (used.Count >= sizeToTidy)
        {
            foreach (var idle in used.Keys.Where(idle => used[idle].IsUntouchedAt(now)).ToList()) used.Remove(idle);
            sizeToTidy = Math.Max(1000, used.Count * 2);
        }
        return used[key] = new Allowance(most, perSecond);
    }
}
