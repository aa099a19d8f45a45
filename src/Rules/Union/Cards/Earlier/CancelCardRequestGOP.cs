/*
 * Answers whether a request key is among those of the player's union, after the feature, union and
 * membership checks.
 */
namespace ZarnGame;

/// <summary>Only checks that the request exists; requests can't be taken back.</summary>
public sealed class CancelCardRequestGOP(int recordKey) : UnionGOPBase
{
    public override GameOPResultCode check(PlayerData playerData)
    {
        if (IsFeatureOff) return GameOPResultCode.SystemNotFinishedError;
        // Has to come before the last line, which reads playerUnion without a null check.
        if (!HasUnion(playerData)) return GameOPResultCode.NotInUnionError;
        if (!HasOwnMembership(playerData)) return GameOPResultCode.NotUnionMemberError;
        return playerData.playerUnion!.askingCards.ContainsKey(recordKey) ? GameOPResultCode.Success : GameOPResultCode.NoSuchAskingRecordError;
    }
}
