/*
 * Claims one accumulated-payment reward by the id of its table row, which goes into both the
 * request and the operation sent with it. On success the rewards of the answer are handed to
 * Present.
 */
namespace ZarnGame.Client;

/// <summary>Claims the reward of a threshold of payments.</summary>
public sealed class ReceiveAccumulatePayRewardRequestAndResponseHandler(int excelID, Action<ReceiveAccumulatePayRewardResponse>? callback = null)
    : MissionClaimHandler<ReceiveAccumulatePayRewardResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new ReceiveAccumulatePayRewardRequest(excelID), new ReceiveAccumulatePayRewardGOP(excelID));

    /// <summary>
    /// Only the direct rewards go into the player's stats, through the action given to Present.
    /// </summary>
    protected override void OnSuccess(ReceiveAccumulatePayRewardResponse response) =>
        Present(response.directRewards, response.chestRewards, () => connectionController.UpdatePlayerStat(response.directRewards));
}
