/*
 * Fetches the recommended players and stores them, null as an empty list. No change is announced
 * here, so a screen learns of them through the callback.
 */
namespace ZarnGame.Client;

public sealed class GetServerRecommendFriendDataRequestAndResponseHandler(Action<GetServerRecommendFriendDataResponse>? callback = null)
    : TemplateRequestAndResponseHandler<GetServerRecommendFriendDataResponse>(callback)
{
    /// <summary>
    /// The callback runs after OnSuccess and so finds the new list.
    /// </summary>
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new GetServerRecommendFriendDataRequest());

    protected override void OnSuccess(GetServerRecommendFriendDataResponse response) => Player.serverRecommendPlayer = response.serverRecommendPlayer ?? [];
}
