/*
 * Claims the reward that a card earns at a number of uses. Send puts the same card and use count
 * into the request and its GOP, and a success hands rewards and chests to Receive.
 */
namespace ZarnGame.Client;

public sealed class ReceiveCardExpertPointRewardRequestAndResponseHandler(
    int cardID, int useTime, Action<ReceiveCardExpertPointRewardResponse>? callback = null)
    : CardRewardClaimHandler<ReceiveCardExpertPointRewardResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new ReceiveCardExpertPointRewardRequest(cardID, useTime), new ReceiveCardExpertPointRewardGOP(cardID, useTime));

    protected override void OnSuccess(ReceiveCardExpertPointRewardResponse response) => Receive(response.finalRewardData, response.chestRewards);
}
