using Engine;

namespace ZarnGame.Client;

// The ways out of a battle. Every start has saved the lobby's screens; these bring them back.
public partial class BattleBridgeController
{
    /// <summary>The player has asked for another battle from the result; the lobby's screens are back. Match-making listens.</summary>
    public event Action? NextGameRequested;

    private static OverlapUIManager Manager => Screens;

    /// <summary>Clears the screen for a battle. The lobby's screens are saved to come back to, unless another battle has done that already.</summary>
    public void LeaveLobby()
    {
        if (Flow.IsLobbyAway) TearDown();
        else
        {
            ClearLobbyStage();
            Manager.SaveComebackUIPanel();
        }
        Flow.BeginBattle();
    }

    /// <summary>At a logout: ends the battle and forgets the way back.</summary>
    public void Abandon()
    {
        ClearQueueAndStopCoroutines();
        if (battleController is not null) EndDemoBattle();
        Manager.ForgetComebackUIPanels();
        Flow.Reset();
    }

    /// <summary>Puts the present screen away and goes into the lobby. The screen may belong to a battle's result.</summary>
    public void StepOut()
    {
        Manager.SaveComebackUIPanel();
        if (Flow.StepOut()) ResumeLobby();
    }

    /// <summary>Brings back what <see cref="StepOut"/> has put away.</summary>
    public void StepBack()
    {
        Flow.StepBack();
        Manager.LoadComebackUIPanel();
    }

    /// <summary>The first step out of a played battle: takes the stage away and leaves the room. The result popup stays.</summary>
    public void FinishBattlePreTo()
    {
        ClearQueue();
        if (battleController is not { } battle) return;
        battle.callBackWhenLeaveResultPanel?.Invoke();
        Manager.Hide(nameof(BattleHistoryPopup));
        DisplayerHandler.Instance.RemoveAll();
        DestroyBattleController();
        if (battle is ClientRoomBattleController { IsSpectated: false }) Connection.SendLeaveBattleRoomRequest();
    }

    /// <summary>Closes a result popup and returns to the lobby.</summary>
    /// <param name="showMainImmediately">Only the main panel comes back, not the screens from before the battle.</param>
    public void FinishBattle(UIPopupBase result, Action? Callback_NextGame, bool showMainImmediately) => ReturnToLobby(result, () =>
    {
        if (showMainImmediately) Manager.LoadComebackUIPanelButOnlyShowMain();
        else Manager.LoadComebackUIPanel();
    }, Callback_NextGame);

    /// <summary>Closes a result popup and opens the union's screen on the tab of an activity.</summary>
    public void FinishBattleForUnionActivity(UIPopupBase result, EUnionSubType subType) => ReturnToLobby(result, () =>
    {
        var union = Manager.LoadComebackUIPanelButOnlyOnePanel<UnionPanel>();
        if (union.GetSubPanelType() != (int)subType && UnionPanel.unionData.hasUnionData) union.OpenPanelNew(subType);
    });

    /// <summary>
    /// Closes a result popup, lets <paramref name="restoreScreens"/> choose where the player lands, and undoes what the battle has changed.
    /// The result doesn't fade out, because there is nothing behind it: the window shows it until the lobby is there.
    /// </summary>
    public void ReturnToLobby(UIPopupBase result, Action restoreScreens, Action? then = null)
    {
        if (!result.IsOpen) return;
        Manager.ClosePopupDirectly(result.GetType(), () =>
        {
            // A chest may have waited behind the result. It isn't the battle's, so it stays on top.
            var arrived = Manager.currentPopup;
            ClearBattleScreens();
            Flow.EndBattle();
            restoreScreens();
            if (arrived is { IsOpen: true }) Manager.PopupDirectly(arrived.GetType());
            ResumeLobby();
            then?.Invoke();
        });
        if (result is { IsOpen: false }) result.SwitchOff();
    }

    /// <summary>Takes a battle away before its result, and brings back the screens from before it.</summary>
    public void BreakOff()
    {
        MatchSearch.End();
        if (!Flow.IsLobbyAway) return;
        TearDown();
        Flow.EndBattle();
        Manager.LoadComebackUIPanel();
        // A new player's first battle may have followed the login at once, or the choice of a name, which doesn't come back.
        if (Manager.currentPanel == null) Manager.ShowPanel<MainPanel>();
        ResumeLobby();
    }

    public void StartNextGame() => NextGameRequested?.Invoke();

    /// <summary>
    /// Makes room for a board. Rewards that still fly there are counted, and a new level is congratulated on. This comes first: the icons of a
    /// battle must not report to it when it has ended.
    /// </summary>
    private void ClearLobbyStage()
    {
        DisplayerHandler.Instance.FinishFlights();
        EndDemoBattle();
    }

    /// <summary>The old battle goes at once, so that nothing of it touches the next one at the end of the frame.</summary>
    private void TearDown()
    {
        var (stage, panel) = (battleController?.host.Object, Manager.FindLoaded(nameof(BattleInputPanel1)));
        EndDemoBattle();
        if (stage != null) stage.DestroyNow();
        DisplayerHandler.Instance.RemoveAll();
        Manager.popupQueue.Clear();
        Manager.ClearStack_ForceVer();
        Manager.DeleteUiPanel(typeof(BattleInputPanel1));
        if (panel != null) panel.Object.DestroyNow();
        ClearBattleScreens();
    }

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
