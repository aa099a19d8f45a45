namespace ZarnGame;

/// <summary>A member's score over all stages, keyed by the player.</summary>
public class TerritoryActivity_PlayerLeaderBoardItem : LeaderBoardItemBase<string, long>
{
    public int unionKey;

    public TerritoryActivity_PlayerLeaderBoardItem() { }

    public TerritoryActivity_PlayerLeaderBoardItem(TerritoryMemberRecordDBEntity record) =>
        (key, unionKey, score) = (record.PlayerKey, record.UnionKey, record.score);

    /// <summary>A new item with the sum, because a board can't find an item whose score has changed. Others' records add nothing.</summary>
    public TerritoryActivity_PlayerLeaderBoardItem AddRecord(TerritoryMemberRecordDBEntity record) =>
        new() { key = key, unionKey = unionKey, score = score + (record.PlayerKey == key && record.UnionKey == unionKey ? record.score : 0) };
}

public class TerritoryActivity_PlayerLeaderBoardContainer(int maxCount)
    : LeaderBoardContainerBase<TerritoryActivity_PlayerLeaderBoardItem, string, long>(maxCount);
