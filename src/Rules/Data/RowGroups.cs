namespace Morvia.Game.Entity;

/// <summary>A table's rows by a value that several of them share, each group in table order.</summary>
public sealed class RowGroups<TGroup, TRow>(Func<List<TRow>> rows, Func<TRow, TGroup> group) where TGroup : notnull
{
    private readonly RowIndex<TRow, Dictionary<TGroup, List<TRow>>> index = new(rows, all => Build(all, group));

    public Dictionary<TGroup, List<TRow>> All => index.Value;

    /// <summary>The group's own list, or null when no row has the value.</summary>
    public List<TRow>? Find(TGroup value) => All.GetValueOrDefault(value);

    private static Dictionary<TGroup, List<TRow>> Build(List<TRow> rows, Func<TRow, TGroup> group)
    {
        var groups = new Dictionary<TGroup, List<TRow>>();
        foreach (var row in rows)
        {
            var value = group(row);
            if (!groups.TryGetValue(value, out var members)) groups[value] = members = [];
            members.Add(row);
        }
        return groups;
    }
}
