namespace ZarnGame.Server;

/// <summary>The unions that hold certain ranks. The stages are those of one war; other keys are left out.</summary>
public sealed class GetTerritoryStageRankRecordHandler : TerritoryQuery<GetTerritoryStageRankRecordRequest, GetTerritoryStageRankRecordResponse>
{
    protected override ActivityRun? RunOf(GetTerritoryStageRankRecordRequest request) => request.stageKeys is [int first, ..] ? War.RunOfStage(first) : null;

    protected override void Answer(
        GetTerritoryStageRankRecordRequest request, GetTerritoryStageRankRecordResponse response, ActivityRun run, UnionRecord union, Account sender)
    {
        var (standings, ranks) = (War.StandingsOf(run), request.rank?.ToHashSet() ?? []);
        response.rankData = run.War!.StageKeys.Intersect(request.stageKeys!)
            .ToDictionary(static stageKey => stageKey, stageKey => standings.On(stageKey).FindAll(other => ranks.Contains(other.rank)));
    }
}
