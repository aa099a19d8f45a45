/*
 * Drives whole clients and a server, held together by one TestGame, through searches, cut links,
 * restarts and results. A Fighter plays for a client: Search asks for a battle, PlayUntil plays
 * for the fighters it is given until a condition holds, and LeaveResult closes the end. A
 * TestFighter works on a server connection instead, as a rival or as the same account on another
 * device. Tests that disturb a running battle first play until somebody has a turn, so that there
 * is a battle to come back to.
 */
using Engine;
using Morvia.Game.EntityData;
using Relay;

namespace ZarnGame;

/// <summary>Real clients against the real server, from the search to the stored result.</summary>
public sealed class OnlineBattleTests
{
    [Theory]
    [InlineData(null)]
    [InlineData(LinkProtocol.Tcp)]
    [InlineData(LinkProtocol.Udp)]
    public void ALonePlayerMeetsAComputerAccountAndKeepsTheResult(LinkProtocol? network)
    {
        using var game = new TestGame(network);
        var ann = new Fighter(game.LogIn(AccountStage.WeekOld));
        // Read before the search, because the battle changes the stored account and the end is
        // measured against these values.
        var before = ann.Player.Stored.playerDBEntity!;
        ann.Search();
        Fighter.PlayUntil(() => ann.SeesResult, ann);

        // The shown change has to fit the store at both ends: it begins at the ELO from before the
        // battle, and the ELO it leads to must be there after the restart.
        var change = ann.Result!.finishBattleEvent.EloChangeOf(ann.Player.Key)!;
        Assert.Equal(before.ELO, change.originElo);
        ann.Player.Host.Click("History");
        ann.Player.Host.Wait(0.5);
        ann.Player.Host.Click("CloseHistory");
        ann.Player.Host.Wait(0.5);
        Assert.False(ann.Player.Host.IsShown("CloseHistory"));
        ann.LeaveResult();
        Assert.Null(ann.Battle);
        game.Restart();
        var after = ann.Player.Data.playerDBEntity!;
        Assert.Equal((before.TotalPlayCount + 1, change.afterElo, -1), (after.TotalPlayCount, after.ELO, after.RoomID));
    }

    [Theory]
    [InlineData(null)]
    [InlineData(LinkProtocol.Tcp)]
    [InlineData(LinkProtocol.Udp)]
    public void TwoClientsPlayThroughACutLinkAndRestartsOfEitherSide(LinkProtocol? network)
    {
        using var game = new TestGame(network);
        var (ann, ben) = (new Fighter(game.LogIn()), new Fighter(game.LogIn()));
        ann.Search();
        ben.Search();
        Fighter.PlayUntil(() => ann.Turn == 2, ann, ben);
        // If each had met a computer account instead, the rest would never test two clients in one
        // room.
        Assert.Contains(ann.Battle!.battleSetting.playerInfoList, info => info.playerAccountId == ben.Player.Key);

        // Three disturbances follow one another: Ann's link is cut in turn 2, Ben's program
        // restarts in turn 3 and the server in turn 4. The old battle is kept to compare by
        // reference, since a resume makes a new object.
        var cutOff = ann.Battle;
        ann.Player.CutLink();
        Fighter.PlayUntil(() => ann.Turn == 3, ann, ben);
        Assert.NotSame(cutOff, ann.Battle);
        ben.Player.Restart();
        // After a restart the way back leads through the login, so it takes this call. After the
        // cut link PlayUntil alone was enough.
        ben.ResumeAfterLogin();
        Fighter.PlayUntil(() => ben.Turn == 4, ann, ben);
        game.RestartServer();
        Fighter.PlayUntil(() => ann.SeesResult && ben.SeesResult, ann, ben);

        // Each client came here by its own way, Ann by a cut link and Ben by a restart, so equal
        // states show that neither resume lost or doubled an input.
        Assert.Equal(Fighter.StateOf(ann.Battle!.runtimeModel), Fighter.StateOf(ben.Battle!.runtimeModel));
        // The clock has never had to act: after each resume the players could click again.
        Assert.DoesNotContain(ann.Battle.pastPIAQueue, static input => input is RollDicePIAction { isServerForceAction: true });
        ann.LeaveResult();
        ben.LeaveResult();
        game.Restart();
        // The resumes must not count as further battles, so both stand at one.
        Assert.Equal((1, 1), (ann.Player.Data.playerDBEntity!.TotalPlayCount, ben.Player.Data.playerDBEntity!.TotalPlayCount));
    }

    [Fact]
    public void WhoRunsOutOfTimeLearnsWhyTheirTurnsGetShorter()
    {
        // 60 * 90 = 5400 frames, which is 90 seconds at 60 frames each. The wait fails if the
        // clock still runs after that.
        const int FramesOfLongestTurn = 60 * 90;
        using var game = new TestGame();
        var ann = new Fighter(game.LogIn());
        ann.Search();
        // Stops as soon as Ann has to decide. Nobody clicks for her afterwards, so her clock can
        // run down.
        Fighter.PlayUntil(() => ann.IsAsked, ann);
        var host = ann.Player.Host;
        var clock = host.Find<BattleInputPanel1>().bottomArea.diceArea.selfTimer;
        host.WaitUntil(() => clock.TimeLeft == 0, "the end of the time", FramesOfLongestTurn);
        // The server doesn't throw for a player whose clock still runs.
        Assert.IsNotType<RollDicePIAction>(ann.Battle!.pastPIAQueue.Last());

        const string news = "Time is up! Each card you play adds 5 seconds to your next turn.";
        // The news may come some time after the clock has reached zero, and its panel may not
        // exist until then, so a missing panel only means to wait on.
        host.WaitUntil(
            () => host.World.FindComponent<Multi_NewCutInPanel>() is { } rows && rows.cutInList.Exists(static row => row.contentText.Content == news),
            "the news");
    }

    [Fact]
    public void WhoeverGivesUpInTheRivalsTurnLosesAtOnce()
    {
        using var game = new TestGame();
        var (ann, ben) = (new Fighter(game.LogIn()), new Fighter(game.LogIn()));
        ann.Search();
        ben.Search();
        // It is Ann's turn now, so Ben gives up while he has nothing to decide.
        Fighter.PlayUntil(() => ann.IsAsked, ann, ben);
        var host = ben.Player.Host;
        host.Click("Btn_option/ButtonAnimationComponent");
        ben.Player.WaitFor<BattleOptionPanel>();
        host.Click("btn_Concede");
        host.Wait(0.5);
        host.Click("btnR");
        // Nobody plays during this wait, so the end has to come from Ben's giving up alone.
        // PlayUntil follows only afterwards, to bring both to the result.
        ann.Player.Host.WaitUntil(() => ann.Battle!.IsEnding, "the end");

        Fighter.PlayUntil(() => ann.SeesResult && ben.SeesResult, ann, ben);
        // Read asks inside Ben's client, where the static Instance means his battle and not Ann's.
        // The index is then used in Ann's model, as both sides number the players alike.
        var loser = ben.Player.Read(static () => ClientBattleControllerBase.Instance!.GetSelfPlayerBase()!.playerIndex);
        // Ben has no life left, and the turn count is still 1: no further turn began before the
        // end.
        Assert.Equal((0, 1), (ann.Battle!.dataModel.players[loser].currentLife, ann.Battle.dataModel.turnCount));
        ann.LeaveResult();
        ben.LeaveResult();
    }

    /// <summary>It ends alike with a delay of 300 ms, too, but takes seven minutes.</summary>
    [Fact]
    public void ABattleOverAPoorConnectionEndsAlikeOnBothSides()
    {
        // On average one part in five is lost, so the inputs arrive only if they are sent again.
        using var game = new TestGame(LinkProtocol.Udp, faults: new LinkFaults(ShareLost: 0.2, Delay: TimeSpan.FromMilliseconds(10)));
        var (ann, ben) = (new Fighter(game.LogIn()).Search(), new Fighter(game.LogIn()).Search());
        Fighter.PlayUntil(() => ann.SeesResult && ben.SeesResult, ann, ben);

        Assert.Equal(Fighter.StateOf(ann.Battle!.dataModel), Fighter.StateOf(ben.Battle!.dataModel));
        // Different inputs could still lead to equal states, so the logs of the inputs are
        // compared too, in their order.
        Assert.Equal(ann.Battle.pastPIAQueue.Select(static input => input.GetPIALog()), ben.Battle.pastPIAQueue.Select(static input => input.GetPIALog()));
        ann.LeaveResult();
        ben.LeaveResult();
    }

    [Fact]
    public void ARepeatedInputIsDroppedAndAGapResumesTheRoom()
    {
        using var game = new TestGame();
        var ann = new Fighter(game.LogIn()).Search();
        Fighter.PlayUntil(() => ann.IsAsked, ann);
        // The object itself tells later what happened: the same one means that the client played
        // on, another one that it resumed the room.
        var battle = ann.Battle!;
        var (last, state) = (battle.pastPIAQueue.Last().piaIndex, Fighter.StateOf(battle.dataModel));

        // If the last index is 7, a second 7 is a repetition and must change nothing. A 9 leaves
        // out 8, so the client can't go on from its own state and has to resume.
        Receive(last);
        Assert.Equal((battle, state), (ann.Battle, Fighter.StateOf(battle.dataModel)));
        Receive(last + 2);
        Assert.NotSame(battle, ann.Battle);
        // The made-up throw must not have been played: the room comes back in the state from
        // before it.
        Assert.Equal(state, Fighter.StateOf(ann.Battle!.runtimeModel));
        Assert.True(ann.IsAsked);
        // The resume is over, so the panel about the connection must not stay on the screen.
        Assert.False(ann.Player.Read(static () => OverlapUIManager.Instance.IsPanelExistAndShow<InGameConnectIssuePanel>(EUIPanelType.Bar)));

        // Hands the client an input directly, as if the server had sent it. The half second leaves
        // it time to resume the room if it wants to.
        void Receive(int index)
        {
            var input = new RollDicePIAction(battle.runtimeModel.currentPlayerIndex) { piaIndex = index };
            ann.Player.Do(() => BattleBridgeController.Instance.OnRecieve_BattlePlayerInputEvent(new(input)));
            ann.Player.Host.Wait(0.5);
        }
    }

    [Fact]
    public void ASearchCanBeCancelledAndOneFromInsideARoomLeadsBackIntoIt()
    {
        using var game = new TestGame();
        var ann = new Fighter(game.LogIn()).Search();
        ann.Player.Host.Wait(1);
        ann.Player.Do(static () => ConnectionController.Instance.SendCancelMatchRequest());
        // A lone search leads to a battle with a computer account after a while. Checked at once,
        // the missing battle would prove nothing, so the wait gives one time to come.
        ann.Player.Host.Wait(12);
        Assert.Null(ann.Battle);

        ann.Search();
        Fighter.PlayUntil(() => ann.IsAsked, ann);
        var room = ann.Battle!.battleSetting.roomId;
        ann.Player.Restart();
        // Ann searches here instead of resuming. She has to land in the room that she left, not in
        // a second one.
        ann.Search();
        Fighter.PlayUntil(() => ann.IsAsked, ann);
        Assert.Equal(room, ann.Battle!.battleSetting.roomId);
    }

    [Fact]
    public void ABattleThatEndedWhileTheProgramWasClosedShowsItsResult()
    {
        using var game = new TestGame();
        var ann = new Fighter(game.LogIn()).Search();
        Fighter.PlayUntil(() => ann.IsAsked, ann);
        ann.Player.Quit();
        // Nobody answers for Ann now, so the server must end the room by itself. Only the server's
        // time moves on, 10 seconds a round, until the stored count rises from 0. After 3600
        // seconds, an hour, the test gives up.
        for (var seconds = 0; ann.Player.Stored.playerDBEntity!.TotalPlayCount == 0; seconds += 10)
        {
            Assert.True(seconds < 3600, "The room doesn't end");
            game.Server.Wait(10);
        }

        ann.Player.Restart();
        ann.ResumeAfterLogin();
        Fighter.PlayUntil(() => ann.SeesResult, ann);
        Assert.NotNull(ann.Result!.finishBattleEvent.EloChangeOf(ann.Player.Key));
        ann.LeaveResult();
    }

    [Fact]
    public void WhoeverRestartsDuringABattleAndClicksAtOnceIsLedBackIntoIt()
    {
        using var game = new TestGame();
        var ann = new Fighter(game.Launch(AccountStage.WeekOld)).Search();
        Fighter.PlayUntil(() => ann.IsAsked, ann);
        var room = ann.Battle!.battleSetting.roomId;
        ann.Player.Restart();
        ann.Player.Launch();
        ann.Player.WaitFor(() => ann.Player.Host.IsShown("CardsTab"), "the lobby comes in");
        // The place is looked up once and then clicked ten times, because the tab may be gone by
        // the later clicks, when the battle comes back.
        var tab = HeadlessHost.MiddleOf(ann.Player.Host.Find("CardsTab"));
        for (var clicks = 0; clicks < 10; clicks++) ann.Player.Host.Click(tab);

        ann.Player.Host.WaitUntil(() => ann.Battle is not null, "the battle is back");
        Assert.Equal(room, ann.Battle!.battleSetting.roomId);
    }

    [Theory]
    [InlineData(RelayOperationCode.GetAllDataOperation)]
    [InlineData(RelayOperationCode.GetResumeBattleRoomOperation)]
    [InlineData(RelayOperationCode.EnterBattleRoomOperation)]
    public void TheWayBackIntoABattleAndOutOfItSurvivesALostAnswer(RelayOperationCode lost)
    {
        using var game = new TestGame();
        var ann = new Fighter(game.Launch(AccountStage.WeekOld)).Search();
        using var rival = new TestFighter(game.Server, game.Server.LogIn()).Search();
        // Only Ann is played for. If the rival has the first turn, waiting for Ann alone would
        // mean waiting for a move that this test never makes.
        Fighter.PlayUntil(() => ann.IsAsked || rival.HasTurn, ann);
        ann.Player.Restart();
        var isLost = false;
        // The assignment at the end is also the result: the first response with the wanted code
        // sets isLost and cuts the link. From then on !isLost is false, so later answers get
        // through and the client can recover.
        ann.Player.Links.CutWhen = (kind, part) => !isLost && kind == PartKind.Response && part.Code == (int)lost && (isLost = true);
        ann.Player.Launch();
        // Waiting for isLost too makes sure that the answer really was lost, or the test could
        // pass without any cut.
        ann.Player.WaitFor(() => ann.Battle is not null && isLost, "the battle is back");
        ann.Player.WaitUntilOnline();

        rival.Client.Do(new PlayerLeaveBattleRoomRequest());
        Fighter.PlayUntil(() => ann.SeesResult, ann);
        ann.LeaveResult();
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void ABattleThatWasBegunOnAnotherDeviceIsThereWhenTheLinkComesBack(bool seesOldResult, bool hasEnded)
    {
        using var game = new TestGame();
        var ann = new Fighter(game.LogIn());
        ann.Player.Do(static () => OverlapUIManager.Instance.ShowPanel<NewCardDeckPanel>());
        // The result of this battle stays open, so the new battle has to take the place of a
        // screen that belongs to another one.
        if (seesOldResult) WinAtOnce(game, ann);
        // Offline comes before the cut. The other way round the client could connect again before
        // the other device has begun its battle.
        ann.Player.Links.IsOffline = true;
        ann.Player.CutLink();
        var elsewhere = game.Server.Connect(ann.Player.Credentials);
        elsewhere.LogIn();
        elsewhere.Do(new PlayerLeaveBattleRoomRequest());
        using TestFighter fighter = new(game.Server, elsewhere);
        fighter.Search().PlayUntil(() => fighter.HasTurn);
        if (hasEnded) fighter.PlayToEnd();

        ann.Player.Links.IsOffline = false;
        ann.Player.WaitUntilOnline();
        // The room's number tells the new battle from the one whose result may still be open. The
        // result must be there already if the battle ended elsewhere, and must not be there if it
        // still runs.
        ann.Player.Host.WaitUntil(() => ann.Battle?.battleSetting.roomId == fighter.Room!.roomId && ann.SeesResult == hasEnded, "the battle is back");

        Fighter.PlayUntil(() => ann.SeesResult, ann);
        ann.LeaveResult();
    }

    [Fact]
    public void WhoComesBackAfterAnUpdateReadsOnlyThatTheBattleHasEnded()
    {
        using var game = new TestGame();
        var ann = new Fighter(game.LogIn()).Search();
        Fighter.PlayUntil(() => ann.IsAsked, ann);
        ann.Player.Quit();
        game.Server.OutdateBattleOf(ann.Player.Key);
        game.Server.Restart();

        ann.Player.Restart();
        ann.ResumeAfterLogin();
        ann.Player.Host.WaitUntil(static () => OverlapUIManager.Instance.currentPopup != null, "a popup tells what became of the battle");
        Assert.IsNotType<ResumingGamePanel>(ann.Player.Read(static () => OverlapUIManager.Instance.currentPopup));
        ann.Player.Host.FindText(GameOPResultCode.EnterRoom_RoomCannotResume.getDisplayString());
    }

    [Fact]
    public void AStartWhoseFirstInputNeverComesEndsTheConnectionButNotLaterBattles()
    {
        using var game = new TestGame();
        var ann = new Fighter(game.LogIn());
        // The setting is recorded on the spot and handed over as a found match. The server has no
        // such room, so the first input can't come.
        var (setting, _) = ann.Player.Read(static () => RecordedBattle.Record(seed: 1, new RandomSetup(Players: 2)));
        ann.Player.Do(() => BattleBridgeController.Instance.OnRecieve_StartMatchmakingEvent(new(GameOPResultCode.Success, new() { battleSetting = setting })));
        ann.Player.Host.Wait(5);
        // The client still waits at 5 seconds and has given up at 7, so the limit lies between the
        // two.
        Assert.True(ann.Player.IsOnline && ann.Player.Host.IsShown("LoadingBar/container"));
        ann.Player.Host.Wait(2);
        Assert.False(ann.Player.IsOnline);

        // The search after the new login would not reach a turn if something of the failed start
        // were still in the way.
        ann.Player.Do(static () => ConnectionController.Instance.BackToLogin());
        ann.Player.LogIn();
        ann.Search();
        Fighter.PlayUntil(() => ann.IsAsked, ann);
    }

    [Fact]
    public void ADeckWithCardsOfTheOtherTypeIsRefusedBeforeAnythingIsSent()
    {
        using var game = new TestGame();
        var ann = new Fighter(game.LogIn());
        // The cards stay as they are. Only the deck's type changes, which makes them cards of the
        // wrong type.
        ann.Player.Change(static data => data.playerDeck!.Values.First().deckType = EDeckType.Night);
        ann.Search().Player.Host.Wait(12);
        Assert.Null(ann.Battle);
        Assert.NotNull(ann.Player.Host.FindText("Your deck mixes arena cards and party cards. Edit it first."));
    }

    /// <summary>
    /// Gives the fighter a battle that the rival leaves as soon as either of them can act. It
    /// returns with the result still on the screen, and closing that is left to the caller.
    /// </summary>
    private static void WinAtOnce(TestGame game, Fighter fighter)
    {
        fighter.Search();
        using var rival = new TestFighter(game.Server, game.Server.LogIn()).Search();
        Fighter.PlayUntil(() => fighter.IsAsked || rival.HasTurn, fighter);
        rival.Client.Do(new PlayerLeaveBattleRoomRequest());
        Fighter.PlayUntil(() => fighter.SeesResult, fighter);
    }
}
