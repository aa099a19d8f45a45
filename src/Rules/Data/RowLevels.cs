namespace Morvia.Game.Entity;

/// <summary>The rows of things that have levels: each thing's rows by ascending level, the first row of a level.</summary>
public sealed class RowLevels<TThing, TRow>(Func<List<TRow>> rows, Func<TRow, TThing> thing, Func<TRow, int> level)
    where TThing : notnull
    where TRow : class
{
    private readonly RowIndex<TRow, Dictionary<TThing, SortedList<int, TRow>>> index = new(rows, all => Build(all, thing, level));

    /// <summary>The thing's own map from level to row, or null for an unknown thing.</summary>
    public SortedList<int, TRow>? Find(TThing thing) => index.Value.GetValueOrDefault(thing);

    public TRow? Find(TThing thing, int level) => Find(thing)?.GetValueOrDefault(level);

    public TRow? Lowest(TThing thing) => Find(thing)?.GetValueAtIndex(0);

    public TRow? Highest(TThing thing) => Find(thing) is { } levels ? levels.GetValueAtIndex(levels.Count - 1) : null;

    private static Dictionary<TThing, SortedList<int, TRow>> Build(List<TRow> rows, Func<TRow, TThing> thing, Func<TRow, int> level)
    {
        var things = new Dictionary<TThing, SortedList<int, TRow>>();
        foreach (var row in rows)
        {
            if (!things.TryGetValue(thing(row), out var levels)) things[thing(row)] = levels = [];
            levels.TryAdd(level(row), row);
        }
        return things;
    }
}
