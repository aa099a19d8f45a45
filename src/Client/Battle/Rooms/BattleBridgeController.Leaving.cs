using Engine;

namespace ZarnGame;

// The ways out of a battle. Every start has saved the lobby's screens; these bring them back.
public partial class BattleBridgeController
{
    /// <summary>The player has asked for another battle from the result; the lobby's screens are back. Match-making listens.</summary>
    public event Action? NextGameRequested;

    private static OverlapUIManager Manager => OverlapUIManager.Instance;

    /// <summary>The first step out of a played battle: takes the stage away and leaves the room. The result popup stays.</summary>
    public void FinishBattlePreTo()
    {
        if (battleController is { } battle)
        {
            battle.callBackWhenLeaveResultPanel?.Invoke();
            DisplayerHandler.Instance.RemoveAll();
            DestroyBattleController();
        }
        Account.RoomID = -1;
    }

    /// <summary>Closes a result popup and returns to the lobby.</summary>
    /// <param name="showMainImmediately">Only the main panel comes back, not the screens from before the battle.</param>
    public void FinishBattle(UIPopupBase result, Action? Callback_NextGame, bool showMainImmediately) => ReturnToLobby(result, () =>
    {
        if (showMainImmediately) Manager.LoadComebackUIPanelButOnlyShowMain();
        else Manager.LoadComebackUIPanel();
    }, Callback_NextGame);

    /// <summary>Closes a result popup, lets <paramref name="restoreScreens"/> choose where the player lands, and undoes what the battle has changed.</summary>
    public void ReturnToLobby(UIPopupBase result, Action restoreScreens, Action? then = null)
    {
        if (!result.IsOpen) return;
        Manager.ClosePopupDirectly(result.GetType(), () =>
        {
            ClearBattleScreens();
            restoreScreens();
            ResumeLobby();
            then?.Invoke();
        });
    }

    public void StartNextGame() => NextGameRequested?.Invoke();

    private static void ClearBattleScreens()
    {
        CutinManager.Instance.HideCutin();
        Manager.CloseAllBattleRelatedUI();
        Manager.ClearCurrentRef();
        Manager.ClearAllUIWithNotImportant();
    }

    private static void ResumeLobby()
    {
        AudioManager.Instance.PlayMainMusic();
        Clock.TimeScale = 1;
    }
}
