namespace ZarnGame;

/// <summary>Gives one copy to a member's request. Raising the request is left to the server.</summary>
public sealed class UnionCard_DonateCardGOP(int askingCardRecordKey) : UnionCard_BaseGOP
{
    private Donation? donation;

    public List<SingleFinalRewardData> listOfReward { get; private set; } = [];

    public List<PlayerMissionDBEntity> updateNewMission { get; private set; } = [];

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (base.check(playerData) is var membership and not GameOPResultCode.Success) return membership;
        var found = Donation.Find(playerData, askingCardRecordKey, out donation);
        if (donation == null) return found;
        var limits = DonationLimits.Of(playerData);
        if (donation.ExceedsCards(playerData, limits)) return GameOPResultCode.UnionCard_Donate_ThisRecordLimitReachError;
        return donation.ExceedsPoints(playerData, limits) ? GameOPResultCode.UnionCard_Donate_DonatePointrLimitReachError : GameOPResultCode.Success;
    }

    /// <summary>Applies what the last check found without checking again: a union event may have changed the request since the server agreed.</summary>
    /// <param name="withPoints">False if such an event has brought the donation points already.</param>
    public void ApplyChecked(PlayerData playerData, bool withPoints)
    {
        listOfReward = donation!.Pay(playerData);
        if (withPoints && playerData.unionMemberData?.memberDBEntity is { } member)
        {
            member.DonationPointAcquiredDaily += donation.Reward.gainDonationPoint;
            member.TotalDonatePoint += donation.Reward.gainDonationPoint;
        }
        playerData.missionController?.AddMissionProgress(EMissionRuleType.UnionDonate_DonateCards, 1, "None");
        playerData.missionController?.AddMissionProgress(EMissionRuleType.UnionDonate_DonateRarity, 1, donation.Rarity.ToString());
        updateNewMission = AbsorbMissionProgress(playerData);
    }

    protected override void Apply(PlayerData playerData) => ApplyChecked(playerData, withPoints: true);
}
