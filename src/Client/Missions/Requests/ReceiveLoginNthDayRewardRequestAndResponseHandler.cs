/*
 * Claims the day's gift for a new player. The request carries no arguments, so the caller does not
 * choose which day is claimed.
 */
namespace ZarnGame.Client;

/// <summary>Claims a new player's gift of the day. The callback lets it fly.</summary>
public sealed class ReceiveLoginNthDayRewardRequestAndResponseHandler(Action<ReceiveLoginNthDayRewardResponse>? callback = null)
    : MissionClaimHandler<ReceiveLoginNthDayRewardResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new ReceiveLoginNthDayRewardRequest(), new ReceiveLoginNthDayRewardGOP());

    protected override void OnSuccess(ReceiveLoginNthDayRewardResponse response)
    {
        // Runs before Present applies the rewards, whereas the chain claim passes this refresh as
        // a completion.
        connectionController.UpdatePlayerStat();
        Present(response.directRewards, response.chestRewards);
    }
}
