namespace ZarnGame.Client;

/// <summary>A page of the unions' board in a run of the shopping event, with the own union's members and the player's own fights.</summary>
public sealed class GetUnionShopActLeaderboardRequestAndResponseHandler(
    int activityKey, int startIndex, Action<GetUnionShopActLeaderboardResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetUnionShopActLeaderboardResponse>(callback)
{
    public override void Send() =>
        Send(new GetUnionShopActLeaderboardRequest(activityKey, startIndex, GetUnionShopActLeaderboardRequestType.GetUnionShopActLeaderboard));
}
