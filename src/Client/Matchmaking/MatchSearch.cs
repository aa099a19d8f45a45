using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>What blocks the screen while a battle is asked for: the waiting popup in a search, else the transparent bar.</summary>
public static class MatchSearch
{
    /// <summary>Seconds after which a missing answer counts as a lost connection, as under the transparent bar.</summary>
    private const float Patience = 5;

    /// <summary>The waiting popup while it is open, else <c>null</c>.</summary>
    public static IMatchWaitingPopup? OpenPopup =>
        Screens.currentPopup as IMatchWaitingPopup ?? Screens.previousPopUpStack.OfType<IMatchWaitingPopup>().FirstOrDefault();

    private static ConnectionController Connection => ConnectionController.Instance;

    public static bool ShowsPopup(EGameMode mode) => mode is EGameMode.PvP or EGameMode.PvPFreindFight or EGameMode.PvPFreindFairFight
        or EGameMode.PvPFairFight or EGameMode.UnionTerritoryFight or EGameMode.KnockoutFairFight
        or EGameMode.MultiPlayerConnectTest or EGameMode.MultiPlayer_FFA_AI or EGameMode.MultiPlayer_FFA_Connect;

    /// <summary>The search has ended without a battle: the lobby goes on.</summary>
    /// <param name="then">Runs when the popup has closed.</param>
    public static void End(Action? then = null)
    {
        StopWaiting();
        // While another screen has put the popup away, closing it keeps it from coming back.
        Screens.CloseThen<MatchIsMakingPanel>(() => then?.Invoke());
    }

    /// <summary>The battle takes the screen: the popup goes at once.</summary>
    public static void Dismiss()
    {
        StopWaiting();
        Screens.DeleteUiPanel(typeof(MatchIsMakingPanel));
    }

    /// <summary>Gives the connection up unless the returned routine is stopped in time.</summary>
    internal static Routine AwaitAnswer()
    {
        var client = MPClientWrapperBase.Instance.GetMasterClient;
        return Connection.StartRoutine(TimeOut());

        IEnumerator TimeOut()
        {
            yield return Wait.Seconds(Patience);
            if (client == MPClientWrapperBase.Instance.GetMasterClient) Connection.Disconnect(GameOPResultCode.Disconnect_TransparentBarTimeout);
        }
    }

    private static void StopWaiting()
    {
        BattleFlow.Instance.EndSearch();
        if (Screens.FindLoaded(nameof(TransparentBar)) is { IsOpen: true }) Screens.HideBar<TransparentBar>();
    }
}
