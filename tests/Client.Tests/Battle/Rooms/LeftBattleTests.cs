using System.Runtime.CompilerServices;
using Morvia.Game.Entity;

namespace ZarnGame;

public sealed class LeftBattleTests
{
    /// <summary>The first battles fill caches that stay; how many it takes depends on what happens in them.</summary>
    private const int LeastBattles = 4, MostBattles = 10;

    [Fact]
    public void BattlesLeaveNothingBehind()
    {
        using var game = new TestGame();
        var ann = new Fighter(game.LogIn(AccountStage.WeekOld));
        List<(WeakReference Battle, int Objects)> left = [];
        do left.Add((PlayBattle(ann), ann.Player.Host.World.AllObjects(includeInactive: true).Count()));
        while (left.Count < LeastBattles || (left.Count < MostBattles && left[^2].Objects != left[^1].Objects));

        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        Assert.DoesNotContain(left.SkipLast(1), static one => one.Battle.IsAlive);
        Assert.Equal(left[^2].Objects, left[^1].Objects);
    }

    [Fact]
    public void APlayerWhoMissesTheEndOfABattleIsFreeForTheNext()
    {
        using var game = new TestGame();
        var ann = new Fighter(game.LogIn()).Search();
        using var rival = new TestFighter(game.Server, game.Server.LogIn()).Search();
        Fighter.PlayUntil(() => ann.IsAsked || rival.HasTurn, ann);
        ann.Player.Restart();
        Assert.NotNull(RoomOfAnn());

        rival.Client.Do(new PlayerLeaveBattleRoomRequest());
        ann.Player.WaitForAnswers();
        Assert.Null(RoomOfAnn());
        ann.Player.Do(static () => PendingBattleGains.Instance.ApplyAll());

        BattleRoom? RoomOfAnn() => game.Server.Run(() => game.Server.Get<BattleRooms>().RoomOf(ann.Player.Key));
    }

    [Fact]
    public void WhoeverGivesUpInAPartyIsOutOfItAtOnce()
    {
        using var game = new TestGame();
        var ann = new Fighter(game.LogIn()).Search(EGameMode.MultiPlayer_FFA_Connect);
        Fighter.PlayUntil(() => ann.IsAsked, ann);
        foreach (var button in (string[])["Btn_option/ButtonAnimationComponent", "btn_Concede", "btnR"])
        {
            ann.Player.Host.Click(button);
            ann.Player.Host.Wait(0.5);
        }
        ann.Player.Host.WaitUntil(() => ann.SeesResult, "the standings so far", mostFrames: 60 * 60);
        ann.LeaveResult();
    }

    [Fact]
    public void ABattleThatNoRoomKnowsLeadsBackToTheLobby()
    {
        using var game = new TestGame();
        var ann = game.Launch(AccountStage.WeekOld);
        var setting = BattleSetting.GetFakeData(EBattleConnectionType.Online, arenaLevel: 1, EArenaType.Standard);
        setting.roomId = 4711;
        setting.playerInfoList[0].playerAccountId = ann.Key;
        game.Server.Run(() => game.Server.Server.Send(ann.Key, new StartAIvsAIMatchmakingEvent(GameOPResultCode.Success, setting)));
        ann.WaitFor(static () => ClientBattleControllerBase.Instance is not null, "the battle that nobody plays");
        ann.Host.Click(ann.WaitFor<OneButtonBar>().btn.Object);
        ann.WaitFor<MainPanel>();
        ann.WaitForAnswers();
    }

    [Theory]
    [InlineData(null, nameof(MainPanel), nameof(MainPanel))]
    [InlineData("Story_1_1", nameof(PvEStoryModePanel), nameof(StoryModeCharPagePopup))]
    public void ASecondEscapeOnAResultDoesNothingToTheScreenAfterIt(string? storyStage, string next, string top)
    {
        using var game = new TestGame();
        var ann = game.LogIn(AccountStage.WeekOld);
        using (ann.Host.World.Enter())
        {
            OverlapUIManager.Instance.SaveComebackUIPanel();
            var result = OverlapUIManager.Instance.PopupDirectly<CreditsPopup>()!;
            BattleBridgeController.Instance.FinishBattle(result, ShowStory, showMainImmediately: true);
        }
        ann.WaitFor(() => ann.Read(static () => OverlapUIManager.Instance) is { currentPanel.IsShow: true } screens && screens.GetTopUI() == next, next);
        ann.Host.PressBack();
        ann.Host.Wait(1);
        Assert.Equal(top, ann.Read(static () => OverlapUIManager.Instance.GetTopUI()));

        void ShowStory()
        {
            if (storyStage is not null) PvEStoryModePanel.ShowTutorialPopup(CampaignExcelManager.Instance.GetDataByID(storyStage)!);
        }
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference PlayBattle(Fighter fighter)
    {
        fighter.Search();
        Fighter.PlayUntil(() => fighter.IsAsked, fighter);
        var battle = fighter.Battle!;
        var seat = battle.GetSelfPlayerBase()!.playerIndex;
        fighter.Player.Do(() => battle.playerInputs[seat].handler!.Concede(seat, EConcedeAction.WantToConcede, out _));
        Fighter.PlayUntil(() => fighter.SeesResult, fighter);
        fighter.LeaveResult();
        return new WeakReference(battle);
    }
}
