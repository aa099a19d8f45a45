namespace ZarnGame.Server;

/// <summary>What the boards of the single battle and the fair fight share.</summary>
public abstract class EventBoard : QueriedBoard
{
    /// <summary>Ranks the items by position. With shared ranks, a screen that derives its page from a rank would repeat pages.</summary>
    protected static TBoard Rank<TBoard, T, S>(TBoard board, IEnumerable<T> items)
        where TBoard : LeaderBoardContainerBase<T, string, S>
        where T : LeaderBoardItemBase<string, S>
        where S : IComparable
    {
        foreach (var item in items) board.AddOrModify_SingleRecord(item);
        board.FillAllRank();
        foreach (var (index, item) in board.GetContentStartFrom(0, board.GetInRankItemCount()).Index())
            item.rank = index + 1;
        return board;
    }

    /// <summary>The same sequence whenever a computer account's part in an event is worked out.</summary>
    protected static SeededRandom RandomOf(ComputerProfile profile, int eventKey, int occasion = 0) =>
        new(unchecked(profile.Character + eventKey * 104729 + occasion * 7919));
}
