/*
 * Removes a friend from the player data, provided that check finds them there.
 */
namespace ZarnGame;

public sealed class DeleteFriendGOP(string FriendID) : GameOPBase
{
    public override GameOPResultCode check(PlayerData playerData) => playerData.IsFriend(FriendID) ? GameOPResultCode.Success : GameOPResultCode.NotFriendError;

    /// <summary>
    /// Relies on a successful check: IsFriend is true only if friendStatus isn't null.
    /// </summary>
    protected override void Apply(PlayerData playerData) => playerData.friendStatus!.Remove(FriendID);
}
