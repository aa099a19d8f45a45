using Engine;

namespace ZarnGame.Unseen;

/// <summary>Logs out a player who returns to an online battle after more than <see cref="GameDefinitions.NOT_FOCUS_TIMEOUT"/> seconds away.</summary>
public sealed class NotFocusForceLogout : Component
{
    /// <summary>The real time when the focus was lost in a battle; <c>null</c> otherwise.</summary>
    private double? disFocusTime;

    public void TimeoutLogout() => ConnectionController.Instance.SendLogoutRequest(clearPlayerPrefLoginData: false, isForceReload: false);

    protected override void OnFocusChanged(bool focused)
    {
        bool isOnline = ClientBattleControllerBase.Instance?.GetConnectionType() == EBattleConnectionType.Online
            && ConnectionController.Instance.IsPlayerLoaded;
        if (isOnline && focused && Clock.RealTime - disFocusTime > GameDefinitions.Instance.NOT_FOCUS_TIMEOUT) TimeoutLogout();
        disFocusTime = isOnline && !focused ? Clock.RealTime : null;
    }
}
