/*
 * Sends the replay query built from the constructor's values, whose order differs from the
 * request's: there the stage key comes last.
 */
namespace ZarnGame.Client;

public sealed class GetTerritoryReplayRequestAndResponseHandler(
    int activityKey, int stageKey, TerritoryReplayPlayerType playerType, TerritoryReplaySortType sortType, Action<GetTerritoryReplayResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetTerritoryReplayResponse>(callback)
{
    public override void Send() => Send(new GetTerritoryReplayRequest(activityKey, playerType, sortType, stageKey));
}
