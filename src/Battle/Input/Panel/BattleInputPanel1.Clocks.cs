namespace ZarnGame.Battle;

// The time of a turn, and players who take long.
public partial class BattleInputPanel1
{
    /// <summary>The current player's block.</summary>
    private BattlePlayerInfoPanel_Base? CurrentBlock =>
        inputExecutor is null ? null : playerInfoRootPanel.playerInfoPanels.GetValueOrDefault(RuntimeModel.currentPlayerIndex);

    /// <summary>The own time has run out, for a question or for the turn.</summary>
    public void WhenTimesUp()
    {
        if (inputExecutor is null || !IsOwnTurn) return;
        EndWonderOffer();
        SetStateWithType(EBattlePanelState.Block);
        bottomArea.SetSingleState(EBattleBState.PlayerBlock);
        var isAsked = openQuestion?.State == RuntimeModel.modelState;
        if (isAsked || Executor.controller.battleSetting.turnTimeRule is not BattleSetting_ZorrinMode rule) return;
        CutinManager.Instance.Tell(string.Format(Localizer.GetLocalization("BattleScreen", "TimeIsUp"), rule.reservedTimeFromPlayCard));
    }

    /// <summary>Restarts the idle detection.</summary>
    public void ResetActionTime()
    {
        bottomArea.diceArea.selfTimer.ResetActionTime();
        bottomArea.diceArea.enemyTimer.ResetActionTime();
    }

    public void CloseThinking()
    {
        if (CurrentBlock is { } block) block.CloseThinking();
    }

    /// <summary>Players without a connection are shown as offline, not as thinking.</summary>
    public void MarkAbsentPlayers()
    {
        if (ClientBattleControllerBase.Instance is not { } battle) return;
        foreach (var (index, block) in playerInfoRootPanel.playerInfoPanels)
        {
            var isAway = battle.AbsentPlayers.Contains(index);
            if (block.isAway == isAway) continue;
            block.isAway = isAway;
            block.CloseThinking();
            if (isAway && block == CurrentBlock) block.ShowThinking();
        }
    }

    private void StartClocks()
    {
        var dice = bottomArea.diceArea;
        dice.selfTimer.Del_WhenTimesUp = WhenTimesUp;
        dice.selfTimer.Del_AfterTimeThreshold1 = dice.enemyTimer.Del_AfterTimeThreshold1 = ShowThinkingDialog;
    }

    private static void EndWonderOffer()
    {
        if (OverlapUIManager.Instance.ClosePopupDirectly<BattleWonderBuildPanel>() is null) return;
        CutinManager.Instance.Tell(Localizer.GetLocalization("BattleScreen", "NothingBuilt"));
    }

    /// <summary>Called when the current player has been idle for a while. One knows oneself that one is thinking.</summary>
    private void ShowThinkingDialog()
    {
        // The blocks can be newer than the news.
        MarkAbsentPlayers();
        if (!IsOwnTurn && CurrentBlock is { } block) block.ShowThinking();
    }
}
