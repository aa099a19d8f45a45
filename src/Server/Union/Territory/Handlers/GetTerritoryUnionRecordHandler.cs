/*
 * Goes through the stages of one war and collects the unions' standings on each, with those of the
 * sender's union repeated in a separate map for direct access.
 */
namespace ZarnGame.Server;

/// <summary>Every union's standing on every stage.</summary>
public sealed class GetTerritoryUnionRecordHandler : TerritoryQuery<GetTerritoryUnionRecordRequest, GetTerritoryUnionRecordResponse>
{
    protected override ActivityRun? RunOf(GetTerritoryUnionRecordRequest request) => War.Peek(request.activityKey);

    protected override void Answer(
        GetTerritoryUnionRecordRequest request, GetTerritoryUnionRecordResponse response, ActivityRun run, UnionRecord union, Account sender)
    {
        var standings = War.StandingsOf(run);
        response.activityKey = run.Key;
        response.stageUnionRankData = [];
        response.selfStageUnionRankData = [];
        foreach (var stageKey in run.War!.StageKeys)
        {
            // Stages where no union stands yet are left out of the map, so a reader must expect
            // missing keys.
            if (standings.On(stageKey) is { Count: > 0 } unions)
                response.stageUnionRankData[stageKey] = unions.ToDictionary(static other => other.unionData!.UnionKey);
            // Likewise absent where the sender's union has no standing.
            if (standings.Of(stageKey, union.Key) is { } own) response.selfStageUnionRankData[stageKey] = own;
        }
    }
}
