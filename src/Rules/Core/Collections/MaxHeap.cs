namespace ZarnGame;

/// <summary>A heap with its largest item on top.</summary>
public class MaxHeap<T>(IComparer<T> comparer) : Heap<T>(comparer)
{
    protected sealed override bool Dominates(T x, T y) => Comparer.Compare(x, y) >= 0;
}
