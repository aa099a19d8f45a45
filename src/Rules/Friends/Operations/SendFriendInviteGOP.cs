/*
 * Checks whether a friend invitation may be sent and records the receiver in waitingFriend.
 */
namespace ZarnGame;

public sealed class SendFriendInviteGOP(string PlayerToAdd) : GameOPBase
{
    /// <summary>
    /// The first match decides, so with 50 friends out of 50, inviting an existing friend gives
    /// FriendNumMaxError and not AlreadyFriendError.
    /// </summary>
    public override GameOPResultCode check(PlayerData playerData) =>
        playerData.IsFriendListFull ? GameOPResultCode.FriendNumMaxError
        : playerData.pendingFriend?.ContainsKey(PlayerToAdd) == true ? GameOPResultCode.GotInivtedRequestError
        : playerData.waitingFriend?.Contains(PlayerToAdd) == true ? GameOPResultCode.AlreadySendRequestError
        : playerData.IsFriend(PlayerToAdd) ? GameOPResultCode.AlreadyFriendError
        : GameOPResultCode.Success;

    /// <summary>
    /// Creates the collection on the first invitation, since check accepts a null one.
    /// </summary>
    protected override void Apply(PlayerData playerData) => (playerData.waitingFriend ??= []).Add(PlayerToAdd);
}
