/*
 * Checks the answer to a friend invitation and removes it from pendingFriend, whether it was
 * accepted or refused.
 */
namespace ZarnGame;

/// <summary>Answers an invitation. The new friend list comes from the server.</summary>
public sealed class ReplyFriendInviteGOP(string PlayerToAdd, bool AcceptOrRefuse) : GameOPBase
{
    /// <summary>
    /// The first match decides. Accepting with a full list gives FriendNumMaxError even if no
    /// invitation exists, while refusing skips the limit.
    /// </summary>
    public override GameOPResultCode check(PlayerData playerData) =>
        AcceptOrRefuse && playerData.IsFriendListFull ? GameOPResultCode.FriendNumMaxError
        : playerData.pendingFriend?.ContainsKey(PlayerToAdd) != true ? GameOPResultCode.NoFriendInviteError
        : playerData.IsFriend(PlayerToAdd) ? GameOPResultCode.AlreadyFriendError
        : GameOPResultCode.Success;

    /// <summary>
    /// Success implies that pendingFriend exists and holds the key.
    /// </summary>
    protected override void Apply(PlayerData playerData) => playerData.pendingFriend!.Remove(PlayerToAdd);
}
