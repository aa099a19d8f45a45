/*
 * Tests whether a player may claim the reward of a card's level and records the claim as a pair of
 * card id and level. The check stores the reward row that ClaimedRewardId reads, so it has to run
 * first.
 */
namespace ZarnGame;

/// <summary>Marks the reward of a hero's level as claimed. The server grants it.</summary>
public class ReceiveCardUnlockRewardGOP(int cardID, int lvOfRewardToReceive) : GameOPBase, IRewardClaim
{
    /// <summary>Set by the check.</summary>
    public RewardContentExcelEntity? rewardContentExcel { get; private set; }

    public string ClaimedRewardId => rewardContentExcel!.rewardId;

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (playerData.playerCard?.GetValueOrDefault(cardID) is not { } card) return GameOPResultCode.ReceiveCardUnlockReward_NoCardError;
        // A card above the level still qualifies, so rewards of lower levels can be claimed later
        // and in any order.
        if (card.CardLevel < lvOfRewardToReceive) return GameOPResultCode.ReceiveCardUnlockReward_NotReachThatLevelError;
        if (CharCardLevelExcelManager.Instance.GetDataByIdLevel(cardID, lvOfRewardToReceive) is not { } level)
            return GameOPResultCode.ReceiveCardUnlockReward_CardHasNoDesireLevelError;
        rewardContentExcel = RewardContentExcelManager.Instance.GetDataByID(level.rewardContentID);
        if (rewardContentExcel == null) return GameOPResultCode.ReceiveCardUnlockReward_ThatLevelHasNoRewardError;
        // The pair is compared, so a claim for level 3 doesn't block level 4 of the same card.
        return playerData.receivedLevelCardRewardSet?.Contains((cardID, lvOfRewardToReceive)) == true
            ? GameOPResultCode.ReceiveCardUnlockReward_AlreadyReceiveError
            : GameOPResultCode.Success;
    }

    protected override void Apply(PlayerData playerData) => (playerData.receivedLevelCardRewardSet ??= []).Add((cardID, lvOfRewardToReceive));
}
