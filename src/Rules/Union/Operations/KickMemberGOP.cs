/*
 * Decides whether the player may remove a member, by looking the target up in the player's own
 * union, comparing titles and then asking whether an activity is open.
 */
namespace ZarnGame;

/// <summary>Whether the player may remove a member.</summary>
public sealed class KickMemberGOP(string targetPlayerKey) : UnionGOPBase
{
    public override GameOPResultCode check(PlayerData playerData)
    {
        if (IsFeatureOff) return GameOPResultCode.SystemNotFinishedError;
        if (!HasUnion(playerData)) return GameOPResultCode.NotUnionMemberError;
        if (MemberOf(playerData, targetPlayerKey) is not { } target) return GameOPResultCode.NoSuchMemberError;
        // A lower title value ranks higher. With an own value of 2, a target of 1 or 2 is refused,
        // and a target of 3 goes on to CanKickMember.
        if (OwnTitle(playerData) >= target.Title || !OwnTitle(playerData).CanKickMember()) return GameOPResultCode.NoAuthorityError;
        // One open activity among the current ones is enough to block the removal.
        return playerData.currentUnionActivity.Keys.Any(playerData.IsUnionActivityOpen)
            ? GameOPResultCode.UnionActivityIsHold_CannotKickMember
            : GameOPResultCode.Success;
    }
}
