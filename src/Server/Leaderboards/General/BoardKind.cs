namespace ZarnGame.Server;

/// <summary>What the general boards of one type rank. Scores pass through stored rows, so a running and a frozen board are ranked the same way.</summary>
public abstract class BoardKind : ServerService
{
    public abstract bool Serves(GeneralLeaderBoardExcelEntity board);

    /// <summary>The rows of everybody who can have a rank now.</summary>
    public virtual IEnumerable<LeaderBoardGeneral_ItemDBEntity> Scores(GeneralLeaderBoardExcelEntity board) =>
        Get<Contestants>().BestOn(board).Select(account => RowOf(board, account)).OfType<LeaderBoardGeneral_ItemDBEntity>();

    /// <summary>What sorts the accounts as the board does, from the account alone; <c>null</c> without a score.</summary>
    public abstract long? StandingOf(GeneralLeaderBoardExcelEntity board, Account account);

    /// <summary>The row that counts for the account; <c>null</c> if it has none.</summary>
    public abstract LeaderBoardGeneral_ItemDBEntity? RowOf(GeneralLeaderBoardExcelEntity board, Account account);

    /// <summary>Best first. Those past the cap come last, with the out-of-range rank.</summary>
    public virtual List<BoardPlace> Rank(IEnumerable<LeaderBoardGeneral_ItemDBEntity> rows, int cap) =>
        Rank(new Achievement_LeaderboardContainer(cap), rows.Select(static row => new Achievement_LeaderboardItem(row)));

    public virtual GeneralLeaderboardItem Describe(BoardPlace place) =>
        new() { rank = place.Rank, score = place.Score, playerData = Accounts.SmallDataOf(place.Key) };

    /// <summary>The key of the account's own row, if it has one.</summary>
    public virtual string? KeyOf(Account account) => account.Key;

    /// <summary>The accounts whose own row this is.</summary>
    public virtual IEnumerable<string> PlayersOf(string key) => [key];

    protected static List<BoardPlace> Rank<T, S>(LeaderBoardContainerBase<T, string, S> board, IEnumerable<T> items)
        where T : LeaderBoardItemBase<string, S>
        where S : IComparable
    {
        foreach (var item in items) board.AddOrModify_SingleRecord(item);
        return [.. board.GetContentStartFrom(0, int.MaxValue).Select(static item => new BoardPlace(item.key, item.rank, $"{item.score}"))];
    }

    /// <summary>A count of 0 is no score.</summary>
    protected static LeaderBoardGeneral_ItemDBEntity? Counted(string key, int count) =>
        count > 0 ? new Achievement_LeaderboardItem { key = key, score = count }.GetItemDBEntity() : null;
}

/// <param name="Score">As it is shown.</param>
public sealed record BoardPlace(string Key, int Rank, string Score);
