/*
 * Claims a reward by the type of its chain, not by a mission key, so the caller does not say which
 * step is due. The player's figures refresh after chests or cards have been shown, or at once if
 * there are none.
 */
namespace ZarnGame.Client;

/// <summary>Claims the next reward of a chain.</summary>
public sealed class ReceiveMissionChainRewardRequestAndResponseHandler(
    EMissionChainType chainTypeToReceive, Action<ReceiveMissionChainRewardResponse>? callback = null)
    : MissionClaimHandler<ReceiveMissionChainRewardResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new ReceiveMissionChainRewardRequest(chainTypeToReceive), new ReceiveMissionChainRewardGOP(chainTypeToReceive));

    protected override void OnSuccess(ReceiveMissionChainRewardResponse response) =>
        Present(response.directRewards, response.chestRewards, () => connectionController.UpdatePlayerStat(response.directRewards));
}
