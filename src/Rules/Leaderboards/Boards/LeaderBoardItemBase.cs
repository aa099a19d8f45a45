using System.Globalization;

namespace ZarnGame;

/// <summary>A row of a board. Its key and score must not change while a board holds it: store a new item instead.</summary>
public class LeaderBoardItemBase<K, S> : IComparable
    where K : notnull, IComparable
    where S : IComparable
{
    public K key = default!;
    public S score = default!;

    /// <summary>0 until the board has ranked it.</summary>
    public int rank;

    public LeaderBoardItemBase() { }

    /// <summary>Only an <see cref="ILeaderboardItemParser"/> is read from the record; other keys and scores keep their default.</summary>
    public LeaderBoardItemBase(LeaderBoardGeneral_ItemDBEntity record) => (score, key) = (Read<S>(record), Read<K>(record));

    /// <summary>The higher score comes first, then the higher key.</summary>
    public int CompareTo(object? obj)
    {
        if (obj is not LeaderBoardItemBase<K, S> other) return -1;
        if (other.score.CompareTo(score) is not 0 and int order) return order;

        // Culture rules can call two different keys equal, and the tree would lose one of the rows.
        return key is string text ? string.CompareOrdinal(other.key as string, text) : other.key.CompareTo(key);
    }

    public virtual LeaderBoardGeneral_ItemDBEntity GetItemDBEntity() => new() { itemKey = Write(key), scoreString = Write(score) };

    public override string ToString() => $"key={key},score={score},rank={rank}";

    private static TValue Read<TValue>(LeaderBoardGeneral_ItemDBEntity record)
    {
        if (!typeof(TValue).IsAssignableTo(typeof(ILeaderboardItemParser))) return default!;
        object value = Activator.CreateInstance<TValue>()!;
        ((ILeaderboardItemParser)value).ParseItem(record);
        return (TValue)value;
    }

    private static string Write(object value) =>
        value is ILeaderboardItemParser parser ? parser.ParseToScoreString() : Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
}
