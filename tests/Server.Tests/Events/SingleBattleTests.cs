/*
 * Tests the single battle event against a TestServer: a run opens, closes to new battles and then
 * pays its leaderboard, while the next run begins. Most tests log in a client, start a battle
 * through Fight or a plain request, and compare diamonds, scores and result codes before and
 * after. To reach the battles that cost a fee, they write five earlier battles for the run's key
 * into the player's data. Stops, restarts and clock moves check that a fee is kept when the battle
 * counts and returned when it can't.
 */
using static ZarnGame.GameOPResultCode;

namespace ZarnGame;

public sealed class SingleBattleTests
{
    private const string Event = "SingleBattleV1";
    private const EGameMode Mode = EGameMode.PvAISpecialSingleMode;

    private static GetSingleBattleInfoResponse Info(TestClient player) => player.Ask<GetSingleBattleInfoResponse>(new GetSingleBattleInfoRequest(Event));

    private static StartMatchmakingRequest Start(TestClient player, string eventId = Event) => new(player.Data.playerDeck!.Keys.First(), Mode, [eventId]);

    /// <summary>
    /// Without a range it asks for up to 100 rows from the top. The caller's own row comes back
    /// separately as myData.
    /// </summary>
    private static GetLeaderBoardResponse Board(TestClient player, int runKey, int start = 0, int count = 100) =>
        player.Ask<GetLeaderBoardResponse>(new GetLeaderBoardRequest(ELeaderBoardType.SingleBattle, mainKey: runKey, startIndex: start, itemCount: count));

    /// <summary>
    /// The fighter is created before the request is sent, so it is already there when the battle
    /// starts. The caller disposes it.
    /// </summary>
    private static TestFighter Fight(TestServer server, TestClient player)
    {
        var fighter = new TestFighter(server, player);
        player.Do(Start(player));
        return fighter;
    }

    /// <summary>
    /// Read inside server.Run, as the other game data here is, instead of being copied into the
    /// tests as a number.
    /// </summary>
    private static int FeeOf(TestServer server) => server.Run(static () => GameDefinitions.Instance.SINGLE_BATTLE_PARTICIPATE_FEE_DIAMOND);

    private static void MoveTo(TestServer server, DateTime time) => server.MoveDate(time - server.Now);

    [Fact]
    public void APersonAlonePlaysARunAndTakesEachRewardOnce()
    {
        using var server = new TestServer();
        var ann = server.LogIn(AccountStage.WeekOld);
        var key = Info(ann).SingleBattle_Current!.key;
        // Thresholds of 1, 2 and 3 points let one ordinary battle pass all three steps, so that
        // all step rewards fall due at once.
        server.Run(() =>
        {
            server.Get<SingleBattleRuns>()[key].firstThreshold = 1;
            server.Get<SingleBattleRuns>()[key].secondThreshold = 2;
            server.Get<SingleBattleRuns>()[key].thirdThreshold = 3;
        });
        // Read again after the change and ahead of the battle, as the base for the amounts
        // expected below.
        var (run, before) = (Info(ann).SingleBattle_Current!, ann.Data);

        using var first = Fight(server, ann);
        var fight = first.PlayToEnd().Find<BattleConclusion_SingleBattle>()!.updateSingleBattleData!.singleFight!;
        // The reported score must be the sum of the points that the battle itself has counted for
        // this seat.
        Assert.Equal(server.Run(() => first.Battle!.dataModel.GetScorePoints(first.Seat)!.Sum(static score => score.points)), fight.score);
        // The person sits in seat 0 on the run's own map, and the opponent at index 1 has a
        // million life, so the battle is about points rather than a knockout.
        Assert.Equal((run.mapID, 0, 1000000), server.Run(() =>
            (first.Room!.battleSetting.overrideMapID, first.Seat, first.Room.battleSetting.playerInfoList[1].maxLife)));
        var paid = (
            before.playerDBEntity!.AccountMoney + OfAllSteps(RewardType.money),
            before.playerDBEntity.AccountDiamond + OfAllSteps(RewardType.diamond),
            before.playerChest!.Count + OfAllSteps(RewardType.chest));
        Assert.Equal(paid, (ann.Player.AccountMoney, ann.Player.AccountDiamond, ann.Data.playerChest!.Count));
        // Battles of this event don't count towards the total of played games.
        Assert.Equal(before.playerDBEntity.TotalPlayCount, ann.Player.TotalPlayCount);
        ann.Do(new PlayerLeaveBattleRoomRequest());
        first.Dispose();

        using var second = Fight(server, ann);
        second.PlayUntil(() => second.HasTurn);
        second.Try(new ConcedePIAction(second.Seat, EConcedeAction.WantToConcede));
        second.PlayToEnd();
        // The second battle must not pay the steps again, so the totals stay where the first one
        // left them.
        Assert.Equal(paid, (ann.Player.AccountMoney, ann.Player.AccountDiamond, ann.Data.playerChest!.Count));
        var own = Board(ann, key).myData;
        // The board keeps the better battle with its record, while the conceded one still counts
        // as a participation, hence 2.
        Assert.Equal((fight.score, fight.recordKey, 2), (own.score, own.battleRecordKey, ann.Data.participateTimeOfEachSingleBattle![key]));
        Assert.Equal(run.key, ann.Ask<GetReplayDetailResponse>(new GetReplayDetailRequest(own.battleRecordKey, true)).singleBattleEvent!.key);

        var claim = new GetSingleBattleBoardRewardRequest(Event, run.sequnceValue);
        // The same claim is sent in each phase: refused while the run is open, refused while it
        // closes, paid in the reward phase and refused once it has been paid.
        Assert.Equal(SingleBattle_Reward_OpeningTime, ann.Refusal(claim));
        MoveTo(server, server.Run(() => run.EndOfOpeningTime).AddMinutes(1));
        Assert.Equal(SingleBattle_Reward_ClosingTime, ann.Refusal(claim));
        Assert.Null(Info(ann).SingleBattle_WithReward);

        // Closed over the reward phase and two more runs.
        server.Stop();
        // Moved while the server is down, so the start has to catch up on several runs at once.
        server.Clock.MoveDate(TimeSpan.FromDays(16));
        server.Start();
        ann.Reconnect();
        var info = Info(ann);
        Assert.Equal((key, 1, fight.score), (info.SingleBattle_WithReward!.key, info.rank, info.score));
        // Two runs have passed unseen: with n as the number of the played run, n + 1 and n + 2 are
        // over and n + 3 is open.
        Assert.Equal(run.sequnceValue + 3, info.SingleBattle_Current!.sequnceValue);
        var diamonds = ann.Player.AccountDiamond;
        Assert.Single(ann.Ask<GetSingleBattleBoardRewardResponse>(claim).chests);
        Assert.Equal(diamonds + server.PrizeOf(RewardType.diamond, Event, rank: 1), ann.Player.AccountDiamond);
        Assert.Equal(SingleBattle_Reward_AfterFinishTime, ann.Refusal(claim));
        // After the claim the rank is no longer reported, and -1 stands for none.
        Assert.Equal(-1, Info(ann).rank);

        int OfAllSteps(RewardType kind) => server.AmountOf(kind, static () => SingleBattleMainExcelManager.Instance.GetDataByID(Event)!.rewardPool);
    }

    /// <summary>
    /// Minutes after the end of the opening phase. At 30 the run is still closing and the battle
    /// counts; at 90 the reward phase has begun and it doesn't.
    /// </summary>
    [Theory]
    [InlineData(30, true)]
    [InlineData(90, false)]
    public void ABattleThatIsResumedAfterTheOpeningPhaseCountsOnlyWhileTheRunCloses(int minutesLate, bool counts)
    {
        using var server = new TestServer();
        var ann = server.LogIn(AccountStage.WeekOld);
        var run = Info(ann).SingleBattle_Current!;
        // Five battles use up the free ones, so this battle costs the fee and a refund can be
        // seen.
        ann.Change(data => data.participateTimeOfEachSingleBattle = new() { [run.key] = 5 });
        var diamonds = ann.Player.AccountDiamond;
        using var fighter = Fight(server, ann);
        fighter.PlayUntil(() => fighter.HasTurn);
        Assert.Equal(diamonds - FeeOf(server), ann.Player.AccountDiamond);

        var late = server.Run(() => run.EndOfOpeningTime).AddMinutes(minutesLate);
        server.Stop();
        server.Clock.MoveDate(late - server.Now);
        server.Start();
        ann.Reconnect();
        fighter.Resume();
        // The battle has to be rebuilt from storage before the fighter can concede in it.
        fighter.PlayUntil(() => fighter.Battle != null);
        fighter.Try(new ConcedePIAction(fighter.Seat, EConcedeAction.WantToConcede));
        fighter.PlayToEnd();
        ann.Do(new PlayerLeaveBattleRoomRequest());

        // A battle that counts keeps its fee. One that comes too late gives it back, and the next
        // check makes sure that it leaves no score either.
        Assert.Equal(counts ? diamonds - FeeOf(server) : diamonds, ann.Player.AccountDiamond);
        // The table may be missing when nothing was scored. The comparison with true turns that
        // null into false.
        Assert.Equal(counts, ann.Data.highestPointOfEachSingleBattle?.ContainsKey(run.key) == true);
        Assert.Equal(counts ? SingleBattle_StartGame_ClosingTime : SingleBattle_StartGame_RewardTime, ann.Refusal(Start(ann)));
    }

    [Fact]
    public void ComputerAccountsFillTheBoardOverTheRunWithDecksAndRanksOfTheirOwn()
    {
        // A fixed start makes the board's early size predictable enough for the range checked
        // below.
        using var server = new TestServer(startedAt: new DateTime(2036, 1, 7, 1, 0, 0));
        var ann = server.LogIn();
        var run = Info(ann).SingleBattle_Current!;
        var early = Board(ann, run.key);
        Assert.InRange(early.totalTreeCount, 5, 20);
        // Without a battle the player has no place on the board, shown as -1 for both rank and
        // score.
        Assert.Equal((-1, -1), (early.myData.globalRank, early.myData.score));

        // An hour before the finish all computer accounts have their scores, where at the start
        // only 5 to 20 rows were there.
        MoveTo(server, run.finishTime.AddHours(-1));
        var rows = Board(ann, run.key).list;
        Assert.Equal(Enumerable.Range(1, SingleBattleBoard.ComputerScores), rows.Select(static row => row.globalRank));
        // Ranks start at 1 and so does the start index: 21 with 20 rows gives the second page,
        // beginning with rank 21. The calls that leave the start at 0 also begin with rank 1.
        Assert.Equal((1, 21), (Board(ann, run.key, 1, 20).list[0].globalRank, Board(ann, run.key, 21, 20).list[0].globalRank));

        var cards = ann.Ask<GetSingleBattleRecordDeckResponse>(new GetSingleBattleRecordDeckRequest(rows[0].recordPlayerKey)).cards;
        Assert.Equal(EBattleRecordCardType.Character, cards[0].recordType);
        // The character comes first and has no place in this count. The cards after it are
        // numbered from 0 without gaps.
        Assert.Equal(Enumerable.Range(0, cards.Count - 1), cards.Skip(1).Select(static card => card.cardIndex));
    }

    [Fact]
    public void BattlesBeyondTheFreeOnesCostTheFee()
    {
        using var server = new TestServer();
        var ann = server.LogIn(AccountStage.WeekOld);
        var (key, fee) = (Info(ann).SingleBattle_Current!.key, FeeOf(server));
        ann.Change(data =>
        {
            data.participateTimeOfEachSingleBattle = new() { [key] = 5 };
            // One diamond short of the fee, the closest amount that must still be refused.
            data.playerDBEntity!.AccountDiamond = fee - 1;
        });

        Assert.Equal(StartSingleMode_NoEnoughFee, ann.Refusal(Start(ann)));
        // Saying that an advertisement was watched doesn't replace the fee unless its key is
        // known, even with isRewarded set.
        foreach (var adKey in (int[])[AdRules.NoAdKey, 77])
            Assert.Equal(ADToken_NotFound, ann.Refusal(new StartMatchmakingRequest(Start(ann).mmInputData!, needAd: true, adKey, isRewarded: true)));

        ann.Change(data => data.playerDBEntity!.AccountDiamond = fee + 2);
        ann.Do(Start(ann));
        // Reconnecting ends the search, so after the wait nothing has been charged.
        ann.Reconnect();
        server.Wait(2);
        Assert.Equal(fee + 2, ann.Player.AccountDiamond);

        ann.Do(Start(ann));
        // The request was accepted with enough diamonds, but the fee is checked again when the
        // battle is about to start. The refusal then comes as an event, and no room is opened.
        ann.Change(data => data.playerDBEntity!.AccountDiamond = fee - 1);
        Assert.Equal(StartSingleMode_NoEnoughFee, ann.WaitFor<StartMatchmakingEvent>().resultCode);
        Assert.Equal((fee - 1, -1), (ann.Player.AccountDiamond, ann.Player.RoomID));

        ann.Change(data => data.playerDBEntity!.AccountDiamond = fee + 2);
        ann.Do(Start(ann));
        server.Wait(2);
        // This time the search runs through: fee + 2 less the fee leaves 2, so the fee is taken
        // once.
        Assert.Equal(2, ann.Player.AccountDiamond);
    }

    [Fact]
    public void ABattleThatEndsWithAnUpdateReturnsItsFee()
    {
        using var server = new TestServer();
        var ann = server.LogIn(AccountStage.WeekOld);
        var key = Info(ann).SingleBattle_Current!.key;
        ann.Change(data => data.participateTimeOfEachSingleBattle = new() { [key] = 5 });
        var diamonds = ann.Player.AccountDiamond;
        using var fighter = Fight(server, ann);
        fighter.PlayUntil(() => fighter.HasTurn);
        Assert.Equal(diamonds - FeeOf(server), ann.Player.AccountDiamond);

        // Marks the stored room as one from another game version, so that the restart can't resume
        // it.
        server.Run(() => server.Get<RoomTable>()[fighter.Room!.roomId].Setting.battleSetting.gameVersion = 0);
        server.Restart();
        // Ann hasn't reconnected, so the refund has to come from the restart itself and not from
        // her return.
        Assert.Equal(diamonds, ann.Player.AccountDiamond);
    }

    /// <summary>
    /// The two ways a battle can break: an input that keeps failing while the server runs (true),
    /// or stored inputs that can't be played again after a restart (false).
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ABattleThatIsClosedWithoutAResultReturnsItsFee(bool isBuiltAgain)
    {
        using var server = new TestServer(static options => options with { ExtraServices = [typeof(ResumeTests.FailingStep)] });
        var ann = server.LogIn(AccountStage.WeekOld);
        var key = Info(ann).SingleBattle_Current!.key;
        ann.Change(data => data.participateTimeOfEachSingleBattle = new() { [key] = 5 });
        var diamonds = ann.Player.AccountDiamond;
        using var fighter = Fight(server, ann);
        fighter.PlayUntil(() => fighter.HasTurn);
        Assert.Equal(diamonds - FeeOf(server), ann.Player.AccountDiamond);

        if (isBuiltAgain)
        {
            // The errors are intended here and would otherwise fail the test.
            server.FailsOnErrors = false;
            // Without an end to the failures, building the battle again can't help, and the server
            // has to give it up.
            server.Get<ResumeTests.FailingStep>().Failures = int.MaxValue;
            // Three failures are needed before the room is closed. The wait after each attempt
            // gives the server time to deal with it.
            for (var attempt = 0; attempt < 3; attempt++)
            {
                fighter.Try(new ConcedePIAction(fighter.Seat, EConcedeAction.WantToConcede));
                server.Wait(1.1);
            }
            Assert.Equal(3, server.TakeErrors().Count);
        }
        else
        {
            // An input with index 999 doesn't follow on from those already stored, so the battle
            // can't be rebuilt from them.
            server.Run(() => server.Get<RoomInputTable>().Add(fighter.Room!.roomId, new StartTurnPIAction { piaIndex = 999 }));
            server.Restart();
            ann.Reconnect();
            // Asked without Require, since the answer may be a refusal. Entering is what makes the
            // server try to rebuild the battle.
            ann.Ask<ResponseBase>(new EnterBattleRoomRequest(fighter.Room!.roomId, fighter.Room.password, ann.Key));
        }
        Assert.Equal((diamonds, -1), (ann.Player.AccountDiamond, ann.Player.RoomID));
        // Besides getting the diamonds back, the player is told the amount, which must equal the
        // fee.
        Assert.Equal(FeeOf(server), ann.WaitFor<RoomClosedEvent>().returnedDiamonds);
    }

    [Fact]
    public void HostileRequestsChangeNothing()
    {
        using var server = new TestServer();
        var ann = server.LogIn(AccountStage.WeekOld);
        var run = Info(ann).SingleBattle_Current!;
        (RequestBase, GameOPResultCode)[] cases =
        [
            (new GetSingleBattleInfoRequest(null), StartSingleMode_NoCorrespondingEvent),
            (Start(ann, "Other"), StartSingleMode_NoCorrespondingEvent),
            (new StartMatchmakingRequest(-5, Mode, [Event]), StartSingleMode_NoSuchDeckError),
            (new GetSingleBattleBoardRewardRequest(Event, int.MaxValue), StartSingleMode_NoCorrespondingEvent),
            (new GetSingleBattleRecordDeckRequest(int.MinValue), ReplayNotFound),
            (new GetLeaderBoardRequest(ELeaderBoardType.SingleBattle, mainKey: -1), StartSingleMode_NoCorrespondingEvent),
            (new GetLeaderBoardSocialRewardRequest(run.key, ESocialType.SocialNet, ESocialRewardType.DailyShare), ThisFunctionIsNotExist),
            (new Test_SingleBattleCheatRequest(ESingleBattleCheatType.FinishBattle, run.key, 99999), ThisFunctionIsNotExist),
        ];
        foreach (var (request, code) in cases)
            Assert.Equal(code, ann.Refusal(request));

        var banned = server.Run(() => run.GetBannedCardList().First());
        // Puts a card that the run bans into the deck Start uses, which is the first one.
        ann.Change(data => data.playerDeck!.Values.First().CardsInDeck[0].CardId = banned);
        Assert.Equal(StartSingleMode_HasInvalidCardError, ann.Refusal(Start(ann)));
        // The run is now in its reward phase, so the refusal is about the missing score and not
        // about the time.
        MoveTo(server, run.finishTime.AddHours(-1));
        Assert.Equal(SBattle_Leaderboard_NotInRank, ann.Refusal(new GetSingleBattleBoardRewardRequest(Event, run.sequnceValue)));
    }

    [Fact]
    public void SharingPaysOnceADayAndTheFriendsRewardNeedsFriendsWithScores()
    {
        using var server = new TestServer();
        var ann = server.LogIn();
        var key = Info(ann).SingleBattle_Current!.key;
        // Social rewards need an account with this login. In the test above, where it isn't set, a
        // daily share is refused as a function that doesn't exist.
        ann.Change(static data => data.playerDBEntity!.LoginMethod = LoginType.SocialNet);
        GetLeaderBoardSocialRewardRequest share = new(key, ESocialType.SocialNet, ESocialRewardType.DailyShare);
        GetLeaderBoardSocialRewardRequest friends = new(key, ESocialType.SocialNet, ESocialRewardType.PeriodicParticipate);

        ann.Do(share);
        // The share was already paid today. The friends' reward is refused for another reason: Ann
        // has no friends with a score yet.
        Assert.Equal((SingleBattle_SocialReward_Duplicate, SBattle_Leaderboard_NotInRank), (ann.Refusal(share), ann.Refusal(friends)));
        // Takes three accounts from the board as friends, since these are sure to have a score in
        // this run.
        foreach (var row in Board(ann, key, count: 3).list) server.Run(() => server.Get<Friendships>().Add(ann.Key, row.smallPlayerData!.playerKey));
        ann.Do(friends);
        server.MoveDate(TimeSpan.FromDays(1));
        ann.Do(share);
        // The share is paid again on the next day, but the friends' reward stays used up for the
        // same run.
        Assert.Equal(SingleBattle_SocialReward_Duplicate, ann.Refusal(friends));
    }
}
