using System.Collections;
using Engine;
using Morvia.Game.Utilities;

namespace ZarnGame.Client;

/// <summary>Runs the start-up behind the <see cref="PreLoginPanel"/>, and turns its outcome into the login or into an alert with a way on.</summary>
public sealed class ZarnGameManager : MonoSingleton<ZarnGameManager>
{
    public const string LOCALIZATION_LOGIN = "UILogin";
    public const string CONFIRM_TEXT = "Confirm";

    /// <summary>The device's push token, once the push kit has reported it.</summary>
    public string beaconToken = "";

    private Routine? delayedRun;

    private static ZarnGameInit Driver => ZarnGameInit.Instance;

    /// <summary>Starts the program's life: the whole start-up, then the login. The UI manager and the packaged tables must be there.</summary>
    public void Launch()
    {
        ConnectionController.Instance.LoginFlow = new LoginFlow();
        GameLanguage.WhenChanged(ReloadInNewLanguage);
        Init();
        PlayRecorderManager.Instance.Init();
        InstallTrackerManager.Instance.Init();
        BeaconManager.Instance.Init();
    }

    /// <summary>Also called by a forced return to the login, which runs the whole start-up again.</summary>
    public void Init()
    {
        Driver.Init();
        Screens.ShowPanel<PreLoginPanel>();
        RunAllInit();
    }

    /// <summary>Starts a run two frames later, when the panel has been drawn.</summary>
    public void RunAllInit()
    {
        Screens.GetPanel<PreLoginPanel>().ClearProgress();
        ServerRoute.Current.Storage.CertificateAdvice = null;
        StopRoutine(delayedRun);
        delayedRun = StartRoutine(RunLater());
    }

    public void HandleInitOutput(EZarnInitOutputCode outputCode)
    {
        if (outputCode == EZarnInitOutputCode.Done) initAfterDataLoad();
        else ShowAlertWithLocalization(outputCode);
    }

    public void ShowAlertWithLocalization(EZarnInitOutputCode outputCode)
    {
        var isServerOlder = outputCode == EZarnInitOutputCode.Web_ServerVersionError && Driver.IsServerOlder;
        var text = Localizer.GetLocalization(LOCALIZATION_LOGIN, isServerOlder ? "ServerIsOlder" : outputCode.ToString());
        var button = Localizer.GetLocalization(LOCALIZATION_LOGIN, CONFIRM_TEXT);
        if (text == "") (text, button) = BuiltInAlert(Driver.data.currentPlayerLanguage);
        if (outputCode == EZarnInitOutputCode.Status_IsMaintain) text = text.Replace("{0}", Text.Escape(Driver.serverMaintainStr)).TrimEnd();
        if (ServerRoute.Current.Storage.CertificateAdvice is { } advice) text = Text.Escape(advice);

        // Without a store page the only way on is to try again.
        if (outputCode == EZarnInitOutputCode.NeedUpdateClient && GameDefinitions.Instance.ANDROID_STORE_URL != "")
            ShowAlert(text, button, closeWhenPress: false, GoToDownloadNewVersion);
        else ShowAlert(text, button, closeWhenPress: true, RunAllInit);
    }

    public void ShowAlert(string text, string buttonText, bool closeWhenPress, Action action)
    {
        var popup = Screens.Popup<OneButtonPopUpPanel>();
        popup.InitPanel(text, buttonText);
        popup.CloseWhenPress = closeWhenPress;
        popup.ButtonDel = action;
    }

    public void GoToDownloadNewVersion() => World.Current.Device.OpenAddress(GameDefinitions.Instance.ANDROID_STORE_URL);

    public void GoToSheetFeedback() => World.Current.Device.OpenAddress(GameDefinitions.Instance.SheetFeedback);

    /// <summary>For when the texts themselves are what failed to load. The font has no Simplified Chinese.</summary>
    private static (string Text, string Button) BuiltInAlert(string language) => language switch
    {
        "zh" or "cn" => ("您的網路連線可能有些問題，請檢查網路狀態後按下確認後重試。", "確定"),
        _ => ("Your network connection has some problem, please confirm and press OK to try again.", "OK"),
    };

    private static void ReloadInNewLanguage(bool isBeforeLogin)
    {
        // These two outlive a reload, and with them the texts of their templates.
        Screens.DeleteUiPanel(typeof(LoginNewVWendlePanel));
        Screens.DeleteUiPanel(typeof(PauseDisconnectPanel));
        ConnectionController.Instance.BackToLogin_ForceReload();
    }

    private IEnumerator RunLater()
    {
        yield return Wait.NextFrame;
        yield return Wait.NextFrame;
        Driver.RunAllInitFunctions(HandleInitOutput);
    }

    private void initAfterDataLoad()
    {
        Screens.Init();
        if (GameDefinitions.Instance.UI_NEW_LOGIN_WENDLE_VERSION) Screens.ShowPanel<LoginNewVWendlePanel>();
        NotificationManager.Instance.Init();
        PlatformKits.Try(() => PlatformKits.Current.Push?.Initialize(token => beaconToken = token, OskraDeeplinks.Instance.OnDynamicLink));
    }
}
