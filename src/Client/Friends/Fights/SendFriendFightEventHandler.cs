namespace ZarnGame.Client;

public sealed class SendFriendFightEventHandler : TemplateEventHandler<SendFriendFightEvent>
{
    protected override void Handle(SendFriendFightEvent incomeEvent)
    {
        connectionController.SetFriendFightInvitation(incomeEvent);
        AudioManager.Instance.PlaySound(TriggerEvent.NewMessage);
    }
}
