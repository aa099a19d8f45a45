/*
 * Claims the day's gift of the login activity with the given name, applying the rewards through
 * Present.
 */
namespace ZarnGame.Client;

/// <summary>Claims a login activity's gift of the day. The callback lets it fly.</summary>
public sealed class ReceiveLoginNActivityRewardRequestAndResponseHandler(string activitySubName, Action<ReceiveLoginNActivityRewardResponse>? callback = null)
    : MissionClaimHandler<ReceiveLoginNActivityRewardResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new ReceiveLoginNActivityRewardRequest(activitySubName), new ReceiveLoginNActivityRewardGOP(activitySubName));

    /// <summary>
    /// No completion is passed, so nothing here refreshes the player's figures after the reveal;
    /// that is left to the callback.
    /// </summary>
    protected override void OnSuccess(ReceiveLoginNActivityRewardResponse response) => Present(response.directRewards, response.chestRewards);
}
