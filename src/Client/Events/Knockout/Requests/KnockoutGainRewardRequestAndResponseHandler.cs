/*
 * Claims the player's reward for a season and books the answer.
 */
namespace ZarnGame.Client;

public sealed class KnockoutGainRewardRequestAndResponseHandler(int seasonKey, Action<KnockoutGainRewardResponse>? callback = null)
    : TemplateRequestAndResponseHandler<KnockoutGainRewardResponse>(callback)
{
    public override void Send() => Send(new KnockoutGainRewardRequest(seasonKey));

    protected override void OnSuccess(KnockoutGainRewardResponse response)
    {
        // The player's own record is updated in place if there is one; the rewards below are
        // applied either way.
        Player.knockoutData?.GetSelfParticipateData()?.AbsorbData(response.participate);
        BoardRewards.Apply(response.finalReward, response.chests);
    }
}
