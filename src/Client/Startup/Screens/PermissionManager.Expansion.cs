/*
 * Leads the player through fetching a missing expansion file and starts the game when it has
 * arrived. checkAndGoToScene calls AlertOBBDownload once the permissions are there; the bar's
 * button hands this panel to the downloader. From then on the downloader drives the display
 * through initializeDownloadUI and the state and progress methods, and downloadComplete ends in
 * StartGame. Its reports arrive as strings and are parsed here, so a malformed one throws.
 */
using System.Globalization;
using Engine;

namespace ZarnGame.Client;

// The download of the expansion file. The store's downloader calls the public methods with lower-case names.
public partial class PermissionManager
{
    private const string Placeholder = "%1$s";

    [Part] private readonly SceneObject mObbDownloadObj = null!;
    [Part] private readonly Slider mPB = null!;
    [Part] private readonly Text mStatusText = null!;
    [Part] private readonly Text mProgressPercent = null!;
    [Part] private readonly Text mAverageSpeed = null!;
    [Part] private readonly Text mTimeRemainingText = null!;
    [Part] private readonly Text mPauseButtonText = null!;

    private static IExpansionFileKit? m_obbDownloader => PlatformKits.Current.Expansion;

    public void initializeDownloadUI(string ignored)
    {
        mObbDownloadObj.Active = true;
        // FalseString is "False", which bool.Parse accepts, so the button begins with the pause
        // text.
        setButtonPausedState(bool.FalseString);
    }

    public void setButtonPausedState(string isPaused) =>
        mPauseButtonText.Content = m_obbDownloader!.GetStringResource(bool.Parse(isPaused) ? "text_button_resume" : "text_button_pause");

    public void onDownloadStateChanged(string state) => mStatusText.Content = m_obbDownloader!.GetStateText(int.Parse(state, CultureInfo.InvariantCulture));

    /// <param name="progress">Kilobytes per second, milliseconds left, bytes in all and bytes downloaded, separated by ";".</param>
    public void onDownloadProgress(string progress)
    {
        // Exactly four parts are accepted. "512;90000;2000;500" gives a speed of 512, 90 seconds
        // left and a share of 500 / 2000 = 0.25.
        if (progress.Split(';') is not [var speed, var left, var total, var downloaded]) throw new FormatException($"'{progress}' is no download progress");
        mAverageSpeed.Content = m_obbDownloader!.GetStringResource("kilobytes_per_second").Replace(Placeholder, speed);
        // Whole division drops the rest: 1999 milliseconds are shown as 1 second.
        mTimeRemainingText.Content = m_obbDownloader.GetStringResource("time_remaining").Replace(Placeholder, $"{Number(left) / 1000}");
        // The cast comes before the division, since whole numbers would give 0 until the very end.
        // A total of 0 is divided as 1, which keeps NaN and infinity out of the slider.
        mPB.Value = (float)Number(downloaded) / Math.Max(1, Number(total));
        mProgressPercent.Content = mPB.Value.ToString("P1", CultureInfo.InvariantCulture);

        static long Number(string text) => long.Parse(text, CultureInfo.InvariantCulture);
    }

    public void downloadComplete(string ignored) => StartGame();

    public void OnPauseButtonClick() => PlatformKits.Try(static () => m_obbDownloader?.TogglePause());

    public void OnWifiSettingButtonClick() => PlatformKits.Try(static () => m_obbDownloader?.OpenWifiSettings());

    public void OnResumeOnCellButtonClick() => PlatformKits.Try(static () => m_obbDownloader?.ResumeOnMobileNetwork());

    private void AlertOBBDownload()
    {
        var alertOBBDownloadBar = Screens.ShowBar<OneButtonBar>();
        alertOBBDownloadBar.InitPanel(Words.ExpansionMessage, Words.OK);
        alertOBBDownloadBar.ButtonDel = StartFetchOBB;
    }

    /// <summary>
    /// Reached from the alert's button, and the alert is shown only after a downloader was found,
    /// hence the "!".
    /// </summary>
    private void StartFetchOBB() => m_obbDownloader!.Fetch(this);
}
