/*
 * Stores a friend's invitation, which refreshes the bar, and plays a sound only if the player
 * could accept now.
 */
namespace ZarnGame.Client;

public sealed class SendFriendFightEventHandler : TemplateEventHandler<SendFriendFightEvent>
{
    protected override void Handle(SendFriendFightEvent incomeEvent)
    {
        connectionController.SetFriendFightInvitation(incomeEvent);
        if (BattleInviteBar.IsFree) AudioManager.Instance.PlaySound(TriggerEvent.NewMessage);
    }
}
