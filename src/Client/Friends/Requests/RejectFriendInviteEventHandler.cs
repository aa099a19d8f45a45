/*
 * Drops the invitation that the other player has rejected, and announces the change; a missing ID
 * removes nothing real.
 */
namespace ZarnGame.Client;

public sealed class RejectFriendInviteEventHandler : TemplateEventHandler<RejectFriendInviteEvent>
{
    protected override void Handle(RejectFriendInviteEvent incomeEvent)
    {
        Player.waitingFriend?.Remove(incomeEvent.rejectPlayerID ?? "");
        ClientDataController.Instance.NotifyChanged(PlayerChange.Friends);
    }
}
