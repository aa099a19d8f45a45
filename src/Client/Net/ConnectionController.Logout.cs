namespace ZarnGame.Client;

public partial class ConnectionController
{
    /// <summary>Raised on the way back to the login screen, after the player's data is cleared: features drop what they keep of the player.</summary>
    public event Action? LoggedOut;

    /// <param name="clearPlayerPrefLoginData">The next start logs in with this device's own account.</param>
    /// <param name="isForceReload">Runs the whole start-up again.</param>
    public void SendLogoutRequest(bool clearPlayerPrefLoginData, bool isForceReload)
    {
        if (clearPlayerPrefLoginData) ForgetStoredLogin();
        if (isForceReload) BackToLogin_ForceReload();
        else BackToLogin();
    }

    public void BackToLogin()
    {
        BackToLogin_Base();
        ShowLogin();
    }

    public void BackToLogin_ForceReload()
    {
        BackToLogin_Base();
        Screens.ClearAllUI();
        LoginFlow?.Restart();
    }

    /// <summary>Ends the connection and forgets everything about this login, but shows nothing.</summary>
    public void BackToLogin_Base()
    {
        CloseConnection();
        UnansweredRequests.Restart();
        if (TutorialRuntimeManager.instance is { } tutorial) tutorial.OnLoggedOut();
        StopConnectionScreens();
        HideAllScreens();
        BattleBridgeController.Instance.Abandon();
        AudioManager.Instance.StopAudio(EAudioType.Music);
        isLogin = false;
        IsPlayerLoaded = false;
        HoldActions();
        storeFriendFightEvent = null;
        storeDataForFairFightMatchData = null;
        ClearBuffer();

        var data = ClientDataController.Instance;
        data.fromServerData.Clear();
        data.clientLocalData.Clear();
        data.clientLocalData.tempFlagTable = [];
        LoggedOut?.Invoke();
    }

    public void ShowLogin() => LoginFlow?.ShowLoginPanel();

    /// <summary>Logs out and waits on the <see cref="PauseDisconnectPanel"/>; before the first screen of the game, on the login panel.</summary>
    public void ShowPauseToDisconnectPanel()
    {
        if (Clients.GetMasterClient == null) return;
        if (storeLoginData == null || LoginFlow is { IsLoginPanelShown: true } or { IsLoadingPanelShown: true }) BackToLogin();
        else if (!Screens.IsPanelExistAndShow<PauseDisconnectPanel>()) BackToPauseLogin();
    }

    public void BackToPauseLogin()
    {
        BackToLogin_Base();
        Screens.ShowPanel<PauseDisconnectPanel>();
    }

    internal void ForgetStoredLogin()
    {
        var settings = ClientDataController.Instance.clientLocalData;
        settings.storeLoginType = LoginType.None;
        if (LoginFlow?.LogOutOfSocialNet() == true) settings.UseLongTokenSNLogin = false;
        settings.SetToPlayerPref();
    }

    private static void StopConnectionScreens()
    {
        StopAwaitingAnswers();
        ResumingGamePanel.StopIfRunning();
        if (Screens.IsPanelExist<ReconnectBar>()) Screens.GetPanel<ReconnectBar>(EUIPanelType.Bar).Cancel();
    }

    /// <summary>The answers are lost with the connection. What holds back presses until they come would also hold them back from what is shown next.</summary>
    private static void StopAwaitingAnswers()
    {
        if (Screens.IsPanelExistAndShow<TransparentBar>(EUIPanelType.Bar)) Screens.HideBar<TransparentBar>();
        Screens.ClosePopupDirectly<WaitingPanel>();
    }

    /// <summary>Call it before the player's data is cleared: whatever was still closing may first show another screen.</summary>
    private static void HideAllScreens()
    {
        Screens.FinishClosing();
        Screens.ClearStack_ForceVer();
        Screens.HideAllUIBase<UIBase>(force: true);
        Screens.SetCurrentPanelNull();
        TutorialRuntimeManager.ShouldCheckTutorial = true;
    }
}
