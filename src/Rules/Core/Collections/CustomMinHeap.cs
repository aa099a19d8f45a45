namespace ZarnGame;

/// <summary>Actions waiting for their turn, lowest priority number first. A priority can wait only once.</summary>
public sealed class CustomMinHeap() : MinHeap<(int priority, Action action)>(new BufferCommandComparer())
{
    public override void Add((int priority, Action action) item)
    {
        if (!Exists(waiting => waiting.priority == item.priority)) base.Add(item);
    }
}

public sealed class BufferCommandComparer : IComparer<(int priority, Action action)>
{
    public int Compare((int priority, Action action) x, (int priority, Action action) y) =>
        x.priority.CompareTo(y.priority);
}
