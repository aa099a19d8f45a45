/*
 * Gives up on connecting with a message; confirming it restarts the whole start-up instead of only
 * showing the login panel.
 */
namespace ZarnGame.Client;

public sealed class ClientFailToConnectEventHandler : TemplateEventHandler<ClientFailToConnectEvent>
{
    protected override void Handle(ClientFailToConnectEvent incomeEvent) =>
        connectionController.EndWithMessage(ConnectionController.Text("ClientFailToConnect"), connectionController.BackToLogin_ForceReload);
}
