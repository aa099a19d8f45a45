namespace ZarnGame.Client;

/// <summary>Connects the <see cref="ConnectionController"/> to the screens and services of the start-up.</summary>
public sealed class LoginFlow : ILoginFlow
{
    private const float LoadingSeconds = 1;

    private bool hasLoggedIn;

    public bool IsLoginPanelShown => Screens.IsPanelExistAndShow<LoginNewVWendlePanel>();

    public bool IsLoadingPanelShown => Screens.IsPanelExistAndShow<LoadingPanel>();

    public void ShowLoginPanel() => Screens.ShowPanel<LoginNewVWendlePanel>();

    public void HideLoginPanel(Action onHidden) => Screens.HidePanel<LoginNewVWendlePanel>(onHidden);

    public void ShowLoadingPanel(Action onFinished)
    {
        var panel = Screens.GetPanel<LoadingPanel>();
        panel.showTime = LoadingSeconds;
        panel.Callback = onFinished;
        panel.autoClose = true;
        Screens.ShowPanel<LoadingPanel>();
    }

    public void HideLoadingPanel()
    {
        if (!IsLoadingPanelShown) return;
        Screens.HidePanel<LoadingPanel>(Screens.GetPanel<LoadingPanel>().Callback);
    }

    public void Restart() => ZarnGameManager.Instance.Init();

    public void RecheckMetaFiles(Action<bool> onResult) =>
        ZarnGameInit.Instance.RunRecheckFunctions(outcome =>
            onResult(outcome is EZarnInitOutputCode.NeedUpdateClient or EZarnInitOutputCode.Status_IsMaintain));

    public void CompleteLoginData(LoginData loginData)
    {
        var start = ZarnGameInit.Instance.data;
        loginData.lastGameVersion = start.clientVersion.fullStrVersion;
        loginData.loginLanguage = GameLanguage.TableOf(start.currentPlayerLanguage);
        loginData.beaconToken = ZarnGameManager.Instance.beaconToken;
        loginData.deeplinkPath = OskraDeeplinks.Instance.deepLinkStr;
        loginData.clientIP = PublicAddress.Instance.GetLocalIPAddress();
    }

    public void RetrySocialLogin()
    {
        if (IsLoginPanelShown) Screens.GetPanel<LoginNewVWendlePanel>().SNLogin();
        else ConnectionController.Instance.BackToLogin();
    }

    public bool LogOutOfSocialNet()
    {
        if (PlatformKits.Current.SocialNet is not { CurrentToken: not null } kit) return false;
        kit.LogOut();
        return true;
    }

    public Action GetAfterLoginAction(out bool showLoadingPanel)
    {
        var action = AfterLoginAction.GetAfterLoginAction(ConnectionController.Instance, out showLoadingPanel);
        // The program's first login comes straight from a loading screen, and a second one would only keep the player waiting.
        showLoadingPanel &= hasLoggedIn;
        hasLoggedIn = true;
        return () => action(ConnectionController.Instance);
    }
}
