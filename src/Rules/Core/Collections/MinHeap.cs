namespace ZarnGame;

/// <summary>A heap with its smallest item on top.</summary>
public class MinHeap<T>(IComparer<T> comparer) : Heap<T>(comparer)
{
    /// <summary>The smallest item, which stays in the heap, or the default value when there is none.</summary>
    public T? GetMin() => Top;

    protected sealed override bool Dominates(T x, T y) => Comparer.Compare(x, y) <= 0;
}
