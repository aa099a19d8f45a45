using Engine;

namespace ZarnGame.Client;

/// <summary>Logs in on the connected master client and then loads the player.</summary>
public sealed class LoginRequestAndResponseHandler(
    LoginData loginData,
    Action<LogInResponse>? callback,
    Action<GetAllPlayerDataResponse>? getAllCallback,
    bool shouldHashPassword,
    bool isReconnect) : TemplateRequestAndResponseHandler<LogInResponse>(callback)
{
    private static ClientLocalData Settings => ClientDataController.Instance.clientLocalData;

    public override void Send()
    {
        connectionController.SendCustomLogToWeb("Login", "Before");
        if (shouldHashPassword) loginData.HashPassword();
        var device = World.Current.Device;
        loginData.lastMachineCode = device.Id;
        loginData.lastGameVersion = device.Version;
        loginData.loginLanguage = GameLanguage.TableOf(Settings.playerLanguage);
        loginData.music_on = Settings.isDefaultMusicOn;
        loginData.clientIP = "By Server";
        connectionController.LoginFlow?.CompleteLoginData(loginData);
        if (loginData.LoginToken == "") return;
        var unanswered = connectionController.UnansweredRequests;
        Send(new LogInRequest(loginData) { requestSession = unanswered.Session, lastSentId = unanswered.LastSentId });
    }

    public override void ErrorHandle(GameOPResultCode errorCode)
    {
        connectionController.CloseConnection();
        if (errorCode == GameOPResultCode.LoginError) return;
        if (errorCode == GameOPResultCode.InvalidRegionError)
        {
            // The server is of another version. Nothing is wrong with the login, which is still needed after the update.
            connectionController.EndWithMessage(errorCode.getDisplayString(), connectionController.BackToLogin_ForceReload);
            return;
        }
        var reason = errorCode is GameOPResultCode.AccountFrozenError or GameOPResultCode.RegisterFail
            ? errorCode.getDisplayString()
            : ConnectionController.Text("WrongPassword");
        connectionController.EndWithMessage(reason, connectionController.BackToLogin);
        Settings.storeLoginType = LoginType.None;
        Settings.storePlayerID = "";
        Settings.storePlayerPassword = "";
        Settings.SetToPlayerPref();
    }

    protected override void Handle(LogInResponse response)
    {
        if (response is { Result: GameOPResultCode.LoginValidateError, loginData.LoginMethod: LoginType.SocialNet })
            connectionController.LoginFlow?.RetrySocialLogin();
        else base.Handle(response);
        connectionController.SendCustomLogToWeb("Login", "After", new() { ["result"] = response.Result.ToString() });
    }

    protected override void OnSuccess(LogInResponse response)
    {
        TimeControl.SetServerDatetime(response.systemDateTime);
        Player.loginData = response.loginData;
        connectionController.isLogin = true;
        new GetAllDataRequestAndResponseHandler(getAllCallback, isReconnect).Send();

        var tracker = InstallTrackerManager.Instance;
        tracker.SetPlayerKey(response.loginData?.PlayerKey ?? "");
        if (response.Result == GameOPResultCode.SuccessLoginWithNewAccount) tracker.SendCampleteRegistrationEvent(loginData.LoginMethod);
        tracker.SendLoginEvent();
    }
}
