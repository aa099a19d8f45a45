namespace ZarnGame;

/// <summary>A binary heap: adding and taking the top cost logarithmic time. Which item is on top, the derived heap decides.</summary>
public abstract class Heap<T>(IComparer<T> comparer)
{
    private readonly List<T> m_items = [];

    public int Count => m_items.Count;

    protected IComparer<T> Comparer { get; } = comparer;

    /// <summary>The item on top, or the default value when there is none.</summary>
    protected T? Top => m_items.Count > 0 ? m_items[0] : default;

    /// <summary>Whether x may stand above y.</summary>
    protected abstract bool Dominates(T x, T y);

    public virtual void Add(T item)
    {
        m_items.Add(item);
        var child = m_items.Count - 1;
        while (child > 0 && (child - 1) / 2 is var parent && !Dominates(m_items[parent], m_items[child]))
        {
            Swap(parent, child);
            child = parent;
        }
    }

    /// <summary>Removes and returns the item on top, or gives the default value when there is none.</summary>
    public T? ExtractDominating()
    {
        if (m_items.Count == 0) return default;
        var top = m_items[0];
        m_items[0] = m_items[^1];
        m_items.RemoveAt(m_items.Count - 1);
        SinkTop();
        return top;
    }

    public void Clear() => m_items.Clear();

    protected bool Exists(Predicate<T> match) => m_items.Exists(match);

    private void SinkTop()
    {
        var parent = 0;
        while (true)
        {
            var best = parent;
            for (var child = 2 * parent + 1; child <= 2 * parent + 2 && child < m_items.Count; child++)
                if (!Dominates(m_items[best], m_items[child])) best = child;
            if (best == parent) return;
            Swap(parent, best);
            parent = best;
        }
    }

    private void Swap(int a, int b) => (m_items[a], m_items[b]) = (m_items[b], m_items[a]);
}
