namespace ZarnGame;

/// <summary>Invites an opponent that has no account. The pair stays in the records for good.</summary>
public sealed class SendAddAIFriendGOP(string aiID, string aiName) : GameOPBase
{
    public override GameOPResultCode check(PlayerData playerData) =>
        playerData.pendingAIFriend?.Contains((aiID, aiName)) == true ? GameOPResultCode.AlreadySendAIFriendRequestError : GameOPResultCode.Success;

    protected override void Apply(PlayerData playerData) => (playerData.pendingAIFriend ??= []).Add((aiID, aiName));
}
