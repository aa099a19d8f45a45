/*
 * Turns a union's stage total into a leaderboard entry and defines the board that ranks such
 * entries.
 */
namespace ZarnGame;

/// <summary>A union's score on one stage, keyed by the union.</summary>
public class TerritoryActivity_UnionLeaderBoardItem : LeaderBoardItemBase<int, long>
{
    public int stageKey;

    public TerritoryActivity_UnionLeaderBoardItem() { }

    /// <summary>
    /// The key is the union alone, so entries of different stages would collide on one board.
    /// BoardOf therefore keeps a board for each stage.
    /// </summary>
    public TerritoryActivity_UnionLeaderBoardItem(TerritoryUnionRecordDBEntity record) =>
        (stageKey, key, score) = (record.StageKey, record.UnionKey, record.Score);
}

public class TerritoryActivity_UnionLeaderBoardContainer(int maxCount) : LeaderBoardContainerBase<TerritoryActivity_UnionLeaderBoardItem, int, long>(maxCount);
