namespace ZarnGame;

public sealed class EndingTests : ShownActions
{
    [Fact]
    public void TheResultTakesThePlaceOfTheStage()
    {
        var isOver = false;
        Board.OnGameOverDelegate = (_, _) => isOver = true;
        Show(new GameOverDA(winnerRace: 0, isTimeUp: false, isSurrender: false, isForceByServer: false));

        Assert.True(Assert.IsType<BattleResultPopup>(Manager.currentPopup).postBar.IsShow);
        Assert.True(isOver);
        Host.Wait(1);
        Assert.False(Board.battleCamera.Enabled);
        Assert.False(Manager.IsPanelExistAndShow<GameOverBar>());
    }

    [Theory]
    [InlineData(2.5, true)]
    [InlineData(99, false)]
    public void TheServerHasSevenSecondsToTellTheResult(double answer, bool isInTime)
    {
        Board.IsOnline = true;
        var reports = 0;
        Board.Perform(new PlayerLeaveDA(Board.GetSelfPlayerBase()!.info.playerAccountId), _ => reports++);
        Host.Wait(Math.Min(answer, 6.5));
        Assert.Equal((null, 0), (Board.LostConnection, reports));
        if (isInTime) Board.finishBattleEvent = SampleResults.Conclusion();
        Host.Wait(1);
        Assert.Equal((isInTime ? null : GameOPResultCode.Disconnect_WaitForEventAfterBattle, isInTime ? 1 : 0), (Board.LostConnection, reports));
        Assert.Equal(isInTime, Manager.currentPopup is BattleResultPopup { postBar.IsShow: false, resultRoot.Active: true });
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
        Show(new ConcedeDA(1, EConcedeStatus.PrepareToConcede, isPlayAnimation: false));
        Assert.Equal(before, Board.battleCamera.OrthographicSize);
        Show(new ConcedeDA(1, EConcedeStatus.ConcedeConfirm, isPlayAnimation: true));
        Host.Wait(1);
        Assert.Equal(0.6f * before, Board.battleCamera.OrthographicSize, 0.01f);
    }
}
