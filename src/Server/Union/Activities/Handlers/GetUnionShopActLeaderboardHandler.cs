/*
 * Serves either a page of the ranked unions, together with the sender's own fights and their
 * union's row, or a page of the union's fights for replays. Missing first asks whether computer
 * unions or fighters must be prepared. Handle then finds the run and lets the request type choose
 * between ListUnions and ListFights. Both bring the computer members up to date before they read
 * any efforts.
 */
namespace ZarnGame.Server;

/// <summary>A page of the unions' board in a run of the shopping event, or of the fights of the sender's union.</summary>
public sealed class GetUnionShopActLeaderboardHandler : RequestHandler<GetUnionShopActLeaderboardRequest, GetUnionShopActLeaderboardResponse>
{
    private static int PageSize => GameDefinitions.Instance.LEADERBOARD_COLUMN_COUNT;

    private ShoppingEvent Shopping => Get<ShoppingEvent>();

    /// <summary>
    /// The fighters are asked about only when the computer unions report nothing missing.
    /// </summary>
    protected override Preparation? Missing(GetUnionShopActLeaderboardRequest request, Account sender) =>
        Get<ComputerUnions>().Missing() ?? Get<ComputerFighters>().Missing(Shopping.Peek(request.activityKey));

    protected override GameOPResultCode Handle(GetUnionShopActLeaderboardRequest request, GetUnionShopActLeaderboardResponse response, Account sender)
    {
        response.requestType = request.requestType;
        if (Shopping.Peek(request.activityKey) is not { } run) return GameOPResultCode.UnionActivityDataNotExist;

        var union = Get<Unions>().PeekOf(sender.Key);
        if (request.requestType != GetUnionShopActLeaderboardRequestType.GetShopActReplayList)
            return ListUnions(run, union, request.activityKey == UnionActivityDBEntity.CurrentRun, request.startIndex, response, sender);
        if (union == null) return GameOPResultCode.UnionActivity_UnionNotExistError;
        if (request.replayRequest is not { } page) return GameOPResultCode.UnionActivity_GetReplayRequestIsNull;

        response.replayResponse = ListFights(run, union, page);
        return GameOPResultCode.Success;
    }

    /// <summary>
    /// The union's tab asks for the current run, and gets the row of the sender's present union. Who asks for a run by its key, or has left
    /// their union since, gets that of the union that they are rewarded for.
    /// </summary>
    private GameOPResultCode ListUnions(
        ActivityRun run, UnionRecord? union, bool isCurrent, int startIndex, GetUnionShopActLeaderboardResponse response, Account sender)
    {
        // Someone without a union may still see the board if they have fought in this run, since
        // People then names their union.
        if (union == null && !run.People.ContainsKey(sender.Key)) return GameOPResultCode.UnionActivity_UnionNotExistError;

        // BoardOf goes first because it lets the computer members catch up, while MembersOf and
        // FightsOf only read what is there.
        var board = Shopping.BoardOf(run);
        var ranked = board.FindAll(static row => row.rank >= 1);
        // A player who fought for union 7 and then joined union 9 gets the row of 9 when asking
        // for the current run, but that of 7 when asking by key.
        var ownKey = union != null && isCurrent ? union.Key : UnionActivity.UnionKeyOf(sender, run);
        response.shoppingActivityLeaderboardData = new(
            run.Record,
            run.Shopping,
            union == null ? [] : Shopping.MembersOf(run, union),
            [.. ranked.Skip(startIndex).Take(PageSize)],
            Shopping.FightsOf(sender, run),
            board.Find(row => row.tinyUnionData!.UnionKey == ownKey)
                ?? ShoppingActUnionLeaderboardItem.GetEmptyRecord(union!.Settings, run.Record.unionActivityId, run.Shopping!.shoppingActivityTargetId),
            ranked.Count);
        return GameOPResultCode.Success;
    }

    private GetShoppingActReplayListResponse ListFights(ActivityRun run, UnionRecord union, GetUnionActivityReplayListRequest page)
    {
        // Peek doesn't catch up by itself, so without this call the list could lack computer
        // fights that are due.
        Get<ComputerFighters>().CatchUp(run);
        var fights = Get<UnionEfforts>().Peek(run, union.Key)?.BossFights.FindAll(fight => union.Member(fight.MemberKey) != null) ?? [];
        // The sorting type firstItem gives component 0 and the next type 1. A negative start index
        // counts as 0.
        int component = page.sortingType - UnionActReplaySortType.firstItem, start = Math.Max(0, page.startIndex);
        var sorted = fights.OrderByDescending(fight => fight.GetComponentCount(component)).ThenByDescending(static fight => fight.recordTime);
        return new(start, [.. sorted.Skip(start).Take(Math.Min(page.listCount, PageSize))], fights.Count);
    }
}
