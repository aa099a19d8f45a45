/*
 * Checks whether the player may leave their union and, in Apply, clears what the player data holds
 * about it.
 */
namespace ZarnGame;

/// <summary>
/// Lets a player leave unless they lead other members or an activity still holds them.
/// </summary>
public sealed class LeaveUnionGOP : UnionGOPBase
{
    public override GameOPResultCode check(PlayerData playerData)
    {
        if (IsFeatureOff) return GameOPResultCode.SystemNotFinishedError;
        if (!HasUnion(playerData)) return GameOPResultCode.NotUnionMemberError;
        // A leader who is the last member passes, since a count of 1 leaves nobody to take over;
        // with 2 members the title must be handed on first.
        if (OwnTitle(playerData) == UnionTitle.Leader && playerData.playerUnion!.unionMembers.Count > 1)
            return GameOPResultCode.HasToChangeLeadershipFirstError;
        // Null means that no activity holds this player; a time of any value refuses the leave.
        return playerData.UnionHoldsUntil(KeyOf(playerData)) == null
            ? GameOPResultCode.Success
            : GameOPResultCode.UnionActivityIsHold_CannotLeaveUnion;
    }

    /// <summary>
    /// Puts an empty UnionData in place of the old one, so that code reading playerUnion afterwards
    /// still finds an object.
    /// </summary>
    protected override void Apply(PlayerData playerData)
    {
        playerData.playerDBEntity!.LastReadUnionMsgTime = DateTime.MinValue;
        playerData.unionAskingCard = null;
        playerData.playerUnion = new UnionData();
    }
}
