using System.Collections;

namespace ZarnGame.Ui;

/// <summary>Elements that lie on each other, enumerated from the bottom up. Those that were destroyed meanwhile don't count.</summary>
public sealed class ElementStack<T> : IEnumerable<T> where T : UIBase
{
    private readonly List<T> elements = [];

    public int Count
    {
        get
        {
            elements.RemoveAll(static element => element == null);
            return elements.Count;
        }
    }

    public T? Top => Count == 0 ? null : elements[^1];

    public void Push(T element) => elements.Add(element);

    public T? Pop()
    {
        var top = Top;
        if (top is not null) elements.RemoveAt(elements.Count - 1);
        return top;
    }

    /// <summary>Takes it out wherever it stands.</summary>
    public void Remove(T element) => elements.RemoveAll(known => ReferenceEquals(known, element));

    public void Clear() => elements.Clear();

    /// <summary>Walks over the elements that are there now: the stack may change meanwhile.</summary>
    public IEnumerator<T> GetEnumerator() => elements.Where(static element => element != null).ToList().GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
