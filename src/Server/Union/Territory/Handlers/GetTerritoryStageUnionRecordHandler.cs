/*
 * Cuts one stage's standings into pages and returns the one asked for, along with the standing of
 * the sender's union.
 */
namespace ZarnGame.Server;

/// <summary>A page of one stage's board.</summary>
public sealed class GetTerritoryStageUnionRecordHandler : TerritoryQuery<GetTerritoryStageUnionRecordRequest, GetTerritoryStageUnionRecordResponse>
{
    protected override ActivityRun? RunOf(GetTerritoryStageUnionRecordRequest request) => War.RunOfStage(request.stageKey);

    protected override void Answer(
        GetTerritoryStageUnionRecordRequest request, GetTerritoryStageUnionRecordResponse response, ActivityRun run, UnionRecord union, Account sender)
    {
        var standings = War.StandingsOf(run);
        // The clamp keeps Chunk from throwing on a size below 1. With 45 unions at 20 a page, the
        // pages hold 20, 20 and 5.
        var pages = standings.On(request.stageKey).Chunk(Math.Clamp(request.perPageCount, 1, GameDefinitions.Instance.LEADERBOARD_COLUMN_COUNT)).ToList();
        response.stageKey = request.stageKey;
        response.page = request.page;
        response.maxPage = pages.Count;
        // Pages count from 0, so three pages are 0 to 2; a number outside that, even a negative
        // one, gives an empty page.
        response.unionData = [.. pages.ElementAtOrDefault(request.page) ?? []];
        response.selfUnionData = standings.Of(request.stageKey, union.Key);
    }
}
