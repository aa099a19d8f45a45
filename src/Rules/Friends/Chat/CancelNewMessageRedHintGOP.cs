/*
 * Clears the new-message flag for one friend. Apply indexes friendStatus without a test of its
 * own, so it relies on check having found the friend.
 */
namespace ZarnGame;

/// <summary>Marks a friend's messages as read.</summary>
public sealed class CancelNewMessageRedHintGOP(string friendID) : GameOPBase
{
    public override GameOPResultCode check(PlayerData playerData) => playerData.IsFriend(friendID) ? GameOPResultCode.Success : GameOPResultCode.NotFriendError;

    protected override void Apply(PlayerData playerData) => playerData.friendStatus![friendID].tinyData?.SetHaveNewMessage(false);
}
