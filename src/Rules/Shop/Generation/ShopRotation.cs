namespace ZarnGame;

/// <summary>Hands out rows in a shuffled order, so that none repeats before all have had their turn.</summary>
public sealed class ShopRotation<TRow> where TRow : class
{
    private readonly List<TRow> list;
    private int currentIndex;

    public ShopRotation(IEnumerable<TRow> rows)
    {
        list = [.. rows];
        RandomGenerator.GetRandomSortList(list);
    }

    public IReadOnlyList<TRow> Rows => list;

    /// <summary>The next row that fits; <c>null</c> if a full turn finds none.</summary>
    public TRow? GetNext(Predicate<TRow>? fits = null)
    {
        for (var i = 0; i < list.Count; i++)
        {
            var row = list[currentIndex];
            currentIndex = (currentIndex + 1) % list.Count;
            if (fits == null || fits(row)) return row;
        }
        return null;
    }
}
