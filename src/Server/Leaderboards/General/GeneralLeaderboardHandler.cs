/*
 * Answers with a dictionary of pages by board id, after Missing has named any work that must come
 * before ranking.
 */
namespace ZarnGame.Server;

/// <summary>One page of each board that is asked for. Boards that are unknown or not shown now are left out.</summary>
public sealed class GeneralLeaderboardHandler : RequestHandler<GeneralLeaderboardRequest, GeneralLeaderboardResponse>
{
    /// <summary>
    /// Growth comes before ranking because the ranks are read from the accounts it changes; the
    /// first preparation found is returned alone.
    /// </summary>
    protected override Preparation? Missing(GeneralLeaderboardRequest request, Account sender) =>
        Get<Contestants>().Missing() ?? Get<ComputerUnions>().Missing() ?? Get<GeneralBoards>().Missing(request.generalLeaderboardIDs ?? []);

    protected override GameOPResultCode Handle(GeneralLeaderboardRequest request, GeneralLeaderboardResponse response, Account sender)
    {
        var pages = response.leaderboardData = [];
        // Indexing before removing duplicates keeps each id paired with its own entries: for A, A,
        // B, board B still reads index 2.
        foreach (var (index, id) in (request.generalLeaderboardIDs ?? []).Index().DistinctBy(static entry => entry.Item))
        {
            var page = Math.Max(0, EntryOrLast(request.pageToRequire, index) ?? 0);
            var size = Math.Clamp(EntryOrLast(request.perPageCount, index) ?? GameDefinitions.Instance.LEADERBOARD_COLUMN_COUNT, 1, QueriedBoard.MostRows);
            if (Get<GeneralBoards>().PageOf(id ?? "", page, size, sender) is { } data) pages[id!] = data;
        }
        return GameOPResultCode.Success;
    }

    /// <summary>
    /// A short list repeats its last entry, so [2] asks for page 2 of each board; null or empty
    /// leaves the default.
    /// </summary>
    private static int? EntryOrLast(List<int>? values, int index) => values is { Count: > 0 } ? values[Math.Min(index, values.Count - 1)] : null;
}
