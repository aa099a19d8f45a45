using System.Collections.Concurrent;
using System.Text;

namespace ZarnGame;

/// <summary>
/// Items in their own order, reachable by key too, so that the item of a key can be replaced. An item is found in
/// the tree by its order: one whose order changes while it is stored can no longer be removed from it.
/// </summary>
public sealed class AllowModifyAVLTree<K, T> : IEnumerable<T> where K : notnull
{
    public readonly ConcurrentDictionary<K, T> keyValueTable = new();
    private readonly RankedTree<T> m_tree = [];

    /// <summary>The number of items in the tree.</summary>
    public int Count => m_tree.Count;

    /// <summary>The last item in order, or the default value when the tree is empty.</summary>
    public T? Last => m_tree.Last;

    /// <summary>The number of items ahead of this one, or -1 when the tree does not hold it.</summary>
    public int GetIndex(T item) => m_tree.IndexOf(item);

    public bool AddOrModify(K key, T newContent) =>
        keyValueTable.ContainsKey(key) ? Modify(key, newContent) : Add(key, newContent);

    public bool Modify(K key, T newContent)
    {
        Remove(key);
        return Add(key, newContent);
    }

    /// <summary>An entry of the same key stays, and so does an item of the tree that compares equal.</summary>
    public bool Add(K key, T content)
    {
        keyValueTable.TryAdd(key, content);
        m_tree.Add(content);
        return true;
    }

    public bool Remove(K key)
    {
        if (!keyValueTable.TryRemove(key, out var stored)) return false;
        m_tree.Remove(stored);
        return true;
    }

    public IEnumerator<T> GetEnumerator() => m_tree.GetEnumerator();

    System.Collections.IEnumerator System.Collections.IEnumerable.GetEnumerator() => GetEnumerator();

    public string GetStatus_KeyValueTable() =>
        Dump("KV_Table", keyValueTable.Select(entry => $"{entry.Key} => {entry.Value}"));

    public string GetStatus_Tree() => Dump("Tree", m_tree.Select(item => $"{item}"));

    private static string Dump(string name, IEnumerable<string> entries)
    {
        var text = new StringBuilder($"\n[{name}] start \n");
        foreach (var entry in entries) text.Append($"       node={entry}\n");
        return text.Append($"[{name}] end\n").ToString();
    }
}
