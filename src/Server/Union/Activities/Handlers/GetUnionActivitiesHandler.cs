/*
 * Answers with copies of the current runs by activity type, and adds the run keys of each kind
 * only when the request asks for history.
 */
namespace ZarnGame.Server;

public sealed class GetUnionActivitiesHandler : RequestHandler<GetUnionActivitiesRequest, GetUnionActivitiesResponse>
{
    protected override GameOPResultCode Handle(GetUnionActivitiesRequest request, GetUnionActivitiesResponse response, Account sender)
    {
        response.currentActivities = Get<UnionActivities>().Current;
        response.queryHistory = request.queryHistory;
        if (request.queryHistory) response.historyActivities = Get<UnionActivities>().History;
        return GameOPResultCode.Success;
    }
}
