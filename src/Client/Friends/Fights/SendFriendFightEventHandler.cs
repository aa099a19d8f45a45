namespace ZarnGame.Client;

public sealed class SendFriendFightEventHandler : TemplateEventHandler<SendFriendFightEvent>
{
    protected override void Handle(SendFriendFightEvent incomeEvent)
    {
        connectionController.SetFriendFightInvitation(incomeEvent);
        if (BattleFlow.Instance.Place == PlayerPlace.Lobby) AudioManager.Instance.PlaySound(TriggerEvent.NewMessage);
    }
}
