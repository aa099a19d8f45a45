/*
 * Decides whether the player may settle an application, going from the player's own membership to
 * the applicant's record, the player's title and the free places. It only checks and changes
 * nothing itself.
 */
namespace ZarnGame;

/// <summary>Whether the player may accept or refuse an applicant.</summary>
public sealed class DeterminePendingMemberGOP(string playerToAdd, bool isAccepted) : UnionGOPBase
{
    public override GameOPResultCode check(PlayerData playerData)
    {
        if (IsFeatureOff) return GameOPResultCode.SystemNotFinishedError;
        if (!HasOwnMembership(playerData) || playerData.playerUnion is not { } union) return GameOPResultCode.NotUnionMemberError;
        if (!union.pendingMember.Contains(playerToAdd)) return GameOPResultCode.PendingRecordNotFoundError;
        if (!OwnTitle(playerData).CanDeterminePendingMember()) return GameOPResultCode.NoAuthorityError;
        // The member limit matters for accepting alone, so an applicant can still be refused when
        // the union is full.
        return isAccepted && union.IsFull ? GameOPResultCode.MemberReachLimitError : GameOPResultCode.Success;
    }
}
