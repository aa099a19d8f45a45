namespace ZarnGame;

/// <summary>A union's score on the board of the shopping event, keyed by the union.</summary>
public class ShoppingActivity_UnionLeaderBoardItem : LeaderBoardItemBase<int, long>
{
    public int unionRecordKey;

    public ShoppingActivity_UnionLeaderBoardItem() { }

    public ShoppingActivity_UnionLeaderBoardItem(UnionShoppingActivityRecordDBEntity record) =>
        (key, score, unionRecordKey) = (record.UnionKey, record.score, record.Key);
}

public class ShoppingActivity_UnionLeaderBoardContainer(int maxCount) : LeaderBoardContainerBase<ShoppingActivity_UnionLeaderBoardItem, int, long>(maxCount);
