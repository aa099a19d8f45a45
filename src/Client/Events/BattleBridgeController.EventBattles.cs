namespace ZarnGame.Client;

// The ways back from the event battles. They lead to the event's panel, unless the lobby has gains to show, that panel was never open, or the
// battle ended while the player was away.
public partial class BattleBridgeController
{
    public void FinishBattleForSingleMode(UIPopupBase result, bool isReconnectMode) =>
        ReturnToEvent<SingleModeMatchMakingPanel>(result, isReconnectMode, static panel => new GetSingleBattleInfoRequestAndResponseHandler(response =>
        {
            if (Manager.currentPanel != panel || response.SingleBattle_Current is not { } run) return;
            panel.SetData(run);
            panel.OnShowOver();
        }).Send());

    public void FinishBattleForFairFightMode(UIPopupBase result, bool isReconnectMode) =>
        ReturnToEvent<PvPFairMatchMakingPanel>(result, isReconnectMode, static panel =>
        {
            panel.runAnimThisTime = false;
            new GetCurrentPvPFairDataInfoRequestAndResponseHandler(response =>
            {
                panel.runAnimThisTime = true;
                if (Manager.currentPanel != panel) return;
                panel.SetData(response.currentMain);
                panel.OnShowOver();
            }).Send();
        });

    /// <summary>Always leads to the bracket, because the next match may be near. The lobby shows its gains when the player gets there.</summary>
    public void FinishBattleForKnockout(UIPopupBase result) => ReturnToLobby(result, static () =>
    {
        Manager.AddPanelAtPanelStack<MainPanel>();
        Manager.GetPanel<Knockout_SchedulePanel>().isDirtyShouldRefresh_Force = true;
        Manager.LoadComebackUIPanelButOnlyOnePanel<Knockout_SchedulePanel>();
    });

    /// <param name="refresh">Runs just before the panel comes back.</param>
    private void ReturnToEvent<T>(UIPopupBase result, bool isReconnectMode, Action<T> refresh) where T : UIPanelBase => ReturnToLobby(result, () =>
    {
        if (isReconnectMode || !Manager.IsPanelExist<T>() || Manager.GetPanel<MainPanel>().HasQueuedRewardsToShow())
        {
            Manager.LoadComebackUIPanelButOnlyShowMain();
            return;
        }
        refresh(Manager.GetPanel<T>());
        Manager.LoadComebackUIPanel();
    });
}
