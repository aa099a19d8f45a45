/*
 * Checks how a battle's end reaches the screen: by a decided game, by a player leaving, or by
 * conceding. Most tests show an action to its report and then look at the popup, the camera or the
 * tokens. Those where the report may be missing or is not the point call Board.Perform directly.
 * Leave is the shared way for the player at this device to go, and the board's IsOnline decides
 * whether a result from the server is awaited.
 */
namespace ZarnGame;

public sealed class EndingTests : ShownActions
{
    [Fact]
    public void TheResultTakesThePlaceOfTheStage()
    {
        var isOver = false;
        // Set before the action, as the handler may call it while the ending is shown.
        Board.OnGameOverDelegate = (_, _) => isOver = true;
        Show(new GameOverDA(winnerRace: 0, isTimeUp: false, isSurrender: false, isForceByServer: false));

        Assert.True(Assert.IsType<BattleResultPopup>(Manager.currentPopup).postBar.IsShow);
        Assert.True(isOver);
        // The stage's camera is checked a second later, when the result has had time to cover it.
        Host.Wait(1);
        Assert.False(Board.battleCamera.Enabled);
        Assert.False(Manager.IsPanelExistAndShow<GameOverBar>());
    }

    [Fact]
    public void WhoeverHasASlotIsSeenAtTheEnd()
    {
        var (winner, loser) = (Board.GetCharacter(0)!, Board.GetCharacter(1)!);
        var slot = Board.runtimeModel.players[0].currentSlot!;
        // Hides both tokens in different ways, the winner by an action and the loser through its
        // rig, so SetWinner has to undo both.
        Show(new DisapearDA(0, slot.x, slot.y, 0, 0, EDirection.Up, isSkill: false, shouldShowDest: true, ""));
        loser.SetCharAndBuffRigVisible(false);
        DisplayerHandler.Instance.SetWinner(Board, winnerRace: 0);
        Assert.True(winner.animator!.Object.ActiveInHierarchy);
        Assert.True(loser.animator!.Object.ActiveInHierarchy);

        // A player who died earlier has left the board.
        Show(new TeleportToPosAndHideDA(1, TeleportToPosAndHideDA.Nowhere, TeleportToPosAndHideDA.Nowhere, EDirection.Up));
        DisplayerHandler.Instance.SetWinner(Board, winnerRace: 0);
        Assert.False(loser.animator.Object.ActiveInHierarchy);
    }

    /// <summary>Nothing that the slot does is shown after the last blow.</summary>
    [Fact]
    public void TheVeilOfASlotGoesWhenItsBlowEndsTheBattle()
    {
        Show(new ShowOrHideBlackBackDA(isShow: true));
        var veil = DisplayerHandler.Instance.displayerParent.Object.GetComponentInChildren<BlackBackItemController>()!;
        // Performed without waiting for a report, because only the state one second later matters.
        Board.Perform(new GameOverDA(winnerRace: 0, isTimeUp: false, isSurrender: false, isForceByServer: false), static _ => { });
        Host.Wait(1);
        Assert.True(Manager.IsPanelExistAndShow<GameOverBar>());
        // The variable is never reassigned, so this relies on an == that counts a destroyed object
        // as null.
        Assert.True(veil == null);
    }

    [Theory]
    [InlineData(2.5, true)]
    [InlineData(99, false)]
    public void TheServerHasSevenSecondsToTellTheResult(double answer, bool isInTime)
    {
        Board.IsOnline = true;
        Leave();
        Host.Wait(Math.Min(answer, 6.5));
        Assert.Null(Board.LostConnection);
        // Left unset in the late case, which must end in a lost connection instead of the result
        // popup.
        if (isInTime) Board.finishBattleEvent = SampleResults.Conclusion();
        Host.Wait(1);
        Assert.Equal(isInTime ? null : GameOPResultCode.Disconnect_WaitForEventAfterBattle, Board.LostConnection);
        Assert.Equal(isInTime, Manager.currentPopup is BattleResultPopup { postBar.IsShow: false, resultRoot.Active: true });
    }

    /// <summary>A report would let the battle play on behind the result.</summary>
    [Fact]
    public void NothingIsShownToAPlayerWhoHasLeft()
    {
        var reports = 0;
        Leave(() => reports++);
        // Waits past the watch's patience, since a report forced by the watch would come only
        // then.
        Host.Wait(ReportWatch.Patience + 2);
        Assert.IsType<BattleResultPopup>(Manager.currentPopup);
        Assert.Equal(0, reports);
    }

    [Fact]
    public void APlayerWhoLeavesEndsNothingForTheOthers()
    {
        Show(new PlayerLeaveDA("somebody else"));
        Assert.Null(Manager.currentPopup);
    }

    [Fact]
    public void WhoGivesUpIsNamedAndLookedAt()
    {
        var before = Board.battleCamera.OrthographicSize;
        // Preparing to concede must leave the camera alone; the confirmed one, with animation,
        // zooms to 0.6 of the size.
        Show(new ConcedeDA(1, EConcedeStatus.PrepareToConcede, isPlayAnimation: false));
        Assert.Equal(before, Board.battleCamera.OrthographicSize);
        Show(new ConcedeDA(1, EConcedeStatus.ConcedeConfirm, isPlayAnimation: true));
        Host.Wait(1);
        Assert.Equal(0.6f * before, Board.battleCamera.OrthographicSize, 0.01f);
    }

    /// <summary>
    /// Uses Perform, as Show would fail when no report comes, which is what some callers expect.
    /// </summary>
    private void Leave(Action? onReport = null) =>
        Board.Perform(new PlayerLeaveDA(Board.GetSelfPlayerBase()!.info.playerAccountId), _ => onReport?.Invoke());
}
