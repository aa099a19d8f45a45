namespace ZarnGame.Client;

/// <summary>The store's downloader of the data file that is delivered beside the program.</summary>
public interface IExpansionFileKit
{
    bool IsFileMissing { get; }

    /// <summary>Starts the download, which reports to <paramref name="view"/>.</summary>
    void Fetch(PermissionManager view);

    string GetStringResource(string name);

    string GetStateText(int state);

    void TogglePause();

    void OpenWifiSettings();

    void ResumeOnMobileNetwork();
}
