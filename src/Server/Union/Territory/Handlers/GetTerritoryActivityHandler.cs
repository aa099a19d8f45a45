namespace ZarnGame.Server;

/// <summary>The stages are made with the run, so <c>createStageDB</c> is ignored.</summary>
public sealed class GetTerritoryActivityHandler : RequestHandler<GetTerritoryActivityRequest, GetTerritoryActivityResponse>
{
    protected override GameOPResultCode Handle(GetTerritoryActivityRequest request, GetTerritoryActivityResponse response, Account sender) =>
        (response.territoryEventData = Get<TerritoryWar>().Peek(request.activityKey)?.War) == null
            ? GameOPResultCode.UnionActivityDataNotExist
            : GameOPResultCode.Success;
}
