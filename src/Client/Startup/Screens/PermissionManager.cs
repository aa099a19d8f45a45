/*
 * Holds the game back until its permissions are granted and its data file is there. When the panel
 * has appeared it explains the request; the dialog, the request buttons and a regular poll all
 * lead to checkAndGoToScene. That method refuses while a permission is missing, and otherwise goes
 * on a single time, guarded by hasLoadScene, either to the download or straight to StartGame.
 * StartGame invokes WhenReady, so that has to be set before the panel is shown.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Comes before the start-up on platforms that ask for permissions, or deliver the game's data in an expansion file.</summary>
public partial class PermissionManager : UIPanelBase
{
    private const float PollSeconds = 0.3f;

    private static readonly IReadOnlyList<string> permissions =
    [
        "android.permission.READ_EXTERNAL_STORAGE",
        "android.permission.ACCESS_NETWORK_STATE",
        "android.permission.ACCESS_WIFI_STATE",
        "android.permission.INTERNET",
    ];

    /// <summary>Called once, when the game can start.</summary>
    public Action? WhenReady;

    [Part] private readonly SceneObject displayText = null!;
    [Part] private readonly Text txtMissing = null!;
    [Part] private readonly Text txtRequest = null!;
    /// <summary>
    /// Seconds gathered since the last poll.
    /// </summary>
    private float time;
    private bool hasLoadScene;

    public static bool IsNeeded => PlatformKits.Current is { Permissions: not null } or { Expansion: not null };

    private static IPermissionKit? Kit => PlatformKits.Current.Permissions;

    /// <summary>
    /// Asks the platform anew at each use. Without a permission kit the comparison is null ==
    /// false, which is false, so nothing is missing. Therefore Kit can't be null where
    /// checkAndGoToScene has just returned false, and the "Kit!" uses rely on that.
    /// </summary>
    private static List<string> Missing => [.. permissions.Where(static name => Kit?.IsGranted(name) == false)];

    private static Texts Words => GameLanguage.GetSystemLanguage() switch
    {
        "zh" or "cn" => new("要求權限", "本遊戲需要在裝置中儲存資料，為此我們需要存取裝置的儲存空間", "OK", "離開",
            "系統偵測到遊戲資料遺失，即將開始下載必要的遊戲資料", "是否離開遊戲?", "Yes", "No"),
        _ => new(
            "Request Permission", "The game needs to save your data into the device. To do this we need permission to access storage on your device",
            "OK", "Cancel", "The game data is missing and will start downloading the necessary game data.", "QuitGame?", "Yes", "No"),
    };

    public override void OnShow()
    {
        txtMissing.Content = Words.Message;
        txtRequest.Content = Words.OK;
        displayText.Active = false;
        mObbDownloadObj.Active = false;
    }

    public override void OnShowOver()
    {
        base.OnShowOver();
        ExplainPermission();
    }

    public override void OnPress_SmartphonePrev() => OnClick_Leave();

    public void RequestAllPermission()
    {
        // Missing builds a new list, so a permission granted during the requests doesn't disturb
        // the loop.
        if (!checkAndGoToScene()) Missing.ForEach(Kit!.Request);
    }

    /// <summary>Opens the system's settings for a permission that the system no longer asks for.</summary>
    public void RequestAllPermission_Gai()
    {
        if (checkAndGoToScene()) return;
        // One missing permission without a rationale is enough to open the settings: with two
        // missing, answers of true and false lead there, and neither is requested.
        if (Missing.TrueForAll(Kit!.ShouldShowRationale)) Missing.ForEach(Kit.Request);
        else OnClick_GoToSetting();
    }

    public void OnClick_GoToSetting() => PlatformKits.Try(static () => Kit?.OpenApplicationSettings());

    public void OnClick_Reject() => World.Current.Device.Quit();

    public void OnClick_Leave()
    {
        if (Screens.PopupDirectly<TwoButtonPopUpPanel>() is not { } quitPopup) return;
        quitPopup.SetText(Words.QuitQuestion);
        quitPopup.SetTwoButtonText(Words.No, Words.Yes);
        quitPopup.ButtonLeftDel = null;
        quitPopup.ButtonRightDel = OnClick_Reject;
    }

    // A permission can also be granted in the system's settings, which tell nobody.
    protected override void OnFrame()
    {
        // The order matters: time grows only while the panel is shown and still waiting. At 0.125
        // seconds a frame, the third frame reaches 0.375, passes the limit and checks.
        if (!IsShow || hasLoadScene || (time += Clock.FrameTime) <= PollSeconds) return;
        time = 0;
        checkAndGoToScene();
    }

    private void ExplainPermission()
    {
        if (!checkAndGoToScene()) Kit!.ShowDialog(Words.Title, Words.Message, (Words.OK, RequestAllPermission), (Words.Cancel, OnClick_Reject));
    }

    /// <summary>
    /// Returns whether all permissions are granted, not whether the game has started: it is also
    /// true while the expansion file is still to be downloaded.
    /// </summary>
    private bool checkAndGoToScene()
    {
        displayText.Active = Missing.Count > 0;
        if (displayText.Active) return false;
        // The poll and a button can both get here after the grant. Without this, the second would
        // start the game or show the download alert again.
        if (hasLoadScene) return true;
        hasLoadScene = true;
        if (m_obbDownloader is { IsFileMissing: true }) AlertOBBDownload();
        else StartGame();
        return true;
    }

    private void StartGame()
    {
        // Taken and cleared before the call, so a repeated downloadComplete, or a call from within
        // the callback, finds nothing left to start.
        var start = WhenReady;
        WhenReady = null;
        start?.Invoke();
    }

    /// <summary>Built in, because the game's own texts may be in the file that is missing.</summary>
    private sealed record Texts(string Title, string Message, string OK, string Cancel, string ExpansionMessage, string QuitQuestion, string Yes, string No);
}
