using System.Collections;
using Engine;

namespace ZarnGame.Client;

public partial class ConnectionController
{
    /// <summary>Seconds that a login waits for its connection.</summary>
    public float connectTTL = 10;

    /// <summary>True from a successful login until the return to the login screen, also while reconnecting.</summary>
    public bool isLogin;

    /// <summary>The record of the last login attempt, used again by reconnects.</summary>
    public LoginData? storeLoginData;

    private Routine? waitAndConnectRoutine;

    /// <summary>Raised when a lost connection is back and the player's data is loaded again.</summary>
    public event Action? Reconnected;

    /// <summary>Set by the start-up; <c>null</c> where the client runs without one, as in scenes and tests.</summary>
    public ILoginFlow? LoginFlow { get; set; }

    /// <summary>True once this login's player data has arrived. Until then a reconnect is still the first login.</summary>
    public bool IsPlayerLoaded { get; internal set; }

    /// <summary>Opens a new connection, logs in and loads the player. If no connection is made, <paramref name="callback"/> gets a login error.</summary>
    /// <param name="loginData"><c>null</c> returns to the login screen.</param>
    /// <param name="shouldInitUI">False for a reconnect, which leaves the screens as they are.</param>
    public void SendLoginRequest(
        LoginData? loginData,
        Action<LogInResponse>? callback = null,
        Action<GetAllPlayerDataResponse>? getAllCallback = null,
        bool shouldHashPwd = true,
        bool shouldInitUI = true)
    {
        StopRoutine(waitAndConnectRoutine);
        storeLoginData = loginData;
        // Nothing that was asked before a new login concerns it.
        if (shouldInitUI) UnansweredRequests.Restart();
        if (loginData == null)
        {
            BackToLogin();
            return;
        }
        // Before connecting: if this attempt fails, the reconnect sends the record as it is.
        if (shouldHashPwd) loginData.HashPassword();
        waitAndConnectRoutine = StartRoutine(WaitAndConnect(loginData, callback, getAllCallback, isReconnect: !shouldInitUI));
    }

    /// <summary>Logs in to a room server as well as to the master.</summary>
    public void SendServantLoginRequest(
        LoginData? loginData,
        RelayClientConnectData connectData,
        Action<LogInResponse>? callback,
        Action<GetAllPlayerDataResponse>? getAllCallback,
        bool shouldHashPwd)
    {
        SendLoginRequest(loginData, callback, getAllCallback, shouldHashPwd);
        if (loginData != null) Clients.InitServantClient(connectData);
    }

    /// <summary>Logs in again with the stored record. Does nothing, and calls neither callback, while the master is still logged in.</summary>
    public void TryToReconnect(Action<LogInResponse>? callback, Action<GetAllPlayerDataResponse>? getAllCallback)
    {
        if (Clients.GetMasterClient is { State: RelayClientState.LoggedIn }) return;
        if (storeLoginData != null) SendLoginRequest(storeLoginData, callback, getAllCallback, shouldHashPwd: false, shouldInitUI: false);
        else BackToLogin_ForceReload();
    }

    /// <summary>Ends the connections on purpose. What they still had queued is dropped, so a link that closed meanwhile starts no reconnect.</summary>
    public void CloseConnection()
    {
        StopRoutine(waitAndConnectRoutine);
        Clients.DisconnectAll();
        MainThreadResponseQueue.Clear();
        MainThreadEventQueue.Clear();
        BattleBridgeController.Instance.ClearQueueAndStopCoroutines();
    }

    public void ShowReconnectBar(GameOPResultCode reason)
    {
        var bar = Screens.GetPanel<ReconnectBar>(EUIPanelType.Bar);
        if (bar.IsReconnection) return;
        StopAwaitingAnswers();
        bar.SetShowReason(reason);
        Screens.ShowBar<ReconnectBar>();
    }

    /// <summary>Ends the connection and every attempt to restore it, and tells the player why.</summary>
    public void EndWithMessage(string text, Action onConfirmed)
    {
        CloseConnection();
        StopConnectionScreens();
        var bar = Screens.ShowBar<OneButtonBar>();
        bar.InitPanel(text);
        bar.ButtonDel = onConfirmed;
    }

    internal void NotifyReconnected() => Reconnected?.Invoke();

    internal static string Text(string id) => Localizer.GetLocalization("UITextCategory", id);

    private IEnumerator WaitAndConnect(LoginData loginData, Action<LogInResponse>? callback, Action<GetAllPlayerDataResponse>? getAllCallback, bool isReconnect)
    {
        var client = Clients.InitMasterClient(MorviaDeviceType.None);
        client.Initialize(CreateDisconnectEvent);
        var deadline = Clock.RealTime + connectTTL;
        while (client.State == RelayClientState.Connecting && Clock.RealTime < deadline) yield return Wait.NextFrame;

        // The server may have restarted with other tables or boards, and neither the player's data nor a battle goes with the old ones.
        if (isReconnect && client.State == RelayClientState.Connected && LoginFlow is { } flow)
        {
            bool? mustRestart = null;
            flow.RecheckMetaFiles(answer => mustRestart = answer);
            while (mustRestart == null) yield return Wait.NextFrame;
            if (mustRestart == true)
            {
                EndWithMessage(Localizer.GetLocalization("UIMainPanel", "NeedUpdateExcelAlert"), BackToLogin_ForceReload);
                yield break;
            }
        }

        if (client.State == RelayClientState.Connected)
        {
            new LoginRequestAndResponseHandler(loginData, callback, getAllCallback, shouldHashPassword: false, isReconnect).Send();
            yield break;
        }
        if (client.State == RelayClientState.Connecting) client.Disconnect();
        callback?.Invoke(new LogInResponse(GameOPResultCode.LoginError, loginData, Clock.Now));
    }
}
