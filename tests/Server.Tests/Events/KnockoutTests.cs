/*
 * Runs a knockout season against a TestServer, from sign-up and draw through three tiers to
 * rewards and the next season, and checks what clients are told, which rank they get and what they
 * are paid. A test signs clients up, moves the server's clock with GoTo to a minute of the season,
 * and reads the result through Data and the helpers built on it. Battles are played by a
 * TestFighter that searches with the parameters of the client's own match. The order of clock
 * moves matters, because the server settles sign-ups, missed matches and rewards as time passes.
 */
using static ZarnGame.GameOPResultCode;

namespace ZarnGame;

public sealed class KnockoutTests : IDisposable
{
    // Minutes since the season's start, which is the tests' default date.
    private const int AfterDraw = 61;
    /// <summary>
    /// Later than the last tier, which starts at 45 + 20 * 3 = 105, so that the final is decided by
    /// then.
    /// </summary>
    private const int Ending = 126;
    private const int NextSeason = 181;

    /// <summary>
    /// xUnit creates a new instance of the class for each test case, so every case starts with a
    /// fresh server at the default date, and Dispose ends it.
    /// </summary>
    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    /// <summary>
    /// Tiers count from 1: tier 1 starts at minute 65, tier 2 at 85 and tier 3, the final, at 105.
    /// </summary>
    private static int StartOfTier(int tier) => 45 + 20 * tier;

    /// <summary>
    /// Asks the server anew on each call, so the helpers below see the season as it stands at that
    /// moment. Require and the null-forgiving operator make a refusal or missing data end the test
    /// here.
    /// </summary>
    private static KnockoutForClientData Data(TestClient client) => client.Ask<GetKnockoutDataResponse>(new GetKnockoutDataRequest(-1)).Require().clientData!;

    private static int SeasonKey(TestClient client) => Data(client).seasonData!.key;

    /// <summary>
    /// Single throws unless the client is in exactly one match of the tier, so call this only after
    /// the draw and while the client is still in the running for that tier.
    /// </summary>
    private static KnockoutFightDBEntity MatchOf(TestClient client, int tier) =>
        Data(client).getAllFightInOneTier(tier).Values.Single(fight => fight.isPlayerInThisFight(client.Key));

    /// <summary>
    /// Gives -1 as long as the client is still in the running, otherwise the final rank: 8 for a
    /// lost quarter-final, 4 for a lost semi-final. Fails for a client who doesn't take part.
    /// </summary>
    private static int RankOf(TestClient client) => Data(client).GetSelfParticipateData()!.finalRank;

    /// <summary>
    /// The place holds the season's key, the tier and the game's index as text, in this order.
    /// Passing them by hand lets a test send values that GetSearchParams wouldn't give.
    /// </summary>
    private static StartMatchmakingRequest Start(TestClient client, params List<string> place) =>
        new(client.Data.playerDeck!.Keys.First(), EGameMode.KnockoutFairFight, place);

    private static TryEnterKnockoutBattleResponse TryEnter(TestClient client, KnockoutFightDBEntity fight) =>
        client.Ask<TryEnterKnockoutBattleResponse>(new TryEnterKnockoutBattleRequest(fight.seasonKey, fight.tier, fight.gameIndex));

    /// <summary>Those that pay for a lost semi-final.</summary>
    private int RewardMails(TestClient client)
    {
        // A mail is recognised by the exact amount of coins for rank 4, so mails with other
        // amounts of money don't count.
        var coins = server.PrizeOf(RewardType.money, "KnockoutV1", rank: 4);
        return client.Data.playerMail!.Values.Count(mail =>
            mail.RewardListInMail.Any(reward => reward.rewardType == RewardType.money && reward.rewardAmount == coins));
    }

    /// <summary>
    /// Takes a minute counted from the season's start, not a step from now. Time that battles have
    /// used up is thereby made good, and the minutes in a test should rise.
    /// </summary>
    private void GoTo(double minute) => server.MoveDate(TestServer.DefaultStart.AddMinutes(minute) - server.Now);

    private TestClient SignUp()
    {
        var client = server.LogIn();
        client.Do(new KnockoutSignUpRequest(SeasonKey(client), isSignIn: true));
        return client;
    }

    /// <summary>
    /// The caller owns the fighter and has to dispose it. The search itself starts here, so the
    /// tier must already be open.
    /// </summary>
    private TestFighter Queue(TestClient client, int tier) =>
        new TestFighter(server, client).Search(EGameMode.KnockoutFairFight, MatchOf(client, tier).GetSearchParams());

    [Fact]
    public void APersonAloneGoesFromSignUpToTheTitleAndIsPaidOnce()
    {
        var ann = SignUp();
        var key = SeasonKey(ann);
        GoTo(AfterDraw);
        Assert.Equal(EShowNotifyType.AllowToShow, Data(ann).playerSignUpData!.isShowSignUpNotify);
        for (var tier = 1; tier <= 3; tier++)
        {
            // The notice for a tier comes before it starts: for tier 1 at minute 61, for later
            // tiers once the previous match is over.
            Assert.All(ann.WaitFor<KnockoutFightTimeNotifyEvent>().listNotify!, notice => Assert.Equal(tier, notice.fightTier));
            Assert.Equal(KnockOut_CannotGetReward_StillInGame, ann.Refusal(new KnockoutGainRewardRequest(key)));
            GoTo(StartOfTier(tier) + 1);
            // Also when the rival has come later.
            if (tier > 1)
            {
                // The last update for the tier is the one that counts, since earlier ones may have
                // been sent before the opponent was known.
                var told = ann.TakeEvents<KnockoutNotifyChangeEvent>().SelectMany(static change => change.updateFightList);
                Assert.True(told.Last(fight => fight.tier == tier).CanBeHandleAsNormal);
            }
            Assert.Equal(Success, TryEnter(ann, MatchOf(ann, tier)).selfQueueCheck);

            using var fighter = Queue(ann, tier);
            // With nobody else signed up the opponent is a computer, so the battle has to begin
            // within seconds instead of waiting for a person.
            fighter.PlayUntil(() => fighter.Battle != null, mostSeconds: 6);
            var players = fighter.Room!.battleSetting.playerInfoList;
            Assert.Equal(MatchOf(ann, tier).GetPlayerKeys().Order(), players.Select(static info => info.playerAccountId).Order());
            // Card levels are made equal for both sides, whatever the players own, and growth adds
            // nothing on top.
            Assert.All(players.SelectMany(static info => info.playerCardsLevelTable.Values), static level => Assert.Equal(9, level));
            Assert.All(players, static info => Assert.Equal((0, 0), (info.calculateCardGrowthLv, info.calculateCharCardGrowthLv)));
            // Seats are 0 and 1, so 1 - Seat is the opponent. Making that side leave gives Ann the
            // win without depending on how well the fighter plays.
            server.Run(() => server.Get<BattleRooms>().RoomOf(ann.Key)!.Leave(1 - fighter.Seat));
            Assert.NotNull(fighter.PlayToEnd().Find<BattleConclusion_Knockout>());
            ann.Do(new PlayerLeaveBattleRoomRequest());
        }

        GoTo(Ending);
        var data = Data(ann);
        // Eight slots give one winner, one lost finalist, two lost semi-finalists at 4 and four
        // lost quarter-finalists at 8.
        Assert.Equal([1, 2, 4, 4, 8, 8, 8, 8], data.participateTable.Values.Select(static slot => slot.finalRank).Order());
        var deck = ann.Data.playerDeck!.Values.First().GetCardsList();
        Assert.Equal(deck.Select(static card => card.CardId), data.championCards.Select(static card => card.cardId));

        var diamonds = ann.Player.AccountDiamond;
        Assert.Single(ann.Ask<KnockoutGainRewardResponse>(new KnockoutGainRewardRequest(key)).Require().chests);
        Assert.Equal(diamonds + server.PrizeOf(RewardType.diamond, "KnockoutV1", rank: 1), ann.Player.AccountDiamond);
        Assert.Equal(KnockOut_YouAlreadyGetTheReward, ann.Refusal(new KnockoutGainRewardRequest(key)));
        // Counted after the claim, so that a reward mailed again at the change of season would
        // show as an extra mail.
        var mails = ann.Data.playerMail!.Count;
        GoTo(NextSeason);
        Assert.Equal(mails, ann.Data.playerMail!.Count);
    }

    [Fact]
    public void PeopleMeetOnlyTheirOwnOpponentAndWhoeverStaysAwayLoses()
    {
        // One more than the eight slots. The ninth to sign up is left out of the draw, which the
        // check on people[8] relies on.
        List<TestClient> people = [.. Enumerable.Range(0, 9).Select(_ => SignUp())];
        GoTo(StartOfTier(1) + 1);
        Assert.True(Data(people[8]).playerSignUpData is { isSignUp: false, isShowSignUpNotify: EShowNotifyType.AllowToShow });
        // Puts the clients in the order of the table, where neighbours meet: 0 with 1, 2 with 3.
        // Single also proves that no slot went to a computer.
        var slots = Data(people[0]).participateTable.Values.Select(slot => people.Single(client => client.Key == slot.playerKey)).ToList();

        using TestFighter alone = Queue(slots[2], 1), loser = Queue(slots[0], 1), winner = Queue(slots[1], 1);
        loser.PlayUntil(() => loser.HasTurn);
        loser.Try(new ConcedePIAction(loser.Seat, EConcedeAction.WantToConcede));
        winner.PlayToEnd();
        // The opponent in slot 3 never searches. Slot 2 must not be paired with anyone else who is
        // waiting, nor with a computer.
        Assert.Null(alone.Room);
        alone.Dispose();

        GoTo(StartOfTier(1) + 11);
        // By minute 11 the tier's matches are decided. The waiting search then ends with an event
        // that carries no room, and slot 2 goes on because it was there.
        Assert.Null(slots[2].WaitFor<StartMatchmakingEvent>().roomSetting);
        // Slot 1 won its battle and slot 2 was the only one to come. In the matches of slots 4 to
        // 7 nobody came, so both sides are out.
        Assert.Equal([8, -1, -1, 8, 8, 8, 8, 8], slots.Select(RankOf));

        // Nobody comes to the only semi-final that has players, so the final stays empty.
        GoTo(Ending);
        Assert.Equal([8, 4, 4, 8, 8, 8, 8, 8], slots.Select(RankOf));
        Assert.Equal(EKnockoutGameStatus.NoPlayerFight, Data(slots[0]).getMaxFight()!.status);

        // What wasn't claimed comes by mail. The quarter-finals pay nobody who has lost there, or stayed away.
        GoTo(NextSeason);
        Assert.Equal([0, 1, 1, 0, 0, 0, 0, 0], slots.Select(RewardMails));
    }

    [Fact]
    public void AStrangerWatchesAMatchOfComputersWhoseResultCounts()
    {
        // Ann only logs in and nobody signs up, so the matches are all between computers.
        var ann = server.LogIn();
        ann.Do(new EnterOrLeaveKnockoutNotifyRequest(isEnter: true));
        GoTo(StartOfTier(1) + 4);
        var fight = Data(ann).getFight(1, 2)!;
        var room = TryEnter(ann, fight).roomSetting!;
        // Entering again must lead to the same room, not start a second battle for the same match.
        Assert.Equal(room.roomId, TryEnter(ann, fight).roomSetting!.roomId);
        Assert.NotEmpty(ann.Ask<EnterInspectRoomResponse>(new EnterInspectRoomRequest(room.roomId, fight.leftPlayerKey)).Require().pastPIA!);

        // Empties the events received so far, so that the updates read below were sent after this
        // point.
        ann.TakeEvents<KnockoutNotifyChangeEvent>();
        // Steps second by second for at most 15 minutes. It also stops when the room is gone,
        // since Find then gives null, which doesn't match the pattern.
        for (var second = 0; second < 900 && server.Run(() => server.Get<BattleRooms>().Find(room.roomId)) is { IsFinished: false }; second++)
            server.Step(TimeSpan.FromSeconds(1));
        var winner = ann.WaitFor<FinishBattleForInspectorEvent>().eloTable!.Values.Single(static player => player.rank == 1).playerId;
        var told = ann.TakeEvents<KnockoutNotifyChangeEvent>().SelectMany(static change => change.updateFightList);
        Assert.Equal(winner, told.Last(match => match.key == fight.key).GetWinnerKey());
    }

    [Fact]
    public void MatchesThatNobodySawGetReplaysWithTheirRealWinners()
    {
        var ann = server.LogIn();
        GoTo(Ending);
        var data = Data(ann);
        // No replay is stored by the end of the season. The ones below come into being when they
        // are asked for.
        Assert.Equal(0, server.Run(() => server.Get<ReplayTable>().Count($"")));

        var final = ann.Ask<KnockoutGetDetailAndReplayResponse>(new KnockoutGetDetailAndReplayRequest(data.seasonData!.key, 3, 0)).simpleReplay!;
        Assert.Equal(data.getMaxFight()!.GetWinnerKey(), WinnerOf(final));
        // The list has to return the replay that the detail request made, with the same key,
        // rather than another one for the same match.
        Assert.Equal(final.recordBase.key, Assert.Single(ListOf(3)).recordBase.key);
        Assert.Equal(data.getAllFightInOneTier(2).Values.Select(static fight => fight.GetWinnerKey()), ListOf(2).Select(WinnerOf));

        List<SimpleBattleReplay> ListOf(int tier) => ann.Ask<GetListReplayResponse>(
            new GetListReplayRequest(new(20, EReplayListType.Knockout, EGameMode.KnockoutFairFight, tier, otherParam: data.seasonData.key))).replayList!;

        static string WinnerOf(SimpleBattleReplay replay) => replay.players.Values.Single(static player => player.isWin).playerAccountId;
    }

    /// <summary>
    /// The minutes at which the server stops and starts again, then the rank right after the start.
    /// At 70 the first tier has run 5 minutes and can still be played, so -1; at 76 it has run 11,
    /// so the absent player is out with 8. Null means that the season is over and a new one is
    /// shown.
    /// </summary>
    [Theory]
    [InlineData(10, AfterDraw, -1)]
    [InlineData(10, 70, -1)]
    [InlineData(AfterDraw, 76, 8)]
    [InlineData(66, 106, 8)]
    [InlineData(86, Ending, 8)]
    [InlineData(10, NextSeason, null)]
    [InlineData(Ending, 60 * 24 * 400, null)]
    public void WhatFellDueWhileTheGameWasClosedIsSettledOnce(int closedAt, int openedAt, int? rank)
    {
        var ann = SignUp();
        var key = SeasonKey(ann);
        GoTo(closedAt);
        server.Stop();
        // The clock is moved while the server is down, so that everything that fell due in between
        // has to be settled by Start.
        server.Clock.MoveDate(TimeSpan.FromMinutes(openedAt - closedAt));
        server.Start();
        // Read from the server's own data because Ann hasn't reconnected yet.
        Assert.Equal(rank, server.PlayerDataOf(ann.Key).knockoutData!.GetSelfParticipateData()?.finalRank);

        // Cases that opened earlier go on to the next season. The restart after it would show
        // anything that is settled a second time.
        GoTo(Math.Max(openedAt, NextSeason));
        server.Restart();
        ann.Reconnect();
        Assert.Equal(0, RewardMails(ann));
        Assert.Equal(KnockOut_NotExist, ann.Refusal(new KnockoutGainRewardRequest(key)));
        Assert.Equal(0, server.Run(() => server.Get<ReplayTable>().Count($"") + server.Get<KnockoutSeasons>().Count($"")));
    }

    [Fact]
    public void ABattleThatOutlastsItsRoundIsJudgedAndEnded()
    {
        var ann = SignUp();
        // Leaves 0.6 seconds of the tenth minute, so the battle starts in time but can't end
        // within it.
        GoTo(StartOfTier(1) + 9.99);
        using var fighter = Queue(ann, 1);
        // Waits until the two sides differ in life, since a tie would leave the expected winner
        // open. While there is no battle the count is null and the condition false.
        fighter.PlayUntil(() => fighter.Battle?.dataModel.players.Select(static player => player.GetLifePercentage()).Distinct().Count() == 2
            && fighter.HasTurn);
        var leads = fighter.Battle!.dataModel.players.MaxBy(static player => player.GetLifePercentage())!.playerIndex == fighter.Seat;
        fighter.Dispose();
        server.Stop();
        server.Clock.MoveDate(TestServer.DefaultStart.AddMinutes(StartOfTier(2)) - server.Now);
        server.Start();

        ann.Reconnect();
        Assert.Equal(leads ? -1 : 8, RankOf(ann));
        // The fighter doesn't act by itself, so the result comes from the judgement and not from
        // further moves.
        using var resumed = new TestFighter(server, ann) { Answers = false };
        resumed.Resume();
        var result = resumed.PlayToEnd().Find<BattleConclusion_NormalWinLose>()!.normalWinLose;
        // The battle must end with the same winner as the bracket, which has been settled by life
        // at the start.
        Assert.Equal(leads ? EBattleResult.Win : EBattleResult.Lose, result);
    }

    /// <summary>
    /// Minutes after the start of tier 1. Reopened at 9 there is still time to play the match
    /// again; from 12 on it is over.
    /// </summary>
    [Theory]
    [InlineData(8, 9, true)]
    [InlineData(8, 12, false)]
    [InlineData(14, 15, false)]
    [InlineData(14, 40, false)]
    public void AnUpdateDuringAMatchPutsNobodyOut(int closedAt, int openedAt, bool canPlayAgain)
    {
        var ann = SignUp();
        GoTo(StartOfTier(1) + 7);
        using var fighter = Queue(ann, 1);
        fighter.PlayUntil(() => fighter.HasTurn);
        fighter.Dispose();
        // Makes the stored battle unfit to be resumed, as a new game version would, so the restart
        // can't simply continue it.
        server.OutdateBattleOf(ann.Key);
        GoTo(StartOfTier(1) + closedAt);
        server.Stop();
        server.Clock.MoveDate(TimeSpan.FromMinutes(openedAt - closedAt));
        server.Start();
        ann.Reconnect();

        Assert.Equal(canPlayAgain ? Success : KnockOut_Queue_FightDataError, TryEnter(ann, MatchOf(ann, 1)).selfQueueCheck);
        GoTo(StartOfTier(1) + Math.Max(openedAt, 11));
        // Not compared with -1, because in the last case the clock stands at 65 + 40 = 105. Tier 2
        // began at 85 and Ann has missed it, so she may already have a later rank.
        Assert.NotEqual(8, RankOf(ann));
        Assert.Equal(ann.Key, MatchOf(ann, 1).GetWinnerKey());
    }

    [Fact]
    public void SeasonsThatNobodyTakesPartInLeaveNothingBehind()
    {
        var ann = server.LogIn();
        var first = SeasonKey(ann);
        GoTo(Ending);
        // Ten years on, plus ten minutes so that sign-up is open for the last request.
        GoTo(60 * 24 * 3650 + 10);
        Assert.NotEqual(first, server.PlayerDataOf(ann.Key).knockoutData!.seasonData!.key);
        // Ann was shown seasons, yet none is stored: a season without participants leaves no row.
        Assert.Equal(0, server.Run(() => server.Get<KnockoutSeasons>().Count($"")));
        ann.Do(new KnockoutSignUpRequest(SeasonKey(ann), isSignIn: true));
    }

    [Fact]
    public void HostileRequestsAreRefused()
    {
        var (ann, bob) = (SignUp(), SignUp());
        var key = SeasonKey(ann);
        // Signing out answers with a code of its own instead of Success, so the code is compared
        // directly.
        Assert.Equal(Knockout_SignOutSuccess, bob.Ask<ResponseBase>(new KnockoutSignUpRequest(key, isSignIn: false)).ResultCode);
        Expect(ann, Knockout_AlreadySignUp, new KnockoutSignUpRequest(key, isSignIn: true));
        Expect(bob, KnockOut_NotExist, new KnockoutSignUpRequest(int.MinValue, isSignIn: true));
        Expect(ann, KnockOut_YouAreNotParticipate, new KnockoutGainRewardRequest(key));

        GoTo(AfterDraw);
        var own = MatchOf(ann, 1);
        var notice = Data(ann).fightNotifyList[0];
        Expect(bob, KnockOut_NotInSignUpTime, new KnockoutSignUpRequest(key, isSignIn: true));
        Expect(ann, KnockOut_Queue_FightTimeError, Start(ann, own.GetSearchParams()));
        // Bob sends a notice that belongs to Ann. The next check makes sure that hers is
        // unchanged.
        Expect(bob, KnockOut_YouAreNotParticipate, new KnockoutSetNotifyFlagRequest(key, KnockoutSetNotifyFlagRequest.EKONotifyFlagType.NearFight, notice));
        Assert.Equal(EShowNotifyType.AllowToShow, Data(ann).fightNotifyList[0].isShowSignUpNotify);

        GoTo(StartOfTier(1) + 1);
        Expect(ann, KnockOut_NotInSignUpState, new KnockoutSignUpRequest(key, isSignIn: false));
        Expect(bob, KnockOut_Queue_FightDataError, Start(bob, own.GetSearchParams()));
        // A real place in the final, but one that Ann hasn't reached. The next one has numbers
        // that can be read but name no match.
        Expect(ann, KnockOut_Queue_FightDataError, Start(ann, $"{key}", "3", "0"));
        Expect(ann, KnockOut_Queue_FightDataError, Start(ann, $"{key}", "-1", $"{int.MaxValue}"));
        Expect(ann, KnockOut_Queue_SeasonTimeError, Start(ann, $"{key + 180}", "1", $"{own.gameIndex}"));
        // Neither a number as key nor a third part, so this fails on its form, before any season
        // or match is looked up.
        Expect(ann, KnockOut_Queue_DataError, Start(ann, "first", "1"));
        Expect(bob, KnockOut_Queue_FightDataError, new TryEnterKnockoutBattleRequest(key, int.MaxValue, -1));
        // Bob may watch in principle, but Ann's match has no battle yet that he could be let into.
        Assert.Equal(BattleRoom_CannotInspect, TryEnter(bob, own).watchCheck);

        static void Expect(TestClient client, GameOPResultCode code, RequestBase request) => Assert.Equal(code, client.Refusal(request));
    }
}
