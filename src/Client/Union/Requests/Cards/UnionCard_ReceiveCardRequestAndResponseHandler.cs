/*
 * Collects the copies given to the player's request. Success applies the reward, if the answer has
 * one, and then takes over the request's new record, which the redrawn cards show.
 */
namespace ZarnGame.Client;

public sealed class UnionCard_ReceiveCardRequestAndResponseHandler(int askingRecordId, Action<UnionCard_ReceiveCardResponse>? callback = null)
    : UnionRequestHandler<UnionCard_ReceiveCardResponse>(callback)
{
    protected override PlayerChange Changes => PlayerChange.Union | PlayerChange.Cards;

    public override void Send() => SendChecked(new UnionCard_ReceiveCardRequest(askingRecordId), new UnionCard_ReceiveRewardGOP(askingRecordId));

    protected override void OnSuccess(UnionCard_ReceiveCardResponse response)
    {
        if (response.reward is { } reward) new ApplyFinalRewardGOP(reward).execute(Player);
        // Replaces the record even when there was no reward to apply.
        Player.unionAskingCard = response.record;
    }

    protected override void Show(UnionPanel panel) => panel.UpdateDonateCards();
}
