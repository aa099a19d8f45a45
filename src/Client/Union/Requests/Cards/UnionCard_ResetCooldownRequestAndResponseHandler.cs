/*
 * Resets the cooldown for asking. Success applies the answer's reward data to the player, stores
 * the returned request and starts a stat update, after which the panel redraws the donation cards.
 */
namespace ZarnGame.Client;

public sealed class UnionCard_ResetCooldownRequestAndResponseHandler(Action<UnionCard_ResetCooldownResponse>? callback = null)
    : UnionRequestHandler<UnionCard_ResetCooldownResponse>(callback)
{
    protected override PlayerChange Changes => PlayerChange.Union | PlayerChange.Cards;

    public override void Send() => Send(new UnionCard_ResetCooldownRequest(1), new UnionCard_ResetCooldownGOP());

    protected override void OnSuccess(UnionCard_ResetCooldownResponse response)
    {
        new ApplyFinalRewardGOP(response.rewardDataToApply).execute(Player);
        Player.unionAskingCard = response.record;
        connectionController.UpdatePlayerStat();
    }

    protected override void Show(UnionPanel panel) => panel.UpdateDonateCards();
}
