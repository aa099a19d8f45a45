namespace ZarnGame.Client;

/// <summary>A page of the fights that the union's members have had in the shopping event.</summary>
public sealed class GetShoppingEventReplayRequestAndResponseHandler(
    int activityKey, GetUnionActivityReplayListRequest page, Action<GetUnionShopActLeaderboardResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetUnionShopActLeaderboardResponse>(callback)
{
    private const float MessageTime = 1.5f;

    public override void Send() => Send(new GetUnionShopActLeaderboardRequest(activityKey, page));

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode, MessageTime);
}
