using System.Numerics;

namespace ZarnGame.Client;

/// <summary>The lobby's battle button and the mini-map beside it.</summary>
internal sealed class BattleEntry : LobbyFeature
{
    private StartMatchButtonPanel? button;
    private MainPanelMiniMap? miniMap;

    /// <summary>New players with a single deck skip the match-making panel, as there is nothing to choose yet.</summary>
    private static bool StartsBattleAtOnce => Player.GetDecksByType(EDeckType.Normal).Count == 1
        && (Player.TryGetCurrentFourCardFreeBattleCustomFightID(out _)
            || Player.playerDBEntity!.WinCount <= GameDefinitions.Instance.PASS_MATCHPANEL_BATTLE_COUNT);

    /// <summary>Last, so that events and lessons can take the battle button over.</summary>
    public override int Order => 100;

    public override void OnLobbyCreated(MainPanel lobby)
    {
        button = lobby.AddWidget<StartMatchButtonPanel>(LobbyPlace.BattleButton);
        button.Onclick_Function = lobby.Onclick_Battle;
        miniMap = lobby.AddWidget<MainPanelMiniMap>(LobbyPlace.MiniMap);
        miniMap.LevelShown += level => button.Destination = EArenaType.Standard.RowOf(level).arenaStyleName;
        miniMap.Click.Add(static () => LobbyFeatures.Open("arenaInfo"));
        BattleBridgeController.Instance.NextGameRequested -= StartNextGame;
        BattleBridgeController.Instance.NextGameRequested += StartNextGame;
    }

    public override void OnShow(MainPanel lobby) => button!.SetIsFairFightTime(StartPvPFairBattleGOP.IsOpenTo(Player));

    public override bool TryStartBattle()
    {
        var panel = PrepareLadder();
        // A deck that can't fight is replaced on the panel.
        if (StartsBattleAtOnce && panel.TryStartBattle()) return true;
        Screens.ShowPanel<DoubleNewMatchMakingPanel>();
        return true;
    }

    public override void OnRatingChanged() => miniMap!.RefreshMap();

    public override void OnRatingRaised(int elo, Vector3? from)
    {
        if (from is { } start) miniMap!.AddELO(elo, start);
        else miniMap!.AddELOImmediate(elo);
    }

    public override void OnLockedButton(string requirement)
    {
        if (requirement == nameof(SystemConstraintExcelEntity.highestELOConstraint)) miniMap!.ShakeTrophy();
    }

    private static void StartNextGame()
    {
        if (Screens.currentPanel is IStartsNextGame panel) panel.DirectlyToNextGame();
        else PrepareLadder().DirectlyToNextGame();
    }

    /// <summary>The panel for a battle on the ladder, which can start one without being shown.</summary>
    private static DoubleNewMatchMakingPanel PrepareLadder()
    {
        var panel = Screens.GetPanel<DoubleNewMatchMakingPanel>();
        panel.SetPanelMode(DoubleNewMatchMakingPanel.MatchMakingPanelMode.Normal);
        panel.Init();
        return panel;
    }
}
