namespace ZarnGame.Client;

/// <summary>Fetches the current run of each activity and stores them in the player's data.</summary>
public sealed class GetUnionActivitiesRequestAndResponseHandler(bool queryHistory, Action<GetUnionActivitiesResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetUnionActivitiesResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new GetUnionActivitiesRequest(queryHistory));

    protected override void OnSuccess(GetUnionActivitiesResponse response) => Player.SetUnionActivities(response.currentActivities ?? []);
}
