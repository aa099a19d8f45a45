/*
 * Sorts a lost connection into final or recoverable. FinalMessage turns the reason into a text or
 * null: a text ends the login through EndWithMessage, while null closes both connections and
 * brings up the reconnect bar. Both paths end with an entry for the web log.
 */
using Relay;

namespace ZarnGame.Client;

/// <summary>The connection is lost: reconnects, unless the reason rules that out.</summary>
public sealed class ClientDisconnectEventHandler : TemplateEventHandler<ClientDisconnectEvent>
{
    protected override void Handle(ClientDisconnectEvent incomeEvent)
    {
        var reason = incomeEvent.Result;
        if (FinalMessage(reason) is { } message)
        {
            connectionController.EndWithMessage(message, connectionController.BackToLogin);
        }
        else
        {
            ResumingGamePanel.StopIfRunning();
            MPClientWrapperBase.Instance.DisconnectAll();
            connectionController.ShowReconnectBar(reason);
        }

        // Only a timeout of the bar names the request handler that last raised it, giving
        // Disconnect_TransparentBarTimeout_ plus the class name; other reasons are logged alone.
        var waitingScreen = reason == GameOPResultCode.Disconnect_TransparentBarTimeout ? TransparentBar.LastCallShowClassType : null;
        connectionController.SendCustomLogToWeb("Disconnect", waitingScreen == null ? $"{reason}" : $"{reason}_{waitingScreen.Name}");
    }

    /// <summary><c>null</c> if reconnecting may help.</summary>
    private static string? FinalMessage(GameOPResultCode reason) => reason switch
    {
        GameOPResultCode.Disconnect_DupicateLogin => ConnectionController.Text("LoginDuplicate"),
        GameOPResultCode.Disconnect_ForceLogout or GameOPResultCode.Disconnect_DisconnectFromStartLoadingBar => ConnectionController.Text("ClientDisconnected"),
        _ => MPClientWrapperBase.Instance.GetMasterClient is { LastStatus: LinkStatus.CertificateChanged, Peer.Problem: var advice } ? advice : null,
    };
}
