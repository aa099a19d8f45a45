namespace Morvia.Core.Relay.Operations;

/// <summary>The unfinished messages of one kind on one connection, by operation id. Not thread-safe.</summary>
/// <param name="maxLength">The most characters that all unfinished messages may hold together.</param>
public sealed class DataPartTable(int maxLength = 64_000_000)
{
    public const int MaxUnfinished = 64;

    private readonly Dictionary<int, DataPartCollector> collectors = [];
    private int length;

    /// <param name="text">The whole message if this part completes it, otherwise <c>null</c>.</param>
    /// <returns>False if the part breaks a limit; its message is then dropped.</returns>
    public bool TryInsert(int id, int code, string data, int index, bool isLastPart, out string? text)
    {
        text = null;
        if (!collectors.Remove(id, out var collector)) collector = new DataPartCollector();
        length -= collector.Length;
        if (!collector.Insert(code, data, index, isLastPart) || length + collector.Length > maxLength) return false;

        text = collector.Data;
        if (collector.IsFull) return true;
        if (collectors.Count >= MaxUnfinished) return false;
        collectors[id] = collector;
        length += collector.Length;
        return true;
    }

    public void Clear()
    {
        collectors.Clear();
        length = 0;
    }
}
