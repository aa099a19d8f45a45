/*
 * Tests whether a player may claim a card's use reward and records the claim as a pair of card id
 * and use count. The check stores the reward row that ClaimedRewardId reads, so it has to run
 * first.
 */
namespace ZarnGame;

/// <summary>Marks the reward for a number of uses of a card as claimed. The server grants it.</summary>
public class ReceiveCardExpertPointRewardGOP(int cardID, int cardUseTime) : GameOPBase, IRewardClaim
{
    /// <summary>Set by the check.</summary>
    public RewardContentExcelEntity? rewardContentExcel { get; private set; }

    /// <summary>
    /// Throws if no check has found a reward row.
    /// </summary>
    public string ClaimedRewardId => rewardContentExcel!.rewardId;

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (playerData.playerCard?.GetValueOrDefault(cardID) is not { } card) return GameOPResultCode.ReceiveCardExpertPointReward_NoCardError;
        if (card.TotalUseTime < cardUseTime) return GameOPResultCode.ReceiveCardExpertPointReward_NotUseEnoughError;
        if (CardExpertPointExcelManager.Instance.GetSingleDataByIdAndUseTime(cardID, cardUseTime) is not { } step)
            return GameOPResultCode.ReceiveCardExpertPointReward_NotHaveThatUseTimeRewardError;
        // Stored before the test for an earlier claim, so the row is also there when the answer is
        // "already received".
        rewardContentExcel = RewardContentExcelManager.Instance.GetDataByID(step.rewardID);
        if (rewardContentExcel == null) return GameOPResultCode.ReceiveCardExpertPointReward_ThatUseTimeHasNoRewardError;
        // A missing set counts as nothing claimed yet; Apply creates it with the first claim.
        return playerData.receivedCardExpertPointRewardSet?.Contains((cardID, cardUseTime)) == true
            ? GameOPResultCode.ReceiveCardExpertPointReward_AlreadyReceiveError
            : GameOPResultCode.Success;
    }

    protected override void Apply(PlayerData playerData) => (playerData.receivedCardExpertPointRewardSet ??= []).Add((cardID, cardUseTime));
}
