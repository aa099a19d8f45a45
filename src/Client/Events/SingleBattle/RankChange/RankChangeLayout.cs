namespace ZarnGame.Client;

/// <summary>Which friends a rank change shows, in their order before the move, and where the player's row ends up.</summary>
/// <param name="Trigger">Names the kind of move.</param>
/// <param name="Lines">From the top; <c>null</c> stands for rows that are left out.</param>
/// <param name="OwnFrom">The player's index in <paramref name="Lines"/>.</param>
public sealed record RankChangeLayout(string Trigger, List<(int Rank, LeaderBoard_ToClient_SingleData Row)?> Lines, int OwnFrom, int OwnTo)
{
    /// <param name="before">The player's earlier rank. It is held within the board, which friends may have left.</param>
    /// <returns><c>null</c> if the player's place is the same.</returns>
    public static RankChangeLayout? Of(GetLeaderBoardResponse board, int before)
    {
        var rows = board.list.FindAll(static row => row is { score: >= 0, localRank: >= 0 });
        (before, int after) = (Math.Min(before, rows.Count), Math.Min(board.myData.localRank, rows.Count));
        if (before < 1 || after < 1 || before == after) return null;
        return after > before ? Down(rows, board.myData, before, after) : Up(rows, board.myData, before, after);
    }

    private static RankChangeLayout Down(List<LeaderBoard_ToClient_SingleData> rows, LeaderBoard_ToClient_SingleData own, int before, int after)
    {
        var distance = after - before;
        List<(int, LeaderBoard_ToClient_SingleData)?> lines = [(before, own), (before + 1, rows[before - 1])];
        if (distance > 2) lines.Add(null);
        if (distance > 1) lines.Add((after, rows[after - 2]));
        var ownTo = lines.Count - 1;
        if (after < rows.Count) lines.Add((after + 1, rows[after]));
        if (distance == 1 && after + 1 < rows.Count) lines.Add(null);
        return new(TriggerOf(distance), lines, 0, ownTo);
    }

    private static RankChangeLayout Up(List<LeaderBoard_ToClient_SingleData> rows, LeaderBoard_ToClient_SingleData own, int before, int after)
    {
        var distance = before - after;
        var isFirst = after == 1;
        List<(int, LeaderBoard_ToClient_SingleData)?> lines = isFirst ? [] : [(after - 1, rows[after - 2])];
        lines.Add((after, rows[after]));
        if (isFirst && distance > 2) lines.Add((2, rows[2]));
        if (distance > (isFirst ? 3 : 2)) lines.Add(null);
        if (distance > 1) lines.Add((before - 1, rows[before - 1]));
        lines.Add((before, own));
        return new(isFirst && distance > 2 ? distance > 3 ? "MoveType4" : "MoveType5" : TriggerOf(distance), lines, lines.Count - 1, isFirst ? 0 : 1);
    }

    private static string TriggerOf(int distance) => distance switch
    {
        1 => "MoveType3",
        2 => "MoveType2",
        _ => "MoveType1",
    };
}
