/*
 * Stands in for five platform kits and, where it answers at all, does so inside the call, so a
 * callback or event has already run when the method returns. What it answers comes from a few
 * properties that a scene or test can set beforehand: LogIn copies SocialUser to CurrentToken, and
 * one flag stands for the permissions. Attach handlers to the events before calling Initialize or
 * Show, because an event is raised once and not repeated for late listeners.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Working forms of the kits that have a screen, for scenes and tests. They answer at once.</summary>
public sealed class SimulatedPlatform : ISocialNetKit, IPermissionKit, IExpansionFileKit, IAdsService, IRewardedAdKit
{
    public event Action? PlacementReady;

    public event Action<string>? ShowFinished;

    public event Action<string>? Failed;

    /// <summary>Who logs in to the social network; <c>null</c> cancels the login.</summary>
    public SocialNetToken? SocialUser { get; set; } = new("4711", "social-token");

    public string SocialName { get; init; } = "";

    public SocialNetToken? CurrentToken { get; private set; }

    public bool IsInitialized { get; private set; }

    public bool ArePermissionsGranted { get; set; }

    public bool IsFileMissing { get; set; } = true;

    public void Activate() => IsInitialized = true;

    /// <summary>
    /// The token is stored before the callback runs, so the callback can already read CurrentToken.
    /// A cancelled login (SocialUser is null) clears the token of an earlier one.
    /// </summary>
    public void LogIn(IReadOnlyList<string> permissions, Action<SocialNetToken?> onResult) => onResult(CurrentToken = SocialUser);

    public void LogOut() => CurrentToken = null;

    public void Query(string query, Action<SocialNetAnswer> onAnswer) =>
        onAnswer(new(new Dictionary<string, string> { ["name"] = SocialName }, ((Sprite)GameSprites.Get("Sprite/Start/SocialUser")).Texture));

    public void ShareLink(string address, Action<SocialNetShare> onResult) => onResult(new(HasFailed: false, PostId: "1"));

    /// <summary>
    /// The name is ignored: granting one permission grants them all.
    /// </summary>
    public bool IsGranted(string permission) => ArePermissionsGranted;

    public void Request(string permission) => ArePermissionsGranted = true;

    public bool ShouldShowRationale(string permission) => true;

    public void OpenApplicationSettings() => ArePermissionsGranted = true;

    public void ShowDialog(string title, string message, (string Text, Action OnPress) positive, (string Text, Action OnPress) negative) { }

    /// <summary>
    /// Drives the view through start, one state and one progress report, then stops there. No
    /// finished state follows, and IsFileMissing is left for the caller to change.
    /// </summary>
    public void Fetch(PermissionManager view)
    {
        view.initializeDownloadUI("");
        view.onDownloadStateChanged("4");
        view.onDownloadProgress("512.5;90500;1000;250");
    }

    public string GetStringResource(string name) => name switch
    {
        "kilobytes_per_second" => "%1$s KB/s",
        "time_remaining" => "%1$s s left",
        "text_button_pause" => "Pause",
        _ => "Resume",
    };

    public string GetStateText(int state) => "Downloading";

    public void TogglePause() { }

    public void OpenWifiSettings() { }

    public void ResumeOnMobileNetwork() { }

    public void Initialize(bool testMode) => PlacementReady?.Invoke();

    public void Show(string placement)
    {
        // The name compared here is how a test gets Failed; any other placement, such as
        // "itemstore", ends in ShowFinished.
        if (placement == "") Failed?.Invoke("No such placement");
        else ShowFinished?.Invoke("Finished");
    }

    /// <summary>
    /// Can be called only through IRewardedAdKit and, unlike Initialize(bool), raises no
    /// PlacementReady.
    /// </summary>
    void IRewardedAdKit.Initialize() { }

    IRewardedAd IRewardedAdKit.Load(string adUnitId) => new SimulatedAd();

    private sealed class SimulatedAd : IRewardedAd
    {
        public bool IsLoaded => true;

        public void SetUserId(string playerKey) { }

        /// <summary>
        /// The reward is granted before Show returns, and onFailedToShow is never called.
        /// </summary>
        public void Show(Action onRewardEarned, Action onFailedToShow) => onRewardEarned();
    }
}
