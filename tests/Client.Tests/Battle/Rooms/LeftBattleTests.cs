/*
 * Checks that a player gets out of a battle cleanly, however it ends: by giving up, falling,
 * missing the end, breaking off or finding no room. Each test starts a server with TestGame and
 * plays through Fighter or a launched client. It then compares what the screen shows with what the
 * server knows, for which RoomOf asks the server whether the player still has a room. Several
 * cases also cut the link at a chosen event to show that the way out survives it.
 */
using System.Runtime.CompilerServices;
using Engine;
using Morvia.Game.Entity;
using Relay;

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
        // Plays at least 4 battles and goes on until two in a row leave the same number of
        // objects, or 10 are reached.
        do left.Add((PlayBattle(ann), ann.Player.Host.World.AllObjects(includeInactive: true).Count()));
        while (left.Count < LeastBattles || (left.Count < MostBattles && left[^2].Objects != left[^1].Objects));

        // The second collection takes what was kept only until its finalizer had run.
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        // The last battle is left out, as the client may still hold on to it until the next one
        // begins.
        Assert.DoesNotContain(left.SkipLast(1), static one => one.Battle.IsAlive);
        // The loop can also end at its upper limit, so the equal counts have to be checked here.
        Assert.Equal(left[^2].Objects, left[^1].Objects);
    }

    [Fact]
    public void APlayerWhoMissesTheEndOfABattleIsFreeForTheNext()
    {
        using var game = new TestGame();
        var ann = new Fighter(game.LogIn()).Search();
        using var rival = new TestFighter(game.Server, game.Server.LogIn()).Search();
        Fighter.PlayUntil(() => ann.IsAsked || rival.HasTurn, ann);
        // The client starts anew in the middle of the battle, while the server still keeps its
        // room.
        ann.Player.Restart();
        Assert.NotNull(RoomOf(game, ann));

        // The rival's leaving ends the battle while the restarted client isn't back in it.
        rival.Client.Do(new PlayerLeaveBattleRoomRequest());
        ann.Player.WaitForAnswers();
        Assert.Null(RoomOf(game, ann));
        ann.Player.Do(static () => PendingBattleGains.Instance.ApplyAll());
    }

    /// <param name="lost">The link breaks at the first of these events: before the player leaves, afterwards, or never.</param>
    [Theory]
    [InlineData(null)]
    [InlineData(RelayEventCode.BattlePlayerInputEvent)]
    [InlineData(RelayEventCode.FinishBattleEvent)]
    public void WhoeverGivesUpInAPartyIsOutOfItAtOnce(RelayEventCode? lost)
    {
        using var game = new TestGame();
        var ann = new Fighter(game.LogIn()).Search(EGameMode.MultiPlayer_FFA_Connect);
        Fighter.PlayUntil(() => ann.IsAsked, ann);
        HashSet<int> cuts = [];
        // Add is true only the first time, so the link breaks once and the repeated event gets
        // through. With null no code matches and nothing is cut.
        ann.Player.Links.CutWhen = (kind, part) => kind == PartKind.Event && part.Code == (int?)lost && cuts.Add(part.Code);
        // Opens the options, gives up and confirms.
        foreach (var button in (string[])["Btn_option/ButtonAnimationComponent", "btn_Concede", "btnR"])
        {
            ann.Player.Host.Click(button);
            ann.Player.Host.Wait(0.5);
        }
        ann.Player.Host.WaitUntil(() => ann.SeesResult, "the standings so far", mostFrames: 60 * 60);
        // Makes sure that the cut really happened in the cases that ask for one.
        Assert.Equal(lost is not null, cuts.Count > 0);
        Assert.False(ann.Player.Read(static () => OverlapUIManager.Instance.IsPanelExistAndShow<InGameConnectIssuePanel>(EUIPanelType.Bar)));
        // The others play on, but the server must no longer count this player as part of the room.
        Assert.Null(RoomOf(game, ann));
        ann.LeaveResult();
    }

    /// <param name="lost">The link breaks at the first of these events after the player has chosen to leave.</param>
    [Theory]
    [InlineData(null)]
    [InlineData(RelayEventCode.BattlePlayerInputEvent)]
    [InlineData(RelayEventCode.FinishBattleEvent)]
    public void WhoeverFallsBeforeTheirAllyAndLeavesHasLost(RelayEventCode? lost)
    {
        using var game = new TestGame();
        var ann = new Fighter(game.LogIn()).Search(EGameMode.MultiPlayerTest);
        ann.Player.Host.WaitUntil(() => RoomOf(game, ann) is not null, "the room");
        var begun = game.Server.Now;
        // With 1 life against 100000 the player falls first and the ally is still standing.
        game.Server.SetLives(ann.Player.Key, own: 1, others: 100_000);
        Fighter.PlayUntil(() => ann.Battle?.GetSelfPlayerBase() is { status: EPlayerStatus.Death }, ann);
        HashSet<int> cuts = [];
        // Set only after the fall, so that inputs from earlier in the battle don't use up the
        // single cut.
        ann.Player.Links.CutWhen = (kind, part) => kind == PartKind.Event && part.Code == (int?)lost && cuts.Add(part.Code);
        // Two clicks are enough here: a fallen player isn't asked to confirm.
        foreach (var button in (string[])["Btn_option/ButtonAnimationComponent", "btn_Concede"])
        {
            ann.Player.Host.Click(button);
            ann.Player.Host.Wait(0.5);
        }
        ann.Player.Host.WaitUntil(() => ann.SeesResult, "the result");
        Assert.Equal(lost is not null, cuts.Count > 0);
        Assert.All(ann.Result!.loseObjects, static part => Assert.True(part.Active));
        // The time shown must match the server's clock since the room was found, give or take 3
        // seconds.
        Assert.Equal((game.Server.Now - begun).TotalSeconds, ann.TimeShown, 3.0);
        ann.LeaveResult();
    }

    [Fact]
    public void ABattleThatIsBrokenOffTakesItsExplanationsAlong()
    {
        using var game = new TestGame();
        var ann = new Fighter(game.Launch(AccountStage.WeekOld)).Search();
        Fighter.PlayUntil(() => ann.IsAsked, ann);
        var card = ann.Player.Read(() => ann.Battle!.GetInputPanel()!.handPanelV3.currentHandCards.Values[0].Object);
        // Right-clicking a card in the hand opens its explanation, which then lies over the battle
        // as it is broken off.
        ann.Player.Run(() => ann.Player.Host.RightClick(HeadlessHost.MiddleOf(card)));
        ann.Player.Host.WaitUntil(IsExplained, "the card is explained");

        ann.Player.Do(static () => BattleBridgeController.Instance.BreakOff());
        ann.Player.WaitFor<MainPanel>();
        Assert.False(IsExplained());

        bool IsExplained() => ann.Player.Host.World.FindComponent<BattlePopupInfoPanel>() is { AnyPanelActivated: true };
    }

    [Fact]
    public void ABattleThatNoRoomKnowsLeadsBackToTheLobby()
    {
        using var game = new TestGame();
        var ann = game.Launch(AccountStage.WeekOld);
        var setting = BattleSetting.GetFakeData(EBattleConnectionType.Online, arenaLevel: 1, EArenaType.Standard);
        // The server has opened no room with this number, so the client is sent into a battle that
        // can't be joined.
        setting.roomId = 4711;
        setting.playerInfoList[0].playerAccountId = ann.Key;
        game.Server.Run(() => game.Server.Server.Send(ann.Key, new StartAIvsAIMatchmakingEvent(GameOPResultCode.Success, setting)));
        ann.WaitFor(static () => ClientBattleControllerBase.Instance is not null, "the battle that nobody plays");
        // The client has to say so in a bar with one button, which leads to the lobby.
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
        // The calls below use the static managers directly, so they must run inside this client's
        // world.
        using (ann.Host.World.Enter())
        {
            OverlapUIManager.Instance.SaveComebackUIPanel();
            var result = OverlapUIManager.Instance.PopupDirectly<CreditsPopup>()!;
            BattleBridgeController.Instance.FinishBattle(result, ShowStory, showMainImmediately: true);
        }
        // Escape may only be pressed once the next screen is on top, or it would go to the result.
        ann.WaitFor(() => ann.Read(static () => OverlapUIManager.Instance) is { currentPanel.IsShow: true } screens && screens.GetTopUI() == next, next);
        ann.Host.PressBack();
        ann.Host.Wait(1);
        Assert.Equal(top, ann.Read(static () => OverlapUIManager.Instance.GetTopUI()));

        void ShowStory()
        {
            if (storyStage is not null) PvEStoryModePanel.ShowTutorialPopup(CampaignExcelManager.Instance.GetDataByID(storyStage)!);
        }
    }

    /// <summary>
    /// Runs on the server's side and gives null for a player who is in no room.
    /// </summary>
    private static BattleRoom? RoomOf(TestGame game, Fighter fighter) =>
        game.Server.Run(() => game.Server.Get<BattleRooms>().RoomOf(fighter.Player.Key));

    /// <summary>
    /// Kept out of line so that no local of the caller's frame holds the battle; otherwise the weak
    /// reference could stay alive through the test itself.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference PlayBattle(Fighter fighter)
    {
        fighter.Search();
        Fighter.PlayUntil(() => fighter.IsAsked, fighter);
        var battle = fighter.Battle!;
        var seat = battle.GetSelfPlayerBase()!.playerIndex;
        // Concedes through the input handler and not the menu, which keeps the battle short.
        fighter.Player.Do(() => battle.playerInputs[seat].handler!.Concede(seat, EConcedeAction.WantToConcede, out _));
        Fighter.PlayUntil(() => fighter.SeesResult, fighter);
        fighter.LeaveResult();
        return new WeakReference(battle);
    }
}
