/*
 * Wires the client's connection to a scripted server and a recording login flow, and gives
 * connection tests the steps they share. A test usually logs in, cuts the link or pushes an event,
 * waits, and then reads what the server received and what the flow recorded.
 */
namespace ZarnGame;

/// <summary>A client with its interface, connected to a <see cref="ScriptedServer"/>.</summary>
public abstract class ConnectionFixture : InterfaceFixture
{
    protected const GameOPResultCode Success = GameOPResultCode.Success;

    protected ConnectionFixture()
    {
        ServerRoute.Current.Links = Server.Links;
        Connection.LoginFlow = Flow;
    }

    protected static ConnectionController Connection => ConnectionController.Instance;

    protected static MorviaRelayClient Master => MPClientWrapperBase.Instance.GetMasterClient!;

    protected static PlayerData Player => ClientDataController.Instance.fromServerData.playerData;

    protected ScriptedServer Server { get; } = new();

    protected RecordingLoginFlow Flow { get; } = new();

    protected bool IsReconnecting => Manager.GetPanel<ReconnectBar>(EUIPanelType.Bar).IsReconnection;

    protected static LoginData Credentials() => new() { LoginMethod = LoginType.Normal, LoginToken = "Ada", Pwd = "Secret" };

    /// <summary>
    /// Clears the recorded calls once the player is loaded, so a test sees just those that its own
    /// steps cause.
    /// </summary>
    protected void LogIn()
    {
        Connection.SendLoginRequest(Credentials());
        Host.WaitUntil(() => Connection.IsPlayerLoaded, "the player is loaded");
        Flow.Calls.Clear();
    }

    /// <summary>
    /// Returns after the reconnect has begun. Without that wait, WaitForReconnect could find no
    /// reconnect running yet and return at once.
    /// </summary>
    protected void CutLink()
    {
        Server.Links.Cut();
        Host.WaitUntil(() => IsReconnecting, "the reconnect begins");
    }

    protected void WaitForReconnect() => Host.WaitUntil(() => !IsReconnecting, "the reconnect ends", 2000);

    /// <summary>Waits for the message bar with this text of "UITextCategory" and presses its button.</summary>
    protected void ConfirmMessage(string textId)
    {
        // The bar gets time to appear before it is looked up, and time to act on the click before
        // the test goes on.
        Host.Wait(1);
        var bar = Host.Find<OneButtonBar>();
        Assert.True(bar.IsShow);
        Assert.Equal(Localizer.getLocalizationInCategory("UITextCategory")![textId], bar.showText.Content);
        Host.Click(bar.btn.Object);
        Host.Wait(1);
    }
}
