/*
 * Plays the weekly union events through client requests: the shopping event with its boss fights
 * and market board, and the territory war that opens on Thursday. The clock starts on a Monday at
 * noon, and GoTo moves it to a day counted from there, which decides what is open. Ann, a veteran
 * in a union, is logged in before each test, and the helpers at the end build requests, play
 * fights and read boards, for her unless told otherwise. A fight is started by Fight, played on by
 * its fighter and closed by Leave.
 */
using static ZarnGame.GameOPResultCode;

namespace ZarnGame;

public sealed class UnionActivityTests : IDisposable
{
    private const int CurrentRun = UnionActivityDBEntity.CurrentRun;

    private static readonly DateTime Monday = new(2026, 1, 5, 12, 0, 0);

    private readonly TestServer server = new(startedAt: Monday);
    private readonly TestClient ann;

    public UnionActivityTests() => ann = server.LogIn(AccountStage.Veteran);

    /// <summary>
    /// Each read asks the server again, so the result follows the clock. A test that needs an
    /// earlier run later on has to keep it in a local, as the weekly test does to compare two
    /// targets.
    /// </summary>
    private ShoppingActivityDBEntity Shopping => Info().shoppingData!;

    private UnionActivity_TerritoryEventData War => ann.Ask<GetTerritoryActivityResponse>(new GetTerritoryActivityRequest(CurrentRun)).territoryEventData!;

    public void Dispose() => server.Dispose();

    [Fact]
    public void EveryBossCanBeKilledWithTheStarterDeckAtItsLevel()
    {
        const int MostFights = 30;
        HashSet<string> killed = [], bosses = [];
        var key = server.CreateAccount().PlayerKey;
        // One week is played for each target in the table, so that the rotation has the time to
        // bring them all.
        var targets = server.Run(static () => ShoppingActivityMainExcelManager.Instance.GetList().Sum(static row => row.targetIdList.Count));
        // The clock moves in the loop's step, after the week's server.Run has returned. The
        // account and the current event are therefore looked up anew in each round.
        for (var week = 0; week < targets; week++, server.MoveDate(TimeSpan.FromDays(7))) server.Run(() =>
        {
            var account = server.Server.Accounts[key];
            var shopping = server.Get<ShoppingEvent>().Current!.Shopping!;
            bosses.UnionWith(UnionBossFightExcelManager.Instance.GetList().Select(static row => row.stageId));
            foreach (var stage in shopping.stagesInThisActivity)
            {
                // The deck is set to the account level of the boss's own AI before the fights, so
                // a boss has to be beatable by a player of its level.
                StagedFight.Equip(account.Data, AI_PersonalityExcelManager.Instance.GetDataByID(stage.EnemyAIID)!.AccountLv);
                // The seeds 1 to 30 each give one fight, and Any stops at the first win. A boss
                // fails the test only if it survives all thirty.
                if (Enumerable.Range(1, MostFights).Any(seed =>
                    new StagedFight(server.Get<BossFightMode>(), account, $"{shopping.key}", $"{stage.Key}").Play(seed).HasKilledRival))
                    killed.Add(stage.stageExcelID);
            }
        });
        // Sets have no order, so both are sorted. A boss that never appeared is missing from the
        // right side just like one that never lost.
        Assert.Equal(bosses.Order(), killed.Order());
    }

    [Fact]
    public void AWeekWithAUnionBringsBossFightsAWarAndTheirRewards()
    {
        // Monday: two free boss fights, and a third with a ticket.
        var shopping = Shopping;
        var scoreBefore = Board().selfUnionRecord!.score;
        var first = Win(BossFight(shopping, stage: 0));
        // Counted from the battle's own model before Leave disposes the fighter, to be compared
        // with what the board has recorded.
        var gathered = first.Battle!.dataModel.players[first.Seat].ownedIngredients.Values.Sum();
        Leave(first);
        Assert.True(gathered > 0);
        Assert.Equal(gathered, Assert.Single(Board().selfRawRecord!).firstItemQuantity);
        // Other members can raise the union's score as well, so Ann's ingredients give only a
        // lower bound.
        Assert.True(Board().selfUnionRecord!.score >= scoreBefore + gathered);
        Concede(Fight(ann, BossFight(shopping, stage: 1)));
        // The two free entries are used up, and the same request passes once the ticket is bought.
        Assert.Equal(UnionActivity_PlayTimeReachLimitError, ann.Refusal(BossFight(shopping, stage: 2)));
        ann.Do(new BuyUnionActivityTicketRequest(shopping.key, AdRules.NoAdKey));
        Concede(Fight(ann, BossFight(shopping, stage: 2)));
        Assert.Equal(UnionActivity_NotLegalTimeToGetReward, ann.Refusal(Claim(shopping)));

        // Tuesday brings new entries. The computer members have gone on.
        var mondayTotal = Board().unionList!.Sum(static union => union.score);
        // The total was taken before the clock moves, so the comparison below measures what a day
        // adds.
        GoTo(day: 1);
        Concede(Fight(ann, BossFight(shopping, stage: 0)));
        // Three fights on Monday and one on Tuesday make 4: conceded fights count, the refused
        // request doesn't.
        Assert.Equal(4, Board().memberList!.Single(member => member.MemberKey == ann.Key).joinedTimes);
        Assert.True(Board().unionList!.Sum(static union => union.score) > mondayTotal);

        // Thursday: the market pays by rank, once, and the war begins.
        GoTo(day: 3);
        Assert.Equal(UnionActivity_EventIsClosed, ann.Refusal(BossFight(shopping, stage: 0)));
        var rank = Board().selfUnionRecord!.rank;
        var claim = ann.Ask<GetUnionActivityInfoResponse>(Claim(shopping)).Require();
        var range = server.Run(() => LeaderBoardRewardManager.Instance.GetReward("UnionShopping", rank, -1)!);
        // Each entry of the pool comes out either as a reward or as a chest, so the two counts
        // together must give the size of the pool.
        Assert.Equal(range.rewardPool.Count, claim.finalReward!.rewards.Count + (claim.chests?.Count ?? 0));
        Assert.Equal(UnionActivity_HasAlreadyCheckedToGetReward, ann.Refusal(Claim(shopping)));

        var war = War;
        var stageKey = war.StageKey(0);
        var battle = Fight(ann, TerritoryBattle(war, stageKey));
        var sides = battle.PlayToEnd().Find<BattleConclusion_UnionTerritory>()!.conclusionData;
        Leave(battle);
        Assert.Equal(2, sides.Values.DistinctBy(static side => side.unionData!.UnionKey).Count());
        Assert.InRange(sides[ann.Key].earnScore, 1, 200);
        // The conclusion carries the union's score from before this battle. With 500 there and 120
        // earned, the stage would have to stand at 620.
        Assert.Equal(sides[ann.Key].unionScore + sides[ann.Key].earnScore, Standing(stageKey).score);
        var replays = ann.Ask<GetTerritoryReplayResponse>(new GetTerritoryReplayRequest(war.activityKey, stageKey: stageKey));
        // Exactly one replay is expected. Its scores are looked up by the replay's key and then by
        // seat.
        Assert.Equal(sides[ann.Key].earnScore, replays.replayPlayerScore![Assert.Single(replays.replayData!).recordBase.key][battle.Seat]);
        Assert.Equal(stageKey, ann.Ask<GetReplayDetailResponse>(new GetReplayDetailRequest(replays.replayData![0].recordBase.key, true)).territoryStage!.Key);
        // A single battle earns 200 at most, so the points for the goal and the first place are
        // booked directly.
        AddPoints(stageKey, 3000);
        Assert.Equal(UnionActivity_NotLegalTimeToGetReward, ann.Refusal(Claim(war, stageKey)));

        // Sunday, after a restart: the stage pays for its goal and for the first place.
        server.Restart();
        ann.Reconnect();
        GoTo(day: 6);
        Assert.Equal(1, Standing(stageKey).rank);
        var money = ann.Player.AccountMoney;
        // Takes away the medal events that have come so far, so that the later count covers the
        // claim alone.
        ann.TakeEvents<UpdateMedalAchieveEvent>();
        var reward = ann.Ask<GetTerritoryStageLeaderboardResponse>(Claim(war, stageKey)).Require();
        // One of the first three places gives the medal, whichever event brings it first.
        Assert.Equal(rank <= 3 ? 0 : 1, ann.TakeEvents<UpdateMedalAchieveEvent>().Count);
        var coins = server.AmountOf(RewardType.money, () => war.GetStageMinRewardPool(stageKey)!);
        Assert.Equal((money + coins, "gold"), (ann.Player.AccountMoney, Assert.Single(reward.chests!).ChestTypeID));
        Assert.Equal(UnionActivity_HasAlreadyCheckedToGetReward, ann.Refusal(Claim(war, stageKey)));
        // Ann has fought only on stage 0, so there is nothing to claim for stage 1.
        Assert.Equal(UnionActivityPlayerHasNoLeaderboardRecord, ann.Refusal(Claim(war, war.StageKey(1))));

        // The next week has another target, and keeps the old board. Nothing is paid twice.
        GoTo(day: 10);
        // Day 10 is the Thursday of the second week. The local still holds the first run, while
        // the property now returns the second.
        Assert.NotEqual(shopping.shoppingActivityTargetId, Shopping.shoppingActivityTargetId);
        Assert.Equal([shopping.key, Shopping.key], Info().historyActivtyTable![EUnionActivityType.ShoppingEvent]);
        Assert.Equal(rank, Board(shopping.key).selfUnionRecord!.rank);
        // Both rewards were claimed in time, so none may come by mail. The next test shows the
        // other case.
        Assert.Empty(RewardMails());
    }

    [Fact]
    public void UnclaimedRewardsComeByMailWhenTheNextRunBeginsEvenAfterABreak()
    {
        var shopping = Shopping;
        Leave(Win(BossFight(shopping, stage: 0)));
        GoTo(day: 3);
        var war = War;
        AddPoints(war.StageKey(0), 3000);

        // The clock passes three weeks while no server is running, so nothing can pay at the
        // moment a run ends. The rewards have to be made up for after the start.
        server.Stop();
        server.Clock.MoveDate(TimeSpan.FromDays(21));
        server.Start();
        ann.Reconnect();

        // One mail comes for the market and one for the war. The claims below must then fail, or
        // the same rewards could be had twice.
        Assert.Equal(2, RewardMails().Count);
        Assert.Contains(RewardMails(), static mail => mail.RewardListInMail.Count == 3);
        Assert.Equal(UnionActivityDataNotExist, ann.Refusal(Claim(shopping)));
        Assert.Equal(UnionActivityDataNotExist, ann.Refusal(Claim(war, war.StageKey(0))));
    }

    [Fact]
    public void AClaimWithoutARankIsRefusedButClosesTheRecord()
    {
        var shopping = Shopping;
        // The record is planted under union 999, which gives Ann no place on the board: the claim
        // finds a record but no rank.
        ann.Change(data => data.unionActivityLeaderboardRewardData = new() { [shopping.key] = new(shopping.key, ann.Key, unionKey: 999) });
        GoTo(day: 3);

        var answer = ann.Ask<GetUnionActivityInfoResponse>(Claim(shopping));
        server.Step();

        Assert.Equal((UnionActivity_NotInRank, true), (answer.resultCode, answer.leaderboardDB!.hasCheckedToGetReward));
        // The refused claim has still marked the record as checked. Had the refusal undone that
        // change, the answer would be UnionActivity_NotInRank again.
        Assert.Equal(UnionActivity_HasAlreadyCheckedToGetReward, ann.Refusal(Claim(shopping)));
    }

    [Fact]
    public void AfterAChangeOfUnionTheMarketIsThatOfTheNewOneAndTheResultsAreThoseOfTheOld()
    {
        Concede(Fight(ann, BossFight(Shopping, stage: 0)));
        // Picks a union that isn't Ann's: 2 if she is in 1, otherwise 1.
        int old = ann.Data.UnionKey, other = old == 1 ? 2 : 1;
        // Wednesday is still early enough to leave, since from Thursday on the war holds the
        // members in their union.
        GoTo(day: 2);
        ann.Do(new LeaveUnionRequest());
        server.Run(() => server.Get<UnionMembership>().Add(server.Get<Unions>().Find(other)!, server.Server.Accounts[ann.Key]));

        // Both boards are of the same run. Asked for as the current one, it shows the union that
        // Ann is in now; asked for by its key, the union she fought for.
        Assert.Equal([other, old], new[] { Board(), Board(Shopping.key) }.Select(static board => board.selfUnionRecord!.tinyUnionData!.UnionKey));
    }

    [Fact]
    public void CardsAreCappedInABossFightAndTheBossBringsItsDrop()
    {
        // Level 12 lies above the cap, so the card has to appear in the battle with level 9.
        ann.Change(static data => data.playerCard![data.playerDeck!.Values.First().CharacterCardId].CardLevel = 12);
        var fighter = Fight(ann, BossFight(Shopping, stage: 2));
        // Battle is null until the match has begun, and the comparison is then false, so play goes
        // on into the first turn.
        fighter.PlayUntil(() => fighter.Battle?.dataModel.turnCount >= 1);

        var players = fighter.Battle!.dataModel.players;
        // Ann sits in seat 1 and the boss in seat 0, which is why the drop is looked for on
        // players[0].
        Assert.Equal((1, 9), (fighter.Seat, players[1].characterCard.cardLevel));
        var drop = players[0].buffCarrier.buffDictionary.Values.OfType<DeathDropIngredientBuff>().Single();
        var needed = server.Run(() => UnionBossFightExcelManager.StageOf(fighter.Battle.dataModel)!.neededQuantity);
        // The boss drops twice the quantity its stage asks for: if 5 were needed, it would have to
        // be 10.
        Assert.Equal(2 * needed, server.Run(() => drop.GetDropItemCount(fighter.Battle.dataModel)));
    }

    [Fact]
    public void PeopleMeetOnlyAcrossUnionsAndARivalKeepsUpWithTheLeader()
    {
        GoTo(day: 3);
        var (war, mate, rival) = (War, server.LogIn(AccountStage.Veteran), server.LogIn(AccountStage.WeekOld));
        int stageKey = war.StageKey(1), elo = ann.Player.ELO;
        // With equal ratings, the rating gives no ground to keep Ann and the rival apart, which
        // leaves the unions to decide the pairing.
        rival.Change(data => data.playerDBEntity!.ELO = elo);
        server.Run(() => server.Get<UnionMembership>().Add(server.Get<Unions>().Find(1)!, server.Server.Accounts[rival.Key]));
        // The mate queues before the rival, so a matchmaker that ignored unions could pair the
        // mate with Ann first. ToList makes each request go out just once.
        var fighters = new[] { ann, mate, rival }.Select(client => Fight(client, TerritoryBattle(war, stageKey, client))).ToList();
        fighters[0].PlayUntil(() => fighters.TrueForAll(static fighter => fighter.Room != null));
        // The mate gets a room too, but not Ann's; the rival, who came last, shares hers.
        Assert.Equal([true, false, true], fighters.Select(fighter => fighter.Room!.roomId == fighters[0].Room!.roomId));

        AddPoints(stageKey, 2000);
        server.MoveDate(TimeSpan.FromMinutes(6));
        var unions = ann.Ask<GetTerritoryStageUnionRecordResponse>(new GetTerritoryStageUnionRecordRequest(stageKey, 0, 20)).unionData!;
        Assert.Equal(ann.Data.UnionKey, unions[0].unionData!.UnionKey);
        // Ann's union was put 2000 points ahead. Six minutes later the second must have closed up
        // to within CloseScore, yet still be behind by at least one point.
        Assert.InRange(unions[0].score - unions[1].score, 1, TerritoryActivity_RankData.CloseScore);
    }

    [Fact]
    public void HostileRequestsGetAClearCode()
    {
        var (shopping, stranger) = (Shopping, server.LogIn(AccountStage.WeekOld));
        var deck = ann.Data.playerDeck!.Keys.First();
        // Uses up the day's tickets, so that the first request below is one too many.
        for (var bought = 0; bought < GameDefinitions.Instance.UNION_ACTIVITY_RESET_TIME_PER_DAY; bought++)
            ann.Do(new BuyUnionActivityTicketRequest(shopping.key, AdRules.NoAdKey));
        Refused(
            (ann, new BuyUnionActivityTicketRequest(shopping.key, AdRules.NoAdKey), UnionActivityReset_ResetTimeReachLimit),
            (ann, new BuyUnionActivityTicketRequest(int.MaxValue, AdRules.NoAdKey), UnionActivityDataNotMatch),
            (stranger, new BuyUnionActivityTicketRequest(shopping.key, AdRules.NoAdKey), NotInUnionError),
            (stranger, BossFight(shopping, stage: 0, stranger), NotInUnionError),
            (stranger, Page(CurrentRun, 0), UnionActivity_UnionNotExistError),
            (ann, new StartMatchmakingRequest(deck, EGameMode.GuildBossFight, []), UnionActivityDataNotMatch),
            (ann, new StartMatchmakingRequest(deck, EGameMode.GuildBossFight, [$"{shopping.key}", "x"]), UnionActivityDataNotMatch),
            (ann, new StartMatchmakingRequest(deck, EGameMode.UnionTerritoryFight, ["1", "101"]), UnionActivity_EventIsClosed),
            (ann, Page(int.MinValue, 0), UnionActivityDataNotExist),
            (ann, new GetUnionShopActLeaderboardRequest(CurrentRun, null!), UnionActivity_GetReplayRequestIsNull),
            (ann, Claim(shopping), UnionActivityPlayerHasNoLeaderboardRecord),
            (ann, new GetTerritoryActivityRequest(shopping.key), UnionActivityDataNotExist));
        // A start beyond the end is no error: the answer comes without a list.
        Assert.Null(ann.Ask<GetUnionShopActLeaderboardResponse>(Page(CurrentRun, int.MaxValue)).shoppingActivityLeaderboardData!.unionList);

        GoTo(day: 3);
        var war = War;
        // Ann now has a record on this stage. The stranger's claim below names her and must still
        // be refused for want of a record, so it is the sender that counts and not the key in the
        // request.
        AddPoints(war.StageKey(0), 600);
        // An ordinary member is chosen, so that the member's title gives no other reason to refuse
        // the kick.
        var idler = server.PlayerDataOf(ann.Key).playerUnion!.unionMembers.Values.First(static member => member.memberDBEntity!.Title == UnionTitle.Member);
        Refused(
            (ann, new BuyUnionActivityTicketRequest(shopping.key, AdRules.NoAdKey), UnionActivity_EventIsClosed),
            (ann, new LeaveUnionRequest(), UnionActivityIsHold_CannotLeaveUnion),
            (ann, new KickMemberRequest(idler.memberDBEntity!.MemberKey), UnionActivityIsHold_CannotKickMember),
            (ann, TerritoryBattle(war, shopping.stagesInThisActivity[0].Key), UnionActivityDataNotMatch),
            (stranger, TerritoryBattle(war, war.StageKey(0), stranger), NotInUnionError),
            (stranger, new GetTerritoryMemberRecordRequest(war.activityKey, ann.Data.UnionKey, ann.Key), UnionActivity_UnionNotExistError),
            (stranger, Claim(war, war.StageKey(0)), UnionActivityPlayerHasNoLeaderboardRecord),
            (ann, new GetTerritoryUnionRecordRequest(int.MaxValue), UnionActivityDataNotExist),
            (ann, new GetTerritoryStageUnionRecordRequest(-1, 0, 20), UnionActivityDataNotExist),
            (ann, new GetTerritoryStageRankRecordRequest(null), UnionActivityDataNotExist),
            (ann, new GetTerritoryReplayRequest(war.activityKey, stageKey: int.MaxValue), UnionActivityDataNotExist));
        Assert.Null(ann.Ask<GetTerritoryStageUnionRecordResponse>(new GetTerritoryStageUnionRecordRequest(war.StageKey(0), -5, int.MinValue)).unionData);
    }

    /// <summary>
    /// Sends the requests in the order given and compares all codes at once, so a failure shows the
    /// whole list of answers. Requests that depend on an earlier state need that state set up
    /// before the call.
    /// </summary>
    private static void Refused(params (TestClient Client, RequestBase Request, GameOPResultCode Code)[] cases) =>
        Assert.Equal(cases.Select(static row => row.Code), cases.Select(static row => row.Client.Refusal(row.Request)).ToList());

    private static GetUnionShopActLeaderboardRequest Page(int runKey, int start) =>
        new(runKey, start, GetUnionShopActLeaderboardRequestType.GetUnionShopActLeaderboard);

    private static GetUnionActivityInfoRequest Claim(ShoppingActivityDBEntity shopping) => new(GetUnionActivityInfoType.GetReward, shopping.ActivityKey);

    /// <summary>
    /// Waits for the room, because there is no battle to win before that. The fighter is returned
    /// without leaving, so that the caller can still read the battle and must then call Leave.
    /// </summary>
    private TestFighter Win(StartMatchmakingRequest request)
    {
        var fighter = Fight(ann, request);
        fighter.PlayUntil(() => fighter.Room != null);
        server.WinBattleOf(ann.Key);
        fighter.PlayToEnd();
        return fighter;
    }

    /// <summary>
    /// The quickest way to use up an entry. It waits for the player's turn, plays on until the
    /// battle has ended and also leaves, so the fighter can't be used afterwards.
    /// </summary>
    private static void Concede(TestFighter fighter)
    {
        fighter.PlayUntil(() => fighter.HasTurn);
        ConcedeInputData input = new() { playerIndex = fighter.Seat, concedeStatus = EConcedeStatus.PrepareToConcede };
        fighter.Client.Do(new PlayerConcedeRequest(fighter.Room!.roomId, input));
        fighter.PlayToEnd();
        Leave(fighter);
    }

    private static void Leave(TestFighter fighter)
    {
        fighter.Client.Do(new PlayerLeaveBattleRoomRequest());
        fighter.Dispose();
    }

    /// <summary>
    /// The fighter is created before the request goes out, so that it is in place when matchmaking
    /// begins.
    /// </summary>
    private TestFighter Fight(TestClient client, StartMatchmakingRequest request)
    {
        var fighter = new TestFighter(server, client);
        client.Do(request);
        return fighter;
    }

    /// <summary>
    /// The two strings are the key of the run and the key of the stage, in this order; the stage is
    /// chosen by its position within the run.
    /// </summary>
    private StartMatchmakingRequest BossFight(ShoppingActivityDBEntity shopping, int stage, TestClient? client = null) =>
        new((client ?? ann).Data.playerDeck!.Keys.First(), EGameMode.GuildBossFight, [$"{shopping.key}", $"{shopping.stagesInThisActivity[stage].Key}"]);

    private StartMatchmakingRequest TerritoryBattle(UnionActivity_TerritoryEventData war, int stageKey, TestClient? client = null) =>
        new((client ?? ann).Data.playerDeck!.Keys.First(), EGameMode.UnionTerritoryFight, [$"{war.activityKey}", $"{stageKey}"]);

    /// <summary>It always names Ann, whoever sends it.</summary>
    private GetTerritoryStageLeaderboardRequest Claim(UnionActivity_TerritoryEventData war, int stageKey) =>
        new(ann.Key, war.activityKey, stageKey, GetTerritoryStageLeaderboardType.GetReward, GetTerritoryStageRewardType.Both);

    private GetUnionActivityInfoResponse Info() => ann.Ask<GetUnionActivityInfoResponse>(new GetUnionActivityInfoRequest(default, CurrentRun));

    /// <summary>
    /// Without a key it asks for the current run, and with the key of an earlier run for the board
    /// kept from it.
    /// </summary>
    private ShoppingActivityLeaderboardData Board(int runKey = CurrentRun) =>
        ann.Ask<GetUnionShopActLeaderboardResponse>(Page(runKey, 0)).shoppingActivityLeaderboardData!;

    private TerritoryActivity_RankData Standing(int stageKey) =>
        ann.Ask<GetTerritoryUnionRecordResponse>(new GetTerritoryUnionRecordRequest(CurrentRun)).selfStageUnionRankData![stageKey];

    private List<MailDBEntity> RewardMails() => [.. ann.Data.playerMail!.Values.Where(static mail => mail.Title.Contains("UnionActivityReward"))];

    /// <summary>
    /// Books points for Ann's union as if she had fought a battle, without playing one. The war
    /// must have begun, since its current run is used.
    /// </summary>
    private void AddPoints(int stageKey, int points) => server.Run(() =>
    {
        var war = server.Get<TerritoryWar>();
        war.AddBattle(war.Current!, server.Get<Unions>().PeekOf(ann.Key)!, server.Server.Accounts[ann.Key], stageKey, points);
    });

    /// <summary>
    /// The day counts from the first Monday and not from now: GoTo(3) and then GoTo(6) move the
    /// clock by three days each, both times to noon. Days have to be given in rising order, or the
    /// clock would be sent back.
    /// </summary>
    private void GoTo(int day) => server.MoveDate(Monday.AddDays(day) - server.Now);
}
