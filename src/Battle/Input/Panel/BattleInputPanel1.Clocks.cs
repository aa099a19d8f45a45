using Engine;

namespace ZarnGame.Battle;

// The time of a turn, and players who take long.
public partial class BattleInputPanel1
{
    private const float SecondsToRead = 4;

    [NotCopied] private ClientDataController? friends;

    /// <summary>The current player's block.</summary>
    private BattlePlayerInfoPanel_Base? CurrentBlock =>
        inputExecutor is null ? null : playerInfoRootPanel.playerInfoPanels.GetValueOrDefault(RuntimeModel.currentPlayerIndex);

    /// <summary>The own time has run out.</summary>
    public void WhenTimesUp()
    {
        if (inputExecutor is null || !IsOwnTurn) return;
        SetStateWithType(EBattlePanelState.Block);
        bottomArea.SetSingleState(EBattleBState.PlayerBlock);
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

    private void StartClocks()
    {
        var dice = bottomArea.diceArea;
        dice.selfTimer.Del_WhenTimesUp = WhenTimesUp;
        dice.selfTimer.Del_AfterTimeThreshold1 = dice.enemyTimer.Del_AfterTimeThreshold1 = ShowThinkingDialog;
        friends = ClientDataController.Instance;
        friends.Changed += OnPlayerChanged;
    }

    protected override void OnDestroyed()
    {
        if (friends is not null) friends.Changed -= OnPlayerChanged;
    }

    private void OnPlayerChanged(PlayerChange change)
    {
        if (change.HasFlag(PlayerChange.Friends)) TellWhoIsAway();
    }

    /// <summary>Tells who has lost the connection since the last call, and who is back. Nobody waits for a player who is out.</summary>
    private void TellWhoIsAway()
    {
        foreach (var block in playerInfoRootPanel.playerInfoPanels.Values)
        {
            var info = block.ownerPlayer.info;
            if (block.isAway == IsAway(info.playerAccountId) || block.ownerPlayer.status is EPlayerStatus.Death) continue;
            block.isAway = !block.isAway;
            block.CloseThinking();
            if (block.isAway && block == CurrentBlock) block.ShowThinking();
            var text = Localizer.GetLocalization("BattlePlayerInfoPanel", block.isAway ? "HasGone" : "IsBack");
            OverlapUIManager.Instance.ShowLifeTimeMessage(string.Format(text, Text.Escape(info.playerAccountName)), SecondsToRead);
        }
    }

    /// <summary>Called when the current player has been idle for a while. One knows oneself that one is thinking.</summary>
    private void ShowThinkingDialog()
    {
        // After a reconnect, the battle's new panel has heard of no change yet.
        TellWhoIsAway();
        if (!IsOwnTurn && CurrentBlock is { } block) block.ShowThinking();
    }

    /// <summary>The room doesn't tell when a rival's connection breaks, but the friend list does.</summary>
    private static bool IsAway(string playerKey) =>
        ClientDataController.Instance.fromServerData.playerData.friendStatus?.GetValueOrDefault(playerKey)?.tinyData?.playerStatus == PeerCurrentStatus.Offline;
}
