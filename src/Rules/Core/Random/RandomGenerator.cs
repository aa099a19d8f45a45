namespace ZarnGame;

/// <summary>
/// Random draws and picks. Where a generator may be left out, the source of the current
/// <see cref="GameContext"/> is used; rules on which participants must agree always give their own.
/// </summary>
public static class RandomGenerator
{
    private const int MaxUsesOfOneSeed = 10000;

    private static readonly Lock Lock = new();
    private static SharedRandom? shared;
    private static int uses;

    /// <summary>All that the action draws here comes from the given source, so that it can be repeated.</summary>
    public static void RunWith(SeededRandom source, Action action)
    {
        using var scope = GameContext.Current.WithRandom(source).Enter();
        action();
    }

    /// <summary>The current context's source. Outside any context it is the process's, whose seed is renewed as it is read.</summary>
    public static SeededRandom Instance
    {
        get
        {
            if (GameContext.Current.Random is { } own) return own;
            lock (Lock)
            {
                if (shared == null || uses > MaxUsesOfOneSeed)
                {
                    shared = new SharedRandom(unchecked((int)TimeControl.GetNowTime().Ticks));
                    uses = 0;
                }
                uses++;
                return shared;
            }
        }
    }

    /// <summary>In [a, b); a when both are equal.</summary>
    public static int nextInt(int a, int b) => Instance.Next(a, b);

    public static float nextFloat(float a, float b, SeededRandom? generator = null) =>
        (float)(generator ?? Instance).NextDouble() * (b - a) + a;

    public static double nextDouble(double a, double b) => a + (b - a) * Instance.NextDouble();

    /// <summary>So many values in [0, 1), as cards and skills need them.</summary>
    public static List<double> NextValues(int count)
    {
        var values = new List<double>(count);
        while (values.Count < count) values.Add(nextDouble(0, 1));
        return values;
    }

    /// <summary>Shuffles the list in place. Number and order of the draws are a contract.</summary>
    public static void GetRandomSortList<T>(IList<T> list, SeededRandom? generator = null)
    {
        for (var i = 0; i < list.Count; i++)
        {
            var j = (generator ?? Instance).Next(list.Count);
            (list[i], list[j]) = (list[j], list[i]);
        }
    }

    /// <summary>
    /// A new list of n different elements in random order. When there are fewer than n: all of them, shuffled
    /// with <paramref name="forceToN"/> and in their old order without.
    /// </summary>
    public static List<T> GetRandomNElementsFromList<T>(
        IReadOnlyList<T>? list, int n, bool forceToN = false, SeededRandom? generator = null)
    {
        if (list == null || n <= 0) return [];
        if (list.Count < n && !forceToN) return [.. list];

        var chosen = new List<T>(Math.Min(n, list.Count));
        for (var i = 0; i < list.Count && chosen.Count < n; i++)
        {
            var chance = (double)(n - chosen.Count) / (list.Count - i);
            if ((generator ?? Instance).NextDouble() < chance) chosen.Add(list[i]);
        }
        GetRandomSortList(chosen, generator);
        return chosen;
    }

    public static T? GetRandomOneElementFromList<T>(IReadOnlyList<T>? list) =>
        list == null || list.Count == 0 ? default : list[nextInt(0, list.Count)];
}
