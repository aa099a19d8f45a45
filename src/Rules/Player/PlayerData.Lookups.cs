/*
 * Answers short questions about the account from its loaded records, in part with the help of the
 * excel tables; where a record is missing, the yes-or-no questions are answered with no.
 */
namespace ZarnGame;

public partial class PlayerData
{
    /// <summary>The player has logged in and everything has arrived.</summary>
    public bool isFullyLogin => loginData != null && isGetAllFinish;

    /// <summary>-1 without a union.</summary>
    public int UnionKey => playerUnion?.unionDB?.UnionKey ?? -1;

    public PlayerLevelUpExcelEntity? GetPlayerLevelUpExcelData() =>
        playerDBEntity == null ? null : PlayerLevelUpExcelManager.Instance.GetDataByLv(playerDBEntity.AccountLevel);

    public SmallPlayerData GetSmallData() =>
        new(playerDBEntity, PeerCurrentStatus.Unknown, playerUnion?.unionDB, unionMemberData?.memberDBEntity);

    public bool hasEmojiByID(string emojiId) => playerEmoji?.GetValueOrDefault(emojiId) is { isGet: true };

    public bool IsConnectSNID() => playerDBEntity?.LoginMethod == LoginType.SocialNet;

    public bool IsBackPackOpen() =>
        SystemConstraintExcelManager.Instance.GetDataByID(SystemConstraintExcelManager.backpackID)?.CheckIfPlayerQualified(this) ?? false;

    /// <summary>
    /// Only asks whether the table has entries and passes no time, unlike GetSubscriptionStatus,
    /// which judges by the current time.
    /// </summary>
    public bool GetHasSubscriptionInHistroy(string paymentId) => subscriptionContainer?.GetTable(paymentId) is { Count: > 0 };

    public GameOPResultCode GetSubscriptionStatus(string paymentId)
    {
        // This result means that the payment table has no such id, not that the player never
        // bought it.
        if (PaymentExcelManager.Instance.GetDataByID(paymentId) is not { } payment) return GameOPResultCode.Subscription_HasNoRecord;
        if (!payment.IsPeriod) return GameOPResultCode.Subscription_NotASubscription;
        // A missing container counts as false, so a player without subscription data gets
        // Subscription_IsExpire here.
        return subscriptionContainer?.GetSubscriptionStatus(paymentId, TimeControl.GetNowTime()) ?? false
            ? GameOPResultCode.Success
            : GameOPResultCode.Subscription_IsExpire;
    }
}
