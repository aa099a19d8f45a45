using System.Collections;

namespace ZarnGame.Server;

/// <summary>Ranks the general boards: from the accounts while a period counts, from its frozen rows afterwards.</summary>
internal sealed class GeneralBoards : ServerService
{
    /// <summary>How long the others' scores are reused.</summary>
    private static readonly TimeSpan RankingLifetime = TimeSpan.FromSeconds(30);

    private readonly Dictionary<string, Ranking> rankings = [];

    /// <summary>The last rank that counts.</summary>
    public static int CapOf(GeneralLeaderBoardExcelEntity board) => board.GetLeaderboardExcel()?.LeaderboardCount ?? QueriedBoard.MostRows;

    /// <summary><c>null</c> if the server can't rank such a board.</summary>
    public BoardKind? KindOf(GeneralLeaderBoardExcelEntity board) => Server.All<BoardKind>().FirstOrDefault(kind => kind.Serves(board));

    /// <summary>Ranks those of the boards that count now and haven't been ranked lately; <c>null</c> if there are none.</summary>
    public Preparation? Missing(IEnumerable<string> boardIds)
    {
        var known = boardIds.Distinct().Select(static id => GeneralLeaderBoardExcelManager.Instance.GetDataByID(id ?? ""));
        var boards = known.OfType<GeneralLeaderBoardExcelEntity>()
            .Where(board => board.PeriodShownAt(Now) is { } period && Counts(period) && KindOf(board) != null && !IsFresh(board)).ToList();
        return boards.Count == 0 ? null : Preparation.OnLoop($"ranks {string.Join(' ', boards.Select(static board => board.id))}", RankAll(boards));
    }

    /// <returns><c>null</c> for a board that is unknown or not shown now.</returns>
    public GeneralLeaderboardData? PageOf(string boardId, int page, int pageSize, Account viewer)
    {
        if (GeneralLeaderBoardExcelManager.Instance.GetDataByID(boardId) is not { } board
            || board.PeriodShownAt(Now) is not { } period || KindOf(board) is not { } kind) return null;
        var ended = period.IsBeforeWorkFinishTime(Now) ? null : Freeze(period);
        var places = ended != null ? PlacesOf(ended) : Counts(period) ? CurrentPlaces(board, kind, viewer) : [];
        var ranked = places.FindAll(static place => place.Rank > 0);
        var ownKey = kind.KeyOf(viewer);
        return new GeneralLeaderboardData
        {
            mainDBEntity = ended?.Main ?? period,
            items = [.. ranked.Skip(int.CreateSaturating((long)page * pageSize)).Take(pageSize).Select(kind.Describe)],
            myItem = places.Find(place => place.Key == ownKey) is { } own ? kind.Describe(own) : null,
            currentPage = page,
            totalItemCount = ranked.Count,
        };
    }

    /// <summary>The record of a period that has ended. The first call stores the scores as they are now.</summary>
    public EndedPeriod Freeze(LeaderBoardGeneral_MainDBEntity period)
    {
        var table = Get<EndedPeriodTable>();
        if (table.Find(EndedPeriodTable.KeyOf(period)) is { } frozen) return frozen;
        period.key = table.NextKey();
        var ended = new EndedPeriod { Main = period, Rows = [.. KindOf(period.excel!)!.Scores(period.excel!)] };
        ended.Rows.ForEach(row =>
        {
            row.mainKey = period.key;
            row.lastUpdateTime = Now;
        });
        return table.Put(EndedPeriodTable.KeyOf(period), ended);
    }

    public List<BoardPlace> PlacesOf(EndedPeriod ended) => KindOf(ended.Main.excel!)!.Rank(ended.Rows, CapOf(ended.Main.excel!));

    private bool Counts(LeaderBoardGeneral_MainDBEntity period) => period.IsBeforeWorkFinishTime(Now) && period.IsAfterWorkStartTime(Now);

    private bool IsFresh(GeneralLeaderBoardExcelEntity board) => rankings.TryGetValue(board.id, out var kept) && (Now - kept.Time).Duration() < RankingLifetime;

    private IEnumerable RankAll(List<GeneralLeaderBoardExcelEntity> boards)
    {
        foreach (var board in boards)
        {
            foreach (var pause in Accounts.ReadInPieces(Get<Contestants>().KeysOfBestOn(board))) yield return pause;
            RankingOf(board, KindOf(board)!);
            yield return null;
        }
    }

    private Ranking RankingOf(GeneralLeaderBoardExcelEntity board, BoardKind kind)
    {
        if (IsFresh(board)) return rankings[board.id];

        var rows = kind.Scores(board).ToDictionary(static row => row.itemKey);
        Server.OnRollback(rankings.Clear);
        return rankings[board.id] = new Ranking(Now, rows, kind.Rank(rows.Values, CapOf(board)));
    }

    private List<BoardPlace> CurrentPlaces(GeneralLeaderBoardExcelEntity board, BoardKind kind, Account viewer)
    {
        var kept = RankingOf(board, kind);
        // The viewer may stand below all ranks, or have a new score.
        return Contestants.Includes(viewer) && kind.RowOf(board, viewer) is { } own && kept.Rows.GetValueOrDefault(own.itemKey)?.scoreString != own.scoreString
            ? kind.Rank([.. kept.Rows.Values.Where(row => row.itemKey != own.itemKey), own], CapOf(board))
            : kept.Places;
    }

    private sealed record Ranking(DateTime Time, Dictionary<string, LeaderBoardGeneral_ItemDBEntity> Rows, List<BoardPlace> Places);
}
