namespace ZarnGame;

/// <summary>Turns a stored random value, nominally in [0, 1), into a choice.</summary>
public static class RandomValue
{
    /// <summary>
    /// An index in [0, count), or 0 if count is 0. A value outside its range gives the nearest index: narrowing to
    /// <c>float</c> can round a value up to 1, and a replay can hold anything.
    /// </summary>
    public static int ToIndex(double value, int count) => Math.Max(0, Math.Min((int)(value * count), count - 1));

    /// <summary>The item that the value chooses. The list must not be empty.</summary>
    public static T ChooseBy<T>(this IReadOnlyList<T> items, double value) => items[ToIndex(value, items.Count)];
}
