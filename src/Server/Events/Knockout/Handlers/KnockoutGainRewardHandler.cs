/*
 * Pays a participant's knockout reward once, after their final rank is known. The bracket slot
 * holds both the rank and the paid mark, so the checks and the payment work on the same object.
 */
namespace ZarnGame.Server;

public sealed class KnockoutGainRewardHandler : RequestHandler<KnockoutGainRewardRequest, KnockoutGainRewardResponse>
{
    protected override GameOPResultCode Handle(KnockoutGainRewardRequest request, KnockoutGainRewardResponse response, Account sender)
    {
        response.seasonKey = request.seasonKey;
        if (Get<KnockoutSeasons>().Current(request.seasonKey) is not { } season) return GameOPResultCode.KnockOut_NotExist;
        if (season.Bracket.GetParticipateDataByKey(sender.Key) is not { } slot) return GameOPResultCode.KnockOut_YouAreNotParticipate;
        // A rank below 1 means that the player has not finished yet.
        if (slot.finalRank < 1) return GameOPResultCode.KnockOut_CannotGetReward_StillInGame;
        if (slot.isRewardGain) return GameOPResultCode.KnockOut_YouAlreadyGetTheReward;

        // This mark is what makes a second request end at the check above.
        slot.isRewardGain = true;
        var granted = Get<Rewards>().Grant(sender, season.RewardOf(slot));
        response.participate = slot;
        response.finalReward = granted.Rewards;
        response.chests = granted.Chests ?? [];
        return GameOPResultCode.Success;
    }
}
