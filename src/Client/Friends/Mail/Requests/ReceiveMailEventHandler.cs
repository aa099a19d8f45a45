/*
 * Adds an arriving mail to the player's records, and announces a change even without one.
 */
namespace ZarnGame.Client;

public sealed class ReceiveMailEventHandler : TemplateEventHandler<ReceiveMailEvent>
{
    protected override void Handle(ReceiveMailEvent message)
    {
        if (message.Mail is { } mail) Player.AddMail(mail);
        ClientDataController.Instance.NotifyChanged(PlayerChange.Mail);
    }
}
