/*
 * Sends a claim for the chain type it is given, pairing the request with a
 * ReceiveMissionChainRewardGOP for the same type, and hands the direct and chest rewards of a
 * successful response to Receive.
 */
namespace ZarnGame;

/// <summary>Claims the next reward of a chain.</summary>
public sealed class ReceiveMissionChainRewardRequestAndResponseHandler(
    EMissionChainType chainTypeToReceive, Action<ReceiveMissionChainRewardResponse>? callback = null)
    : CardRewardClaimHandler<ReceiveMissionChainRewardResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => SendClaim(new ReceiveMissionChainRewardRequest(chainTypeToReceive), new ReceiveMissionChainRewardGOP(chainTypeToReceive));

    public override void ErrorHandle(GameOPResultCode errorCode) => OverlapUIManager.Instance.ShowErrorMessage(errorCode);

    protected override void OnSuccess(ReceiveMissionChainRewardResponse response) => Receive(response.directRewards, response.chestRewards);
}
