using Engine;

namespace ZarnGame.Client;

/// <summary>Tracks whether a logged-in player's game is paused. A pause never disconnects by itself.</summary>
public sealed class AutoDisconnectWhenPause : MonoSingleton<AutoDisconnectWhenPause>
{
    /// <summary>Set before the game sends the player to another program; cleared when they return.</summary>
    public bool DontDisconnect { get; private set; }

    public bool isPause { get; private set; }

    /// <summary>The time of the last pause or resume.</summary>
    public DateTime disFocusTime { get; private set; }

    public void SetDontDisconnect() => DontDisconnect = true;

    public void SetDisconnect() => DontDisconnect = false;

    public void TimeoutLogout() => ConnectionController.Instance.ShowPauseToDisconnectPanel();

    protected override void OnPauseChanged(bool paused)
    {
        if (!ConnectionController.Instance.IsPlayerLoaded) return;
        isPause = paused;
        disFocusTime = Clock.Now;
        if (!paused) SetDisconnect();
    }
}
