/*
 * Drops the invitation that was waiting for this player, then takes over the whole friend list
 * sent along, null as empty.
 */
namespace ZarnGame.Client;

public sealed class ReplyFriendInviteEventHandler : TemplateEventHandler<ReplyFriendInviteEvent>
{
    protected override void Handle(ReplyFriendInviteEvent incomeEvent)
    {
        Player.waitingFriend?.Remove(incomeEvent.acceptPlayer ?? "");
        Player.friendStatus = incomeEvent.friendStatus ?? [];
        ClientDataController.Instance.NotifyChanged(PlayerChange.Friends);
    }
}
