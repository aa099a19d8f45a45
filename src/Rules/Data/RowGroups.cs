namespace Morvia.Game.Entity;

/// <summary>A table's rows by a value that several of them share, each group in table order.</summary>
public sealed class RowGroups<TGroup, TRow>(Func<List<TRow>> rows, Func<TRow, TGroup> group) where TGroup : notnull
{
    /// <summary>Index and the rows it was made from, swapped as one: searches on other threads read it too.</summary>
    sealed record Index(List<TRow> Source, Dictionary<TGroup, List<TRow>> Groups);

    Index? current;

    /// <summary>The group's own list, or null when no row has the value.</summary>
    public List<TRow>? Find(TGroup value) => All.GetValueOrDefault(value);

    public Dictionary<TGroup, List<TRow>> All
    {
        get
        {
            var source = rows();
            var index = current;
            if (index == null || !ReferenceEquals(index.Source, source)) current = index = Build(source);
            return index.Groups;
        }
    }

    Index Build(List<TRow> source)
    {
        var groups = new Dictionary<TGroup, List<TRow>>();
        foreach (var row in source)
        {
            var value = group(row);
            if (!groups.TryGetValue(value, out var members)) groups[value] = members = [];
            members.Add(row);
        }
        return new Index(source, groups);
    }
}
