namespace ZarnGame.Client;

/// <summary>While the fair fight is open the lobby's battle button leads to it. The ladder's panel has a button for its boards.</summary>
internal sealed class FairFightEntry : LobbyFeature
{
    /// <summary>The last event after whose end the server was asked for the next one.</summary>
    private int askedAfter;

    public override string ButtonId => "fairFightLeaderboard";

    /// <summary>After the lessons, and before the ladder.</summary>
    public override int Order => 90;

    public override bool IsButtonShown =>
        Player.playerDBEntity?.HighestELO >= GameDefinitions.Instance.PVP_FAIR_BATTLE_ELO
        && Player.currentPvPFairFightEvent?.GetState(TimeControl.GetNowTime(), out _)
            is >= EPvPFairEventState.DurringBattlePeriodButNotNow and <= EPvPFairEventState.BattlePeriodFinish;

    public override IEnumerable<TesterButton> TesterButtons => [new("FairFightPanel", static _ => OpenForTesters())];

    /// <summary>After a lost round the battle button leads to the ladder, so the boards lead to the reset.</summary>
    public override void OnClick() => FairFight_LeaderBoardPopup.Open(Player.currentPvPFairFightEvent is { EventIsFightable: true } ? OpenPanel : null);

    public override void OnShow(MainPanel lobby)
    {
        if (Player.playerDBEntity?.HighestELO >= GameDefinitions.Instance.PVP_FAIR_BATTLE_ELO)
            new GetCurrentPvPFairDataInfoRequestAndResponseHandler(null).Send();
    }

    public override bool TryStartBattle()
    {
        if (StartPvPFairBattleGOP.IsOpenTo(Player))
        {
            OpenPanel();
            return true;
        }
        // The week has changed while the lobby was open: the next one may have begun already.
        if (Player.currentPvPFairFightEvent is not { } last || last.key == askedAfter
            || last.GetState(TimeControl.GetNowTime(), out _) != EPvPFairEventState.AfterEventFinish) return false;
        askedAfter = last.key;
        new GetCurrentPvPFairDataInfoRequestAndResponseHandler(static _ =>
        {
            if (MainPanel.Loaded is { IsOpen: true } lobby) lobby.Onclick_Battle();
        }) { BlocksInput = true }.Send();
        return true;
    }

    private static void OpenPanel()
    {
        Screens.GetPanel<PvPFairMatchMakingPanel>().SetData(Player.currentPvPFairFightEvent);
        Screens.ShowPanel<PvPFairMatchMakingPanel>();
    }

    /// <summary>Whatever the player's rating and the event's hours.</summary>
    private static void OpenForTesters() => new GetCurrentPvPFairDataInfoRequestAndResponseHandler(static answer =>
    {
        if (answer.currentMain is null) Screens.ShowErrorMessage(GameOPResultCode.PvPFairFight_EventClose, 1.5f);
        else Screens.ClosePopupDirectly<TestFunctionPopup>(OpenPanel);
    }).Send();
}
