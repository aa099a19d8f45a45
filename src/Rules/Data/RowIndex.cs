namespace Morvia.Game.Entity;

/// <summary>What a manager derives from all rows of its table. It is built on first use and again after the table loaded anew.</summary>
public sealed class RowIndex<TRow, TIndex>(Func<List<TRow>> rows, Func<List<TRow>, TIndex> build)
{
    /// <summary>Index and the rows it was made from, swapped as one: searches on other threads read it too.</summary>
    private sealed record Built(List<TRow> Source, TIndex Index);

    private Built? current;

    public TIndex Value
    {
        get
        {
            var source = rows();
            var built = current;
            if (built == null || !ReferenceEquals(built.Source, source)) current = built = new Built(source, build(source));
            return built.Index;
        }
    }
}
