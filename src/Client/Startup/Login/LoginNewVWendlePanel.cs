using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>Logs in without asking whenever it can: with the stored login, or else with the device's id. Its buttons appear only after a failure.</summary>
[ScreenRole(ScreenRoles.KeptAtLogout)]
public partial class LoginNewVWendlePanel : UIPanelBase
{
    private const string OldPlayerFlag = "IsOldPlayer";

    /// <summary>Seconds after which a login that has neither succeeded nor failed is given up.</summary>
    private const float Patience = 30;

    public string AccountUniqueID = "";
    public string AccountPassword = "";
    public LoginType loginType;

    [NotCopied] private Routine? loggingIn;
    [NotCopied] private bool hasFailed;

    private static ClientLocalData Settings => ClientDataController.Instance.clientLocalData;

    private static ConnectionController Connection => ConnectionController.Instance;

    public override void OnShow()
    {
        txtVersion.Content = GameLogo.VersionText;
        LoadLogo();
        ShowMusicSwitch();
        ShowOnly(loadingText);
        AutoLogin();
        AudioManager.Instance.PlayLoginPanelMusic();
    }

    public void OnClick_QuikeLogin() => StoreAndLogIn(LoginType.Quick, World.Current.Device.Id, "");

    /// <summary>Leaves the stored type of login as it is.</summary>
    public void OnClick_NormalLogin()
    {
        Settings.storePlayerID = accountInput.Value;
        Settings.storePlayerPassword = passwordInput.Value;
        Settings.SetToPlayerPref();
        Send(new LoginData { LoginToken = accountInput.Value, Pwd = passwordInput.Value, LoginMethod = LoginType.Normal }, shouldHash: true);
    }

    /// <summary>Logs in with the account of the command line, and stores nothing.</summary>
    public void OnClick_LoginAdmin()
    {
        if (DeveloperLogin.Current is not { } login) return;
        loginType = login.adminLoginType;
        AccountUniqueID = login.adminAccount;
        AccountPassword = login.adminPassword;
        SendLoginRequest(shouldHash: false);
    }

    public void OnClick_TermsOfServiceConfirm()
    {
        Settings.hasAcceptTermsOfService = true;
        Settings.SetToPlayerPref();
        CheckFirstLogin();
    }

    protected override void ForgetCaller()
    {
        StopRoutine(loggingIn);
        askPerm = isTokenFresh = false;
    }

    private void AutoLogin()
    {
        Settings.LoadFromPlayerPref();
        loginType = Settings.storeLoginType;
        AccountUniqueID = Settings.storePlayerID;
        AccountPassword = Settings.storePlayerPassword;
        if (DeveloperLogin.Current is not null) OnClick_LoginAdmin();
        else if (Settings.hasAcceptTermsOfService || GameDefinitions.Instance.URL_TERMS_OF_SERVICE == "") CheckFirstLogin();
        else ShowTermsOfService();
    }

    private void CheckFirstLogin()
    {
        ShowOnly(loadingText);
        SetIsOldPlayerFlag();
        if (loginType == LoginType.None || !Enum.IsDefined(loginType)) OnClick_QuikeLogin();
        else if (loginType == LoginType.SocialNet && !Settings.UseLongTokenSNLogin) AwaitSocialKit();
        else SendLoginRequest(shouldHash: true);
    }

    private static void SetIsOldPlayerFlag()
    {
        if (Settings.clientFlagTable.TryAdd(OldPlayerFlag, Settings.storeLoginType == LoginType.None ? "false" : "true")) Settings.SetToPlayerPref();
    }

    private void StoreAndLogIn(LoginType type, string id, string password)
    {
        loginType = type;
        AccountUniqueID = id;
        AccountPassword = password;
        SaveLoginDataToPlayerPref();
        SendLoginRequest(shouldHash: true);
    }

    private void SaveLoginDataToPlayerPref()
    {
        Settings.storeLoginType = loginType;
        Settings.storePlayerID = AccountUniqueID;
        Settings.storePlayerPassword = AccountPassword;
        Settings.SetToPlayerPref();
    }

    private void SendLoginRequest(bool shouldHash) => Send(
        loginType == LoginType.AppleSignIn
            ? new LoginData { PlayerKey = AccountUniqueID, LoginToken = AccountPassword, LoginMethod = loginType }
            : new LoginData { LoginToken = AccountUniqueID, Pwd = AccountPassword, LoginMethod = loginType },
        shouldHash);

    private void Send(LoginData loginData, bool shouldHash)
    {
        ShowOnly(loadingText);
        StopRoutine(loggingIn);
        loggingIn = StartRoutine(LogIn(loginData, shouldHash));
    }

    /// <summary>Runs until the panel is hidden, or until it is clear that the login has failed and nobody else has told the player.</summary>
    private IEnumerator LogIn(LoginData loginData, bool shouldHash)
    {
        if (PublicAddress.Instance.LookUp() is { IsCompleted: false } lookUp) yield return lookUp;
        hasFailed = loginData.LoginToken == "";
        if (!hasFailed) Connection.SendLoginRequest(loginData, CallBackWhenLoginSN, response => hasFailed |= !response.Result.IsGeneralSuccsess(), shouldHash);

        // The lobby's template is read while the server works on the login.
        while (!hasFailed && MPClientWrapperBase.Instance.GetMasterClient?.State == RelayClientState.Connecting) yield return Wait.NextFrame;
        yield return Wait.NextFrame;
        StaticDataGetter.LoadUI(nameof(MainPanel));

        var deadline = Clock.RealTime + Patience;
        while (!hasFailed && Clock.RealTime < deadline) yield return Wait.NextFrame;
        // A lost connection is announced a moment after the login's own callback.
        yield return Wait.Seconds(0.2f);
        while (IsOpenBar<ReconnectBar>() || IsOpenBar<OneButtonBar>()) yield return Wait.NextFrame;
        Connection.CloseConnection();
        OfferChoice(loginData.LoginToken == "" ? "WrongPassword" : "ClientFailToConnect");

        static bool IsOpenBar<T>() where T : UIBarBase => Screens.IsPanelExistAndShow<T>(EUIPanelType.Bar);
    }

    /// <summary>The server answers a social login with a long token, which later logins send instead of asking the social network.</summary>
    private void CallBackWhenLoginSN(LogInResponse response)
    {
        hasFailed |= response.Result == GameOPResultCode.LoginError;
        if (!response.Result.IsGeneralSuccsess() || response.loginData is not { LoginMethod: LoginType.SocialNet } answer) return;
        loginType = LoginType.SocialNet;
        AccountUniqueID = answer.LoginToken;
        Settings.UseLongTokenSNLogin = true;
        SaveLoginDataToPlayerPref();
    }

    private void OfferChoice(string reasonId)
    {
        Screens.ShowLifeTimeMessage(ConnectionController.Text(reasonId), 2);
        ShowLoginPanel();
    }
}
