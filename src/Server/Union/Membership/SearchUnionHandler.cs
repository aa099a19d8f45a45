/*
 * Searches in two steps: the table narrows the unions by name, size and openness, then the public
 * views are filtered and sorted by score, which the query doesn't use. Computer unions take part
 * as well, which is why Missing asks for the computer players' profiles first.
 */
namespace ZarnGame.Server;

/// <summary>Finds unions by a part of their name, the strongest first.</summary>
public sealed class SearchUnionHandler : RequestHandler<SearchUnionRequest, SearchUnionResponse>
{
    private const int MostCandidates = 200;
    private const int MostResults = 50;

    protected override Preparation? Missing(SearchUnionRequest request, Account sender) =>
        Get<ComputerPlayers>().Missing(Get<ComputerPlayers>().Profiles);

    protected override GameOPResultCode Handle(SearchUnionRequest request, SearchUnionResponse response, Account sender)
    {
        if (new SearchUnionGOP().check(sender.Data) is var free and not GameOPResultCode.Success) return free;

        var (text, filter) = ((request.targetText ?? "").Trim().ToLowerInvariant(), request.constraintData ?? new SearchUnionConstraintData());
        // Has to precede the query, which sees only what the table holds.
        Get<ComputerUnions>().FoundAll();
        // AND binds tighter than OR, so openness and trophies matter only with canJoinOnly. The
        // limit keeps the 200 unions with the most members, and the score filter works on those
        // alone.
        response.unions = Get<UnionTable>().PeekAll($"""
            WHERE instr(names, {text}) > 0 AND members BETWEEN {filter.minMemberCount} AND {filter.maxMemberCount}
            AND (NOT {filter.canJoinOnly} OR is_open AND trophies <= {sender.Player.ELO}) ORDER BY members DESC, key LIMIT {MostCandidates}
            """)
            .Select(Get<Unions>().PublicViewOf)
            .Where(view => view.unionDB!.Score >= filter.minUnionTrophy)
            .OrderByDescending(static view => view.unionDB!.Score)
            .Take(MostResults)
            .ToDictionary(static view => view.unionDB!.UnionKey);
        return GameOPResultCode.Success;
    }
}
