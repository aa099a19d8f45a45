using Engine;

namespace ZarnGame.Client;

// Shops, gifts, events and permissions are renewed at midnight, also for a player who stays in the lobby.
public partial class MainPanel
{
    /// <summary>The server's day may turn a moment after the client's.</summary>
    private static readonly TimeSpan DayDelay = TimeSpan.FromSeconds(5);

    [NotCopied] private DateTime loadedOn;

    /// <summary>The day that has surely begun on the server, too.</summary>
    public static DateTime Today => (TimeControl.GetNowTime() - DayDelay).Date;

    private void OnPlayerLoaded() => loadedOn = TimeControl.GetNowTime().Date;

    private void ReloadOnNewDay()
    {
        var today = Today;
        if (today <= loadedOn || State != LobbyState.Idle) return;
        // Noted now, so that a refused request isn't repeated in every frame.
        loadedOn = today;
        GetAllDataRequestAndResponseHandler.Reload();
    }
}
