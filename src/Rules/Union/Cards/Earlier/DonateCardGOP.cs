/*
 * Donates one copy of a card to a union member's request. The check has Donation.Find look up the
 * request and keeps the result, which ApplyChecked then pays out, so a check must have found a
 * donation first.
 */
namespace ZarnGame;

/// <summary>The earlier way to donate. It knows no privilege, counts for no mission and adds to today's points only.</summary>
public sealed class DonateCardGOP(int askingCardRecordKey) : UnionGOPBase
{
    private Donation? donation;

    public List<SingleFinalRewardData> listOfReward { get; private set; } = [];

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (IsFeatureOff) return GameOPResultCode.SystemNotFinishedError;
        if (!HasOwnMembership(playerData)) return GameOPResultCode.NotUnionMemberError;
        // Find clears donation before it looks, so null means that it failed and found holds the
        // reason.
        var found = Donation.Find(playerData, askingCardRecordKey, out donation);
        if (donation == null) return found;
        var limits = DonationLimits.WithoutPrivilege(playerData);
        // Reaching the daily limit exactly is allowed: with a limit of 100 and a gain of 10, 90
        // points pass and 91 do not.
        return donation.ExceedsCards(playerData, limits) || donation.ExceedsPoints(playerData, limits)
            ? GameOPResultCode.DonateLimitReachError
            : GameOPResultCode.Success;
    }

    /// <inheritdoc cref="UnionCard_DonateCardGOP.ApplyChecked"/>
    public void ApplyChecked(PlayerData playerData)
    {
        listOfReward = donation!.Pay(playerData);
        playerData.unionMemberData?.memberDBEntity?.DonationPointAcquiredDaily += donation.Reward.gainDonationPoint;
    }

    protected override void Apply(PlayerData playerData) => ApplyChecked(playerData);
}
