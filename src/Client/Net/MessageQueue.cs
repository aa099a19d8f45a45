using System.Diagnostics.CodeAnalysis;

namespace ZarnGame.Client;

/// <summary>
/// A thread-safe queue that lets go of what has left it. A <see cref="System.Collections.Concurrent.ConcurrentQueue{T}"/> that is peeked at
/// keeps up to 32 entries longer, and a login's answer holds a whole account.
/// </summary>
public sealed class MessageQueue<T>
{
    private readonly Queue<T> entries = [];

    public bool IsEmpty
    {
        get
        {
            lock (entries) return entries.Count == 0;
        }
    }

    public void Enqueue(T entry)
    {
        lock (entries) entries.Enqueue(entry);
    }

    public bool TryPeek([MaybeNullWhen(false)] out T next)
    {
        lock (entries) return entries.TryPeek(out next);
    }

    public bool TryDequeue([MaybeNullWhen(false)] out T next)
    {
        lock (entries) return entries.TryDequeue(out next);
    }

    public void Clear()
    {
        lock (entries) entries.Clear();
    }
}
