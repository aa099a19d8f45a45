/*
 * Sets up a stored login, then lists the connection screens as named steps; Alone goes back to the
 * login before it opens one.
 */
namespace ZarnGame.Client;

/// <summary>The screens of a lost connection. There is no server here, so every attempt fails.</summary>
public sealed class ConnectionScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        var connection = ConnectionController.Instance;
        connection.storeLoginData = new LoginData { LoginToken = "Ada" };
        connection.BackToPauseLogin();
        Step("reconnecting", () => Alone(() => connection.ShowReconnectBar(GameOPResultCode.Disconnect_TransparentBarTimeout)));
        // Works on the bar that the step before has opened, so it must follow that step and cannot
        // use Alone.
        Step("server away", () => Manager.GetPanel<ReconnectBar>(EUIPanelType.Bar).OfferWayOut(true));
        Step("logged in elsewhere", () => Alone(() => connection.EndWithMessage(ConnectionController.Text("LoginDuplicate"), connection.BackToPauseLogin)));
        // With 0 instead of 5 seconds, the button appears on the first frame that the bar counts.
        Step("catching up", () => Alone(() => Manager.ShowBar<InGameConnectIssuePanel>().timeout = 0));
        Step("resuming", () => Alone(() => Manager.PopupDirectly<ResumingGamePanel>()));
    }

    private static void Alone(Action show)
    {
        ConnectionController.Instance.BackToLogin();
        show();
    }
}
