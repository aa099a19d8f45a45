using System.Collections.Concurrent;

namespace ZarnGame;

/// <summary>
/// A ranked board: one item per key, ordered by score. Equal scores share a rank (1, 2, 2, 4), and <see cref="FillAllRank"/> moves
/// what ranks below the cap to <see cref="outOfRangeTable"/>. Use it from one thread at a time.
/// </summary>
public class LeaderBoardContainerBase<T, K, S>(int maxCount = int.MaxValue) : LeaderBoardContainerPureBase
    where T : LeaderBoardItemBase<K, S>
    where K : notnull, IComparable
    where S : IComparable
{
    private bool isRankCorrect;
    private readonly AllowModifyAVLTree<K, T> extendTree = new();

    /// <summary>Entries stay when their key is ranked again, so every look-up asks the tree first.</summary>
    private readonly ConcurrentDictionary<K, T> outOfRangeTable = new();

    /// <summary>The last rank that counts. All items that share it stay ranked.</summary>
    public int MaxCountOfTree { get; protected set; } = maxCount;

    /// <summary>The number of keys, ranked or not.</summary>
    public int Count => extendTree.Count + OutOfRangeItems.Count();

    private IEnumerable<T> OutOfRangeItems =>
        outOfRangeTable.Select(static entry => entry.Value).Where(item => !extendTree.keyValueTable.ContainsKey(item.key));

    public bool AddOrModify_SingleRecord(T item)
    {
        isRankCorrect = false;
        return extendTree.AddOrModify(item.key, item);
    }

    /// <returns>False if the item's key is not ranked.</returns>
    public bool Remove_SingleRecord(T item)
    {
        isRankCorrect = false;
        return extendTree.Remove(item.key);
    }

    /// <summary>The number of ranked items ahead (0 for the first), not the item's rank; -2 for a key out of range, -1 for an unknown one.</summary>
    public int GetRank(K key)
    {
        if (GetContent(key, out bool isOutOfRange) is not { } item) return GameDefinitions.Instance.LEADERBOARD_NOT_IN_DATA_RANK;
        return isOutOfRange ? GameDefinitions.Instance.LEADERBOARD_OUT_OF_RANGE_RANK : extendTree.GetIndex(item);
    }

    public T? GetContent(K key, out bool getOutOfRangeData)
    {
        getOutOfRangeData = !extendTree.keyValueTable.TryGetValue(key, out var item) && outOfRangeTable.TryGetValue(key, out item);
        return item;
    }

    /// <summary>The key's item with its current rank; <c>null</c> for an unknown key.</summary>
    public T? GetContentAndFillRank(K key)
    {
        FillAllRank();
        return GetContent(key, out _);
    }

    public Dictionary<K, T?> GetContentAllowNullByPlayerKeys(List<K> keys) => keys.Distinct().ToDictionary(static key => key, key => GetContent(key, out _));

    public Dictionary<K, T> GetContent_All() => extendTree.Concat(OutOfRangeItems).ToDictionary(static item => item.key);

    public Dictionary<K, T> GetContentInRank_All() => extendTree.ToDictionary(static item => item.key);

    /// <summary>A lazy window of the ranked items followed by those out of range. <paramref name="startIndex"/> counts from 0.</summary>
    public IEnumerable<T> GetContentStartFrom(int startIndex, int count)
    {
        FillAllRank();
        foreach (var item in extendTree.Concat(OutOfRangeItems.Order()).Skip(startIndex).Take(count)) yield return item;
    }

    /// <summary>Writes every item's rank and applies the cap. It does nothing if the board hasn't changed since the last call.</summary>
    public void FillAllRank()
    {
        if (isRankCorrect) return;
        List<T> pastCap = [];
        T? previous = null;
        var position = 0;
        foreach (var item in extendTree)
        {
            position++;
            item.rank = previous != null && item.score.CompareTo(previous.score) == 0 ? previous.rank : position;
            if (item.rank > MaxCountOfTree) pastCap.Add(item);
            previous = item;
        }

        foreach (var item in pastCap)
        {
            item.rank = GameDefinitions.Instance.LEADERBOARD_OUT_OF_RANGE_RANK;
            outOfRangeTable[item.key] = item;
            Remove_SingleRecord(item);
        }

        isRankCorrect = true;
    }

    public override List<LeaderBoardGeneral_ItemDBEntity> GetItemDBEntities() => [.. GetContent_All().Values.Select(static item => item.GetItemDBEntity())];

    public override int GetInRankItemCount() => extendTree.keyValueTable.Count;

    public string DisplayStatus() =>
        $"[Leaderboard] Max={MaxCountOfTree}, kvTable={GetInRankItemCount()}, tree={extendTree.Count}, out={outOfRangeTable.Count}";

    public string GetStatus_OutOfRangeTable() =>
        $"\n[OOR_Table] start \n{string.Concat(outOfRangeTable.Select(static entry => $"       node={entry.Key} => {entry.Value}\n"))}[OOR_Table] end\n";

    public string GetStatus_All(string prefix) =>
        $"=========={prefix} Before=========\n{extendTree.GetStatus_KeyValueTable()}{extendTree.GetStatus_Tree()}{GetStatus_OutOfRangeTable()}" +
        $"=========={prefix} After=========\n";
}
