/*
 * Claims the reward of one card level. Send puts the same card and level into the request and its
 * GOP, and a success hands rewards and chests to Receive.
 */
namespace ZarnGame.Client;

public sealed class ReceiveCardUnlockRewardRequestAndResponseHandler(int cardID, int level, Action<ReceiveCardUnlockRewardResponse>? callback = null)
    : CardRewardClaimHandler<ReceiveCardUnlockRewardResponse>(callback)
{
    public override void Send() => Send(new ReceiveCardUnlockRewardRequest(cardID, level), new ReceiveCardUnlockRewardGOP(cardID, level));

    protected override void OnSuccess(ReceiveCardUnlockRewardResponse response) => Receive(response.finalRewardData, response.chestRewards);
}
