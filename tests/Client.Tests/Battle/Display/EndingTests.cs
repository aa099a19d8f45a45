using Engine;

namespace ZarnGame;

public sealed class EndingTests : ShownActions
{
    [Fact]
    public void TheResultTakesThePlaceOfTheStage()
    {
        SampleResult result = new();
        Board.Result = result;
        var isOver = false;
        Board.OnGameOverDelegate = (_, _) => isOver = true;
        Show(new GameOverDA(winnerRace: 0, isTimeUp: false, isSurrender: false, isForceByServer: false));

        Assert.Equal(["opened", "with bar"], result.Told);
        Assert.True(isOver);
        Assert.False(Board.battleCamera.Enabled);
        Host.Wait(1);
        Assert.False(Manager.IsPanelExistAndShow<GameOverBar>());
    }

    [Theory]
    [InlineData(2.5, true)]
    [InlineData(99, false)]
    public void TheServerHasSevenSecondsToTellTheResult(double answer, bool isInTime)
    {
        SampleResult result = new();
        (Board.Result, Board.IsOnline) = (result, true);
        var reports = 0;
        Board.Perform(new PlayerLeaveDA(Board.GetSelfPlayerBase()!.info.playerAccountId), _ => reports++);
        Host.Wait(Math.Min(answer, 6.5));
        Assert.Equal(("", 0), (Board.LostConnection, reports));
        result.IsConcluded = isInTime;
        Host.Wait(1);
        Assert.Equal((isInTime ? "" : "-3008 WaitForEventAfterBattle", isInTime ? 1 : 0), (Board.LostConnection, reports));
        Assert.Equal(isInTime ? ["opened", "without bar"] : [], result.Told);
    }

    [Fact]
    public void APlayerWhoLeavesEndsNothingForTheOthers()
    {
        SampleResult result = new();
        Board.Result = result;
        Show(new PlayerLeaveDA("somebody else"));
        Assert.Empty(result.Told);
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

    private sealed class SampleResult : IBattleResult
    {
        public List<string> Told { get; } = [];

        public bool IsConcluded { get; set; }

        public void Init(ClientBattleControllerBase controller, GameOverDA? end) => Told.Add("opened");

        public void ShowPostBar(Action onShown)
        {
            Told.Add("with bar");
            onShown();
        }

        public void SkipPostBar() => Told.Add("without bar");
    }
}
