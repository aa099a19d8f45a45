/*
 * Decides whether the player may take a share of a gift. After the inherited check it finds the
 * record by key, then tests expiry, earlier receipt and the time of joining. The record found
 * stays in sharedGiftDB for the caller.
 */
namespace ZarnGame;

/// <summary>Whether the player may take their share of a gift. The rewards come with the server's answer.</summary>
public sealed class UnionGift_ReceiveGiftGOP(int sharedGiftRecordKey) : UnionCard_BaseGOP
{
    /// <summary>
    /// Filled by check, so it is null before that call. It is also set when a later test fails, for
    /// instance for an expired gift, so a value here does not mean success.
    /// </summary>
    public UnionOwnedSharedGiftDBEntity? sharedGiftDB { get; private set; }

    public override GameOPResultCode check(PlayerData playerData)
    {
        // Has to come first, because the lines below use playerUnion and the member data without
        // testing them for null.
        if (base.check(playerData) is var membership and not GameOPResultCode.Success) return membership;
        var union = playerData.playerUnion!;
        sharedGiftDB = union.sharedGifts.GetValueOrDefault(sharedGiftRecordKey);
        if (sharedGiftDB == null) return GameOPResultCode.UnionNotSuchGiftRecordError;
        if (sharedGiftDB.IsExpired) return GameOPResultCode.SharedGiftExpireError;
        // A gift without a receipt entry gives null and not true, so it counts as not yet
        // received.
        if (union.receiveShareGiftRecord.GetValueOrDefault(sharedGiftRecordKey)?.Contains(KeyOf(playerData)) == true)
            return GameOPResultCode.AlreadyReceiveThisUnionGiftError;
        // Only a strictly later joining time is refused; someone who joined at the very moment of
        // the gift may take it.
        return playerData.unionMemberData!.memberDBEntity!.JoinUnionTime > sharedGiftDB.ProvideTime
            ? GameOPResultCode.PlyerJoinTimeLaterThanGiftTimeError
            : GameOPResultCode.Success;
    }
}
