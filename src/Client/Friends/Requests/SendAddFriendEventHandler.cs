/*
 * Stores an incoming invitation under the sender's key, so a second one from the same player
 * replaces the first. Without sender data nothing happens.
 */
namespace ZarnGame.Client;

public sealed class SendAddFriendEventHandler : TemplateEventHandler<SendAddFriendEvent>
{
    protected override void Handle(SendAddFriendEvent incomeEvent)
    {
        if (incomeEvent.NewFriendSmallPlayerData is not { } sender) return;
        (Player.pendingFriend ??= [])[sender.playerKey] = new PendingFriendDBEntity(sender, Player.playerDBEntity!.PlayerKey);
        ClientDataController.Instance.NotifyChanged(PlayerChange.Friends);
    }
}
