/*
 * Tests the single battle and the weekly fair fight from the lobby to the reward, along with the
 * boards of friends. Most tests log a player in, bring about a situation through Change or on the
 * server, click through the screens and let a Fighter play until a condition holds. They then
 * compare what the screen shows with the player's data, and fees and prizes with the balance noted
 * before. Time is part of many cases: GameAt picks the starting moment and MoveDate shifts it past
 * a closing hour or the end of a week.
 */
using Engine;
using Morvia.Game.Entity;
using Morvia.Game.EntityData;

namespace ZarnGame;

public sealed class EventBattleTests
{
    private static UIPopupBase? Popup => OverlapUIManager.Instance.currentPopup;

    /// <summary>
    /// The fair fight's weeks come from tables made for these tests, so the fixed dates used below
    /// fall at known points of its opening hours.
    /// </summary>
    private static TestGame GameAt(DateTime time) =>
        new(startedAt: time, configure: static options => options with { Tables = FairFightWeeks.Tables });

    /// <summary>
    /// Hands the player back so that a login and the way into the lobby fit into one expression.
    /// </summary>
    private static TestPlayer InLobby(TestPlayer player)
    {
        player.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        player.WaitFor<MainPanel>();
        return player;
    }

    private static void Click(TestPlayer player, string name)
    {
        player.Host.Click(name);
        // A fixed pause instead of waiting for quiet, as a running battle or search may never come
        // to rest.
        player.Host.Wait(0.6);
    }

    private static void OpenSingleBattle(TestPlayer player)
    {
        Click(player, "ChallengeButton");
        Click(player, "ChallengePrefab_SingleBattle/Start");
        player.WaitFor<SingleModeMatchMakingPanel>();
    }

    /// <summary>
    /// The three clicks open the options, ask to concede and confirm it; without the last the
    /// battle goes on.
    /// </summary>
    private static void GiveUp(TestPlayer player)
    {
        Click(player, "Btn_option");
        Click(player, "btn_Concede");
        Click(player, "btnR");
    }

    private static void Collect<TPopup>(TestPlayer player) where TPopup : RankRewardPopup
    {
        player.WaitFor<TPopup>();
        player.Host.Wait(0.5);
        Click(player, "Collect");
        // Collecting has to close the popup too. Another popup may follow, so only the type is
        // ruled out.
        Assert.IsNotType<TPopup>(Popup);
    }

    /// <summary>
    /// The round goes both into the player's data and into the server's scores, since the ranking
    /// is drawn from the latter. The event's key has to be read before the date moves, because five
    /// days later that week is over. The restart then makes the client find out about it as on a
    /// new day.
    /// </summary>
    private static TestPlayer LogInAfterAFairFight(TestGame game, int wins)
    {
        var ann = game.LogIn(AccountStage.Veteran);
        var round = new PvPFairFightPlayerMainDBEntity { eventkey = ann.Data.currentPvPFairFightEvent!.key, playerId = ann.Key, thisRoundWinTime = wins };
        ann.Change(data => data.playerPvPFairFightOverallData = new() { [round.eventkey] = [round] });
        game.Server.Run(() => game.Server.Get<FairFightScores>().Count(round));
        ann.Quit();
        game.MoveDate(TimeSpan.FromDays(5));
        ann.Restart();
        return ann;
    }

    [Fact]
    public void APaidStartCostsTheSameOnBothSidesThoughTheRunClosesBeforeTheAnswer()
    {
        using var game = new TestGame();
        var ann = game.LogIn(AccountStage.WeekOld);
        var run = ann.Data.SingleBattle_Current!.Values.Single();
        // The free battles are used up, so the next start has to be paid for.
        ann.Change(data => data.participateTimeOfEachSingleBattle = new() { [run.key] = GameDefinitions.Instance.SINGLE_BATTLE_FREE_TIME });
        var diamonds = ann.Data.playerDBEntity!.AccountDiamond;
        ann.Do(() =>
        {
            var deck = ann.Data.playerDeck!.Keys.Min();
            new StartMatchmakingRequestAndResponseHandler(deck, EGameMode.PvAISpecialSingleMode, [run.singleBattleId])
            {
                Fee = new StartSingleModeBattleGOP(deck, ann.Data.SingleBattle_Current!.Values.Single()),
            }.Send();
            // The clock jumps past the run's end in the same step as the request, so the client
            // handles the answer when the run already looks closed. The fee must still come off
            // its own copy, just as it does on the server.
            TimeControl.SetServerDatetime(run.finishTime.AddDays(1));
        });
        ann.Host.Wait(3);

        var price = GameDefinitions.Instance.SINGLE_BATTLE_PARTICIPATE_FEE_DIAMOND;
        Assert.Equal((diamonds - price, diamonds - price), (ann.Data.playerDBEntity!.AccountDiamond, ann.Stored.playerDBEntity!.AccountDiamond));
        game.MoveDate(TimeSpan.Zero);
    }

    [Theory]
    [InlineData(EGameMode.PvAISpecialSingleMode)]
    [InlineData(EGameMode.BattleCampaign)]
    public void WhoeverPaidForABattleThatCannotGoOnHasTheirFeeBackAtOnce(EGameMode mode)
    {
        // With BrokenStep among the services, the conclusion of a battle throws, which is what
        // leaves this battle unable to end.
        using var game = new TestGame(configure: static options => options with { ExtraServices = [typeof(BrokenStep)] });
        var ann = game.Launch(AccountStage.WeekOld);
        var run = ann.Data.SingleBattle_Current!.Values.Single();
        ann.Change(data =>
        {
            data.participateTimeOfEachSingleBattle = new() { [run.key] = GameDefinitions.Instance.SINGLE_BATTLE_FREE_TIME };
            data.campaignDBEntity!["Story_0_3"] = new() { mission_id = "Story_0_3", isSuccess = true };
        });
        // The purse pairs diamonds with story permissions, so the same comparison notices the fee
        // of either mode.
        var before = Purse();
        ann.Do(() => new StartMatchmakingRequestAndResponseHandler(
            ann.Data.playerDeck!.Keys.Min(), mode, [mode == EGameMode.BattleCampaign ? "Story_1_1" : run.singleBattleId])
        {
            Fee = mode == EGameMode.BattleCampaign ? null : new StartSingleModeBattleGOP(ann.Data.playerDeck!.Keys.Min(), run),
        }.Send());
        var fighter = new Fighter(ann);
        Fighter.PlayUntil(() => fighter.IsAsked, fighter);
        // Makes sure that something was paid at all; otherwise the refund checked later would
        // prove nothing.
        Assert.NotEqual(before, Purse());

        // The server fails at the battle's end, again and again.
        game.Server.FailsOnErrors = false;
        var seat = fighter.Battle!.GetSelfPlayerBase()!.playerIndex;
        // Each attempt to concede runs into the broken step and adds one error, hence exactly
        // three below. The battle may be gone by then, so it is looked up anew each time.
        for (var attempt = 0; attempt < 3; attempt++)
        {
            ann.Do(() => fighter.Battle?.playerInputs[seat].handler!.Concede(seat, EConcedeAction.WantToConcede, out _));
            ann.Host.Wait(1.2);
        }
        Assert.Equal(3, game.Server.TakeErrors().Count);
        ann.Host.Wait(1);
        Assert.Equal(before, Purse());
        Assert.NotNull(ann.Host.FindText("What the battle cost has been given back."));
        ann.WaitFor<MainPanel>();

        (int, int) Purse() => ann.Data.playerDBEntity is { } account ? (account.AccountDiamond, account.PVEStoryPermissionCount) : default;
    }

    [Fact]
    public void ASingleBattleIsScoredWatchedAgainAndItsRankPaidAfterARestart()
    {
        using var game = new TestGame();
        var ann = InLobby(game.LogIn(AccountStage.WeekOld));
        OpenSingleBattle(ann);
        var run = ann.Data.SingleBattle_Current!.Values.Single();
        Click(ann, "Map");
        Assert.IsType<SingleBattlePreviewBattleController>(ClientBattleControllerBase.Instance);
        ann.Host.PressBack();
        ann.Host.Wait(0.5);

        Click(ann, "Start");
        var fighter = new Fighter(ann);
        // Waits for a score above zero, because a zero on the screen could also mean that nothing
        // is counted.
        Fighter.PlayUntil(() => fighter.Turn >= 3 && fighter.IsAsked && Points() > 0, fighter);
        // The number on the screen gets time to catch up before the two are compared.
        ann.Host.Wait(1.1);
        var points = Points();
        Assert.Equal($"{points}", ann.Host.Find<SingleBattle_ScoreArea>().totalScore.numberText!.Content);
        GiveUp(ann);
        ann.Host.WaitUntil(() => ann.Host.IsShown("Done"), "the result is shown");
        ann.Host.Wait(2);
        var score = ann.Data.highestPointOfEachSingleBattle![run.key].score;
        Assert.True(score > 0);
        Assert.Equal($"{score}", ((SingleModeBattleResultPopup)Popup!).totalPointText.numberText!.Content);
        Click(ann, "History");
        ann.Host.PressBack();
        ann.Host.Wait(0.5);
        Click(ann, "Done");
        ann.WaitFor<SingleModeMatchMakingPanel>();
        Assert.Equal($"{score}", ann.Host.Find("playerHighestPointText").GetComponent<Text>()!.Content);

        // MoveDate takes a distance, not a date, so the present time is subtracted to land one
        // hour before the run ends.
        game.MoveDate(run.finishTime.AddHours(-1) - game.Server.Now);
        Click(ann, "Ranking");
        ann.WaitFor<SingleBattle_LeaderBoardPopup>();
        ann.Host.Wait(0.5);
        Click(ann, "Replay");
        ann.WaitFor<ReplayInputPanel>();
        ann.Host.WaitUntil(() => ann.Host.IsShown("Scores"), "the replay shows its score");
        ann.Host.Wait(4);
        ann.Host.PressBack();
        var ending = ann.WaitFor<ReplayResultPopup>();
        ann.Host.WaitUntil(() => ending.headlineText.Content != "", "the winner is named");
        // The player gave up, so the headline must name the opponent as the winner.
        Assert.DoesNotContain(ann.Data.playerDBEntity!.AccountName, ending.headlineText.Content);

        // The server's score is set right on the third threshold, which makes the prize a known
        // one: that of rank 30.
        game.Server.Run(() => game.Server.Get<SingleBattleScores>()[SingleBattleScores.KeyOf(run.key, ann.Key)].Fight.score = run.thirdThreshold);
        game.Restart();
        // The balance is noted after the restart and before the prize is collected, so the
        // difference is the prize alone.
        var diamonds = InLobby(ann).Data.playerDBEntity!.AccountDiamond;
        Collect<SingleBattle_LeaderboardRewardPopup>(ann);
        Assert.Equal(diamonds + game.Server.PrizeOf(RewardType.diamond, "SingleBattleV1", rank: 30), ann.Data.playerDBEntity!.AccountDiamond);

        // The score area shows one total, so the points of the separate rules are added up to
        // match it.
        long Points() => fighter.Battle!.dataModel.GetScorePoints(0)!.Sum(static rule => rule.points);
    }

    [Theory]
    [InlineData(false, typeof(SingleModeMatchMakingPanel))]
    [InlineData(true, typeof(MainPanel))]
    public void AResultLeadsToTheLobbyOnlyIfTheBattleEndedWhileTheLinkWasDown(bool endsMeanwhile, Type destination)
    {
        using var game = new TestGame();
        var ann = InLobby(game.LogIn(AccountStage.WeekOld));
        OpenSingleBattle(ann);
        Click(ann, "Start");
        var fighter = new Fighter(ann);
        Fighter.PlayUntil(() => fighter.IsAsked, fighter);
        // Going offline comes before the cut; the other way round the client could reconnect at
        // once.
        ann.Links.IsOffline = true;
        ann.CutLink();
        if (endsMeanwhile) game.Server.WinBattleOf(ann.Key);
        ann.Links.IsOffline = false;
        ann.WaitUntilOnline();
        // If the battle is still running after the reconnection, the player carries on and gives
        // up, and the result leads back to the single battle's panel. If the server ended it
        // meanwhile, the way back is the lobby.
        if (!endsMeanwhile)
        {
            Fighter.PlayUntil(() => fighter.IsAsked, fighter);
            ann.Host.Wait(1);
            GiveUp(ann);
        }
        ann.Host.WaitUntil(() => ann.Host.IsShown("Done"), "the result is shown", 1200);
        ann.Host.Wait(2);
        Click(ann, "Done");
        ann.Host.Wait(1);
        Assert.IsType(destination, ann.Read(static () => OverlapUIManager.Instance.currentPanel));
    }

    [Fact]
    public void TheWondersShownBeforeABattleAreThoseOfItsBoard()
    {
        const int BoardWithOneWonder = 1;
        using var game = new TestGame();
        // The run is drawn before the player logs in, so the client gets the one with this board
        // from the start.
        game.Server.Run(() => game.Server.Get<SingleBattleRuns>().Draw(SingleBattleMainExcelManager.Instance.GetList()[0]).mapID = BoardWithOneWonder);
        var ann = InLobby(game.LogIn(AccountStage.WeekOld));
        OpenSingleBattle(ann);
        Click(ann, "Wonders");
        var shown = ann.Read(static () => OverlapUIManager.Instance.currentPanel!.Object.GetComponentsInChildren<WonderSkinSelector>()
            .Select(static wonder => wonder.Object.GetComponentInChildren<Text>()!.Content).ToList());
        ann.Host.PressBack();
        ann.Host.Wait(0.6);

        Click(ann, "Start");
        var fighter = new Fighter(ann);
        Fighter.PlayUntil(() => fighter.IsAsked, fighter);
        var allowed = fighter.Battle!.dataModel.arenaData!.GetAllowWonderType();
        // The lists are compared in order, so the panel must show the battle's wonders in the same
        // sequence and leave none out.
        Assert.Equal(ann.Read(() => allowed.ConvertAll(static type => WonderExcelManager.Instance.GetDataByID($"{type}")!.wonderName)), shown);
    }

    [Fact]
    public void ABattleBeyondTheFreeOnesCostsDiamondsAndItsDeckCanBeCopiedFromTheBoard()
    {
        using var game = new TestGame();
        var ann = game.LogIn(AccountStage.Veteran);
        var runKey = ann.Data.SingleBattle_Current!.Values.Single().key;
        // Five battles on record put the next one beyond the free ones.
        ann.Change(data => data.participateTimeOfEachSingleBattle = new() { [runKey] = 5 });
        var diamonds = InLobby(ann).Data.playerDBEntity!.AccountDiamond;
        OpenSingleBattle(ann);

        // The board's button starts a battle as the panel's own does.
        Click(ann, "Ranking");
        ann.WaitFor<SingleBattle_LeaderBoardPopup>();
        ann.Host.Wait(0.5);
        Click(ann, "GoBattle");
        // Confirms the payment; the fee checked at the end belongs to this one battle.
        Click(ann, "btnR");
        var fighter = new Fighter(ann);
        Fighter.PlayUntil(() => fighter.Turn == 3 && fighter.IsAsked, fighter);
        GiveUp(ann);
        ann.Host.WaitUntil(() => ann.Host.IsShown("Done"), "the result is shown");
        ann.Host.Wait(2);
        Click(ann, "Done");
        ann.WaitFor<SingleModeMatchMakingPanel>();
        Assert.Equal(diamonds - GameDefinitions.Instance.SINGLE_BATTLE_PARTICIPATE_FEE_DIAMOND, ann.Data.playerDBEntity!.AccountDiamond);

        Click(ann, "Ranking");
        ann.WaitFor<SingleBattle_LeaderBoardPopup>();
        ann.Host.Wait(0.5);
        // Single insists on exactly one entry at the first place of the board, and its deck is the
        // one that is copied.
        ann.Do(static () => Popup!.Object.GetComponentsInChildren<SingleBattle_LeaderBoardTop>()[0]
            .Object.GetComponentsInChildren<SingleBattle_LeaderBoardPopupItem>().Single().Onclick_Info());
        ann.WaitFor<SingleBattle_DeckInfoPopup>();
        Click(ann, "Copy");
        Click(ann, "btnR");
        ann.WaitFor<NewCardDeckPanel>();
    }

    [Fact]
    public void TheNextWeeksFairFightIsFoundFromALobbyThatStaysOpen()
    {
        using var game = GameAt(new DateTime(2026, 1, 29, 14, 0, 0));
        var ann = InLobby(game.LogIn(AccountStage.Veteran));
        // A week later it is 5 February at 14:00, the same weekday and hour, so the next event is
        // open while the lobby still stands from the last one.
        game.MoveDate(TimeSpan.FromDays(7));
        Click(ann, "StartMatchButtonPanel");
        ann.WaitFor<PvPFairMatchMakingPanel>();
    }

    [Fact]
    public void AfterALostRoundTheBattleButtonLeadsToTheLadderAndItsBoardsToTheReset()
    {
        using var game = GameAt(new DateTime(2026, 1, 29, 14, 0, 0));
        var ann = game.LogIn(AccountStage.Veteran);
        // The round has as many losses as the event allows but is still the active one, so there
        // is nothing left to play until it is reset.
        ann.Change(static data => data.playerPvPFairFightOverallData![data.currentPvPFairFightEvent!.key] =
            [new() { IsActiveRound = true, thisRoundLoseTime = data.currentPvPFairFightEvent.GetDetailExcel()!.MaxLoseTime }]);
        InLobby(ann);
        // With the round lost, this button opens the ladder. The way to the reset leads over the
        // fair fight's board and its Join button.
        Click(ann, "StartMatchButtonPanel");
        ann.WaitFor<DoubleNewMatchMakingPanel>();
        Click(ann, "leaderboardButtonForFairFight");
        Click(ann, "Join");
        ann.WaitFor<PvPFairMatchMakingPanel>();
        Assert.True(ann.Host.IsShown("Reset"));
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(99, true)]
    public void TheFairFightsFinalRankIsToldAfterTheWeekEvenIfOthersHaveOvertakenThePlayer(int wins, bool isRewarded)
    {
        // Five days on from here is 4 January 2027, so the results are looked for across the turn
        // of the year.
        using var game = GameAt(new DateTime(2026, 12, 30, 13, 30, 0));
        var ann = LogInAfterAFairFight(game, wins);
        InLobby(ann);
        // 99 wins earn a place with a reward to collect; a single win only brings the message that
        // names the rank.
        if (isRewarded) Collect<PvPFairFight_LeaderboardRewardPopup>(ann);
        else ann.WaitFor(() => Message() == "Fair Fight results\nWins of your best round: 1. Your rank brings no reward this time.", "the result");

        string Message() => ann.Host.World.FindComponent<LifeTimeMessagePanel>()!.messageText.Content;
    }

    [Fact]
    public void ARewardThatTheLobbyAsksForDoesNotOpenOverAnotherScreen()
    {
        using var game = GameAt(new DateTime(2026, 12, 30, 13, 30, 0));
        var ann = LogInAfterAFairFight(game, wins: 99);
        ann.Read(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        ann.Host.WaitUntil(
            () => ann.Read(static () => ConnectionController.Instance.UnansweredRequests.Contains<GetLeaderBoardRequest>()), "the lobby asks for the board");
        var client = ann.Read(static () => MPClientWrapperBase.Instance.GetMasterClient!);
        // The answer to the board request is held back while the player clicks on the shop tab,
        // which makes the reward arrive at an awkward moment. When the popup does come up, the
        // lobby has to be the current panel.
        client.IsServicePaused = true;
        ann.Host.Wait(0.5);
        Click(ann, "ShopTab");
        client.IsServicePaused = false;
        ann.WaitFor<PvPFairFight_LeaderboardRewardPopup>();
        Assert.IsType<MainPanel>(ann.Read(static () => OverlapUIManager.Instance.currentPanel));
    }

    [Fact]
    public void WeeklyHoursAreThoseOfThePlayersClock()
    {
        using var game = new TestGame();
        var ann = game.LogIn();
        PvPFairFightScheduleExcelEntity hours = new() { startTime = TimeSpan.FromHours(1), endTime = TimeSpan.FromHours(15) };
        string[] expected = ["Sat  19:00 ~ Sun 09:00", "Every week from Fri 12:00 to Sun 18:00.", "Fri 12:00 to Mon 00:00"];
        Assert.Equal(expected, ann.Read(() =>
        {
            // The server's clock is put six hours ahead of the player's. The server's 01:00 to
            // 15:00 therefore becomes 19:00 on the day before to 09:00, and the texts from the
            // shop and the announcements have to shift in the same way.
            TimeControl.SetServerDatetime(game.Server.Now.AddHours(6));
            return (string[])
            [
                .. FairFightInformationDetailPopup.HoursOf([hours]),
                ShopMainExcelManager.Instance.GetDataByID("Weekend")!.infoDescription,
                AnnouncementExcelManager.Instance.GetDataByID("GoldRush")!.subtitle,
            ];
        }));
    }

    [Fact]
    public void EmptyChestSlotsPromiseAChestOnlyWhileTheArenaIsOpen()
    {
        using var game = GameAt(new DateTime(2026, 1, 29, 14, 50, 0));
        var ann = game.LogIn(AccountStage.WeekOld);
        ann.Change(static data => data.playerDBEntity!.HighestELO = GameDefinitions.Instance.PVP_FAIR_BATTLE_ELO);
        InLobby(ann);
        // A slot counts as promising while its NoChestObject is active.
        int Promises() => ann.Host.Find<MainPanel>().Object.GetComponentsInChildren<ChestScript>().Count(static slot => slot.NoChestObject.Active);

        ann.Host.Wait(0.2);
        Assert.Equal(0, Promises());
        // At 14:50 the fair fight is still on and no slot promises a chest. Fifteen minutes later
        // it is 15:05, past the closing at 15:00, and the promises return.
        game.MoveDate(TimeSpan.FromMinutes(15));
        ann.WaitFor(() => Promises() > 0, "the arena's chests are promised again");
    }

    [Fact]
    public void AFairWinIsCountedOnThePanelAndASearchThatOutlastsTheOpeningHoursEnds()
    {
        var closing = new DateTime(2026, 1, 29, 15, 0, 0);
        using var game = GameAt(closing.AddHours(-1));
        // Two real players are needed: the first works the screens, while the second only searches
        // and then gives up, so that the first has a win to be counted.
        var (ann, bob) = (new Fighter(InLobby(game.LogIn(AccountStage.Veteran))), new Fighter(InLobby(game.LogIn(AccountStage.Veteran))));
        Click(ann.Player, "StartMatchButtonPanel");
        ann.Player.WaitFor<PvPFairHasPromoteCardPopup>();
        Click(ann.Player, "Welcome");
        Click(ann.Player, "Later");

        ann.Player.Host.Click("Start");
        bob.Search(EGameMode.PvPFairFight);
        Fighter.PlayUntil(() => bob.IsAsked, ann, bob);
        GiveUp(bob.Player);
        Fighter.PlayUntil(() => ann.SeesResult && bob.SeesResult, ann, bob);
        bob.LeaveResult();
        Click(ann.Player, "OK");
        ann.Player.WaitFor<PvPFairMatchMakingPanel>();
        ann.Player.Host.WaitUntil(() => ann.Player.Host.Find("winText").GetComponent<Text>()!.Content == "1", "the win is counted");

        // The search starts 1.5 seconds before closing time. The click's own pause uses up 0.6 of
        // them, so the popup is still there at the first check, and the eight seconds after it
        // reach well past the end.
        game.MoveDate(closing.AddSeconds(-1.5) - game.Server.Now);
        Click(ann.Player, "Start");
        Assert.NotNull(ann.Player.Read(static () => MatchSearch.OpenPopup));
        ann.Player.Host.Wait(8);
        Assert.Null(ann.Player.Read(static () => MatchSearch.OpenPopup));
        // The search must end without a battle, not by finding one.
        Assert.Null(ann.Battle);
    }

    [Fact]
    public void TheBattleButtonLeadsIntoAFairFightAndAWinEndsUpOnTheBoard()
    {
        using var game = GameAt(new DateTime(2026, 1, 29, 13, 0, 0));
        var ann = game.LogIn(AccountStage.WeekOld);
        ann.Change(static data =>
        {
            data.playerDBEntity!.HighestELO = 500;
            data.playerDBEntity.AccountDiamond = 1000;
            // A story battle is due. It waits for the ladder.
            data.campaignDBEntity!.Remove(GameDefinitions.Instance.ARENA2_LADY_VOSTRA_TUTORIAL_BATTLE_ID);
        });
        InLobby(ann);
        Click(ann, "StartMatchButtonPanel");
        ann.WaitFor<PvPFairHasPromoteCardPopup>();
        Click(ann, "Welcome");
        Click(ann, "Later");
        Click(ann, "MoreBlessings");
        ann.Do(static () => ((BuyingWithTextPanel)Popup!).OnClick_Buy());
        ann.Host.Wait(1);
        // Taken from the price list, so the check holds when the price there changes.
        var price = IntervalPaymentExcelManager.Instance.GetItem("FairFightBlessing", 1)!.costItemAmount;
        Assert.Equal(1000 - price, ann.Data.playerDBEntity!.AccountDiamond);

        Click(ann, "Start");
        var fighter = new Fighter(ann);
        ann.WaitFor<BattleBlessSelectPanel>();
        var setting = fighter.Battle!.battleSetting;
        var promoted = ann.Read(ann.Data.currentPvPFairFightEvent!.GetDetailExcel)!.promoteCardID;
        // The event's promoted card has to be in the deck that goes into battle, at index 1.
        Assert.Equal(promoted, setting.playerInfoList.Single(seat => seat.playerAccountId == ann.Key).playerDeck.CardsInDeck[1].CardId);
        Fighter.PlayUntil(() => fighter.IsAsked, fighter);
        GiveUp(ann);
        Fighter.PlayUntil(() => fighter.SeesResult, fighter);
        Assert.True(ann.Host.IsShown("loseTimePlusOne"));
        Click(ann, "OK");
        var panel = ann.WaitFor<PvPFairMatchMakingPanel>();
        var marks = panel.Object.GetComponentsInChildren<FairFightLoseTimeObejct>().ToList();
        // One loss crosses out one mark, and it has to be the first in the row.
        Assert.Same(marks[0], Assert.Single(marks, static mark => mark.IsCrossed));

        Click(ann, "Reset");
        Click(ann, "btnR");
        Assert.DoesNotContain(panel.Object.GetComponentsInChildren<FairFightLoseTimeObejct>(), static mark => mark.IsCrossed);

        Click(ann, "Start");
        Fighter.PlayUntil(() => fighter.IsAsked, fighter);
        // The server decides this battle for the player, so the week ends with a win that can
        // appear on the board.
        game.Server.WinBattleOf(ann.Key);
        Fighter.PlayUntil(() => fighter.SeesResult, fighter);
        Click(ann, "OK");
        ann.WaitFor<PvPFairMatchMakingPanel>();

        game.MoveDate(TimeSpan.FromDays(5));
        game.Restart();
        // The place earns nothing, so the lobby claims it without a word.
        InLobby(ann).WaitFor(
            () => ann.Data.playerPvPFairFightleaderboardData.Values.Single().All(static place => place.hasCheckedToGetReward), "the boards are settled");
        // The place has been claimed by now, and no popup may have told the player about it.
        Assert.Null(Popup);
    }

    [Fact]
    public void AResetWhoseAnswerComesAfterClosingTimeIsAppliedAllTheSame()
    {
        using var game = GameAt(new DateTime(2026, 1, 29, 14, 59, 0));
        var ann = game.LogIn(AccountStage.WeekOld);
        // Two rounds are on record and the second is active, so the price of the reset is looked
        // up under the key that ends in 2.
        ann.Change(static data => data.playerPvPFairFightOverallData![data.currentPvPFairFightEvent!.key] = [new(), new() { IsActiveRound = true }]);
        var diamonds = ann.Data.playerDBEntity!.AccountDiamond;
        var price = PvPFairFightResetExcelManager.Instance.GetDataByID($"{ann.Data.currentPvPFairFightEvent!.singleBattleId}_2")!.resetDiamondRequire;

        ann.Do(() =>
        {
            new ResetPvPFairDataThisRoundRequestAndResponseHandler(null).Send();
            // Only the client's copy closes, as if the answer had been slow.
            ann.Data.currentPvPFairFightEvent!.ThisEventOpenTime.Clear();
        });
        Assert.Equal(diamonds - price, ann.Data.playerDBEntity.AccountDiamond);
    }

    /// <summary>
    /// A line reads old place, colon, new place, and the last value is the index of the line where
    /// the player ends up. Falling from 3 to 5 gives 3:5 for the player, while those from 4 and 5
    /// move up as 4:3 and 5:4, and place 5 is at index 2. A gap takes an index too, so a fall from
    /// 1 to 5 ends at 3. An old rank beyond the list counts as its last place: with three friends,
    /// 9 to 2 starts from 3, and 9 to 3 is no change, so there is no layout.
    /// </summary>
    [Theory]
    [InlineData(5, 3, 5, "MoveType2", "3:5 4:3 5:4", 2)]
    [InlineData(6, 2, 3, "MoveType3", "2:3 3:2 4:4 ...", 1)]
    [InlineData(10, 1, 5, "MoveType1", "1:5 2:1 ... 5:4 6:6", 3)]
    [InlineData(10, 9, 1, "MoveType4", "1:2 2:3 ... 8:9 9:1", 0)]
    [InlineData(10, 4, 1, "MoveType5", "1:2 2:3 3:4 4:1", 0)]
    [InlineData(10, 6, 4, "MoveType2", "3:3 4:5 5:6 6:4", 1)]
    [InlineData(3, 9, 2, "MoveType3", "1:1 2:3 3:2", 1)]
    [InlineData(3, 9, 3, null, null, null)]
    public void ARankChangeShowsTheFriendsAroundItWithTheirRanksBeforeAndAfter(int count, int before, int after, string? trigger, string? lines, int? ownTo)
    {
        // Row n holds rank n, so the player's own row after the change is at index after - 1.
        var rows = Enumerable.Range(1, count).Select(static rank => new LeaderBoard_ToClient_SingleData { localRank = rank }).ToList();

        var layout = RankChangeLayout.Of(new() { list = rows, myData = rows[after - 1] }, before);

        // A gap between the lines is a null entry, which the pattern doesn't match, and is written
        // as three dots.
        var shown = layout?.Lines.Select(static line => line is var (rank, row) ? $"{rank}:{row.localRank}" : "...");
        Assert.Equal((trigger, lines, ownTo), (layout?.Trigger, shown is null ? null : string.Join(' ', shown), layout?.OwnTo));
    }

    [Fact]
    public void AFriendWhoOvertakesIsShownOnce()
    {
        using var game = new TestGame();
        var ann = game.LogIn(AccountStage.Veteran);
        ann.Change(static data => data.playerDBEntity!.LoginMethod = LoginType.SocialNet);
        GetLeaderBoardResponse board = null!;
        ann.Do(() => FriendsBoardCache.AskForBoard(answer => board = answer));
        // The player must not lead the real board, or the remembered first place stored next would
        // show no fall.
        Assert.True(board.myData.localRank > 1);
        ann.Do(() => FriendsBoardCache.Store(new() { myData = new() { localRank = 1 } }));

        ann.Do(() => SNLeaderBoardChangeRankPopup.ShowOrRemember(board));
        ann.WaitFor<BeforeLeaderChangeRankDownPopup>();
        ann.WaitFor<SNLeaderBoardChangeRankPopup>();
        ann.Host.Wait(1.5);
        game.Restart();
        // The same board is asked about again after a restart, so what was shown has to be
        // remembered beyond the session.
        Assert.False(ann.Read(() => SNLeaderBoardChangeRankPopup.NeedToShow(board)));
    }

    [Fact]
    public void SharingPaysOnceADayAndFriendsWithAScorePayOnceARun()
    {
        using var game = new TestGame();
        var ann = game.LogIn(AccountStage.Veteran);
        ann.Change(static data => data.playerDBEntity!.LoginMethod = LoginType.SocialNet);
        // The computer players among the friends may already have a score.
        var friends = game.Server.Run(() => game.Server.Get<Friendships>().Of(ann.Key));
        // The friendships are dissolved first, so that at the first try no friend with a score can
        // bring the reward.
        ChangeFriendships(static (friendships, pair) => friendships.Remove(friendships.Between(pair.Own, pair.Friend)!.Key));
        InLobby(ann);
        int runKey = ann.Data.SingleBattle_Current!.Values.Single().key, diamonds = ann.Data.playerDBEntity!.AccountDiamond;
        var board = ann.Read(static () => OverlapUIManager.Instance.GetPopup<SingleBattle_LeaderBoardPopup>());
        ann.Do(() =>
        {
            PlatformKits.Current.SocialNet = new SimulatedPlatform();
            // The tab is switched on before the popup opens, as the social buttons belong to it.
            board.HasSocialTab = true;
            OverlapUIManager.Instance.PopupDirectly<SingleBattle_LeaderBoardPopup>();
        });
        ann.Host.Wait(0.5);

        ann.Do(board.OnClick_ShareToInviteFriendsAndGetReward);
        ann.Host.Wait(0.5);
        diamonds += RewardFor("DailyShare");
        Assert.Equal(diamonds, ann.Data.playerDBEntity!.AccountDiamond);
        // A second share on the same day and a claim without friends must both leave the balance
        // alone.
        ann.Do(board.OnClick_ShareToInviteFriendsAndGetReward);
        ann.Do(board.OnClick_SNReward);
        ann.Host.Wait(3);
        Assert.Equal(diamonds, ann.Data.playerDBEntity!.AccountDiamond);

        ChangeFriendships((friendships, pair) =>
        {
            // The friends return, each with a fight recorded for this run, which is what the claim
            // asks for.
            friendships.Add(pair.Own, pair.Friend);
            SingleBattleFightDBEntity fight = new() { mainKey = runKey, playerKey = pair.Friend };
            game.Server.Get<SingleBattleScores>().Put(SingleBattleScores.KeyOf(runKey, pair.Friend), new() { Fight = fight });
        });
        ann.Do(() => board.OnClick_SwitchPanel((int)ELeaderBoardTarget.SocialNetFriends));
        ann.Host.Wait(0.5);
        // The second press must pay nothing, so the reward is added only once below.
        for (var press = 0; press < 2; press++)
        {
            ann.Do(board.OnClick_SNReward);
            ann.Host.Wait(0.5);
        }
        Assert.Equal(diamonds + RewardFor("FriendsTakePart"), ann.Data.playerDBEntity!.AccountDiamond);
        game.CompareCopies();

        // The amount comes from the reward pool in the tables, so the test doesn't depend on a
        // fixed number.
        int RewardFor(string action) =>
            game.Server.AmountOf(RewardType.diamond, () => LeaderboardSocialExcelManager.Instance.GetDataByID(action)!.rewardPool);

        // Applies the change to each friend noted at the start, even after the friendship has been
        // removed, and then sends the new list so that the client knows of it.
        void ChangeFriendships(Action<Friendships, (string Own, string Friend)> change) => game.Server.Run(() =>
        {
            var friendships = game.Server.Get<Friendships>();
            friends.ForEach(friend => change(friendships, (ann.Key, friend)));
            friendships.SendList(ann.Key);
        });
    }

    /// <summary>
    /// Stands for a feature that fails when a battle is concluded: it throws as soon as it should
    /// add its part, so the conclusion fails on each attempt.
    /// </summary>
    internal sealed class BrokenStep : ConclusionStep
    {
        public override void AddTo(Conclusion conclusion) => throw new InvalidOperationException("A feature's step is broken");
    }
}
