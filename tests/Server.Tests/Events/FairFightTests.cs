/*
 * Plays through the fair fight event as clients see it: searching, losing, resetting a round,
 * buying blessings and claiming the reward. Each test starts its own server at a chosen time,
 * because the event's window and its end depend on the date. Entrant makes a player who is allowed
 * in, Start and Claim build the requests, and GiveUp ends a battle with a known loser. Moving the
 * date by days ends an occurrence, after which a reward can be claimed.
 */
using static ZarnGame.GameOPResultCode;

namespace ZarnGame;

public sealed class FairFightTests
{
    private const ELeaderBoardTarget Wins = ELeaderBoardTarget.TotalWinCount;
    /// <summary>
    /// The diamonds each entrant begins with, from which the tests work out what was spent and
    /// paid.
    /// </summary>
    private const int Purse = 1000;

    /// <summary>
    /// A time within an open window, which closes two hours later.
    /// </summary>
    private static readonly DateTime Open = new(2026, 1, 29, 13, 0, 0);

    private static TestServer ServerAt(DateTime time) => new(static options => options with { Tables = FairFightWeeks.Tables }, time);

    /// <summary>
    /// The age of the account and the highest ELO let the player into the event. A new account is
    /// refused for its arena level.
    /// </summary>
    private static TestClient Entrant(TestServer server)
    {
        var player = server.LogIn(AccountStage.WeekOld);
        player.Change(static data =>
        {
            data.playerDBEntity!.HighestELO = 500;
            data.playerDBEntity.AccountDiamond = Purse;
        });
        return player;
    }

    /// <summary>
    /// The promoted cards are what the client claims to have. The server isn't meant to go by them.
    /// </summary>
    private static StartMatchmakingRequest Start(TestClient player, params string[] promoted) =>
        new(player.Data.playerDeck!.Keys.First(), EGameMode.PvPFairFight, [.. promoted]);

    private static GetCurrentPvPFairDataInfoRequest Claim(int eventKey, ELeaderBoardTarget board = Wins) =>
        new(eventKey, board, GetPvPFairDataRequestType.GiveFairFightReward);

    /// <summary>
    /// Ends a battle by conceding, which the loser does on their own turn. Everybody passed in then
    /// plays to the end and leaves the room, so that they can search again. An opponent who is also
    /// a test's client has to be among the others, or they would stay behind in the room.
    /// </summary>
    private static void GiveUp(TestFighter loser, params TestFighter[] others)
    {
        loser.PlayUntil(() => loser.HasTurn);
        loser.Try(new ConcedePIAction(loser.Seat, EConcedeAction.WantToConcede));
        foreach (var fighter in others.Append(loser))
        {
            fighter.PlayToEnd();
            fighter.Client.Do(new PlayerLeaveBattleRoomRequest());
        }
    }

    [Fact]
    public void ARoundIsPlayedToItsLastLossAndItsRewardIsTakenOnceAfterABreak()
    {
        using var server = ServerAt(Open);
        var (ann, bob) = (Entrant(server), Entrant(server));
        var occurrence = ann.Data.currentPvPFairFightEvent!;
        using TestFighter fighter = new(server, ann), rival = new(server, bob);
        var elo = ann.Player.ELO;

        fighter.Search(EGameMode.PvPFairFight);
        // The rival joins the search that is already running and gives up, which gives Ann the one
        // win of her round.
        GiveUp(rival.Search(EGameMode.PvPFairFight), fighter);
        var losses = server.Run(occurrence.GetDetailExcel)!.MaxLoseTime;
        // These battles are lost without another client, until the round has as many losses as the
        // table allows.
        for (var loss = 0; loss < losses; loss++) GiveUp(fighter.Search(EGameMode.PvPFairFight));
        var round = ann.Data.GetCurrentPvPFairFightRoundData(occurrence.key)!;
        // Neither the win nor the losses change the ELO.
        Assert.Equal((1, losses, elo), (round.thisRoundWinTime, round.thisRoundLoseTime, ann.Player.ELO));
        Assert.Equal(PvPFairFight_LoseTimeReachLimit, ann.Refusal(Start(ann)));

        // The first reset is free.
        var reset = new ResetPvPFairDataThisRoundRequest(AdRules.NoAdKey);
        ann.Do(reset);
        // The new round is still empty, so there is nothing to reset. One more loss changes that,
        // and the next reset has its price.
        Assert.Equal(PvPFairFightResetData_NotDataToReset, ann.Refusal(reset));
        GiveUp(fighter.Search(EGameMode.PvPFairFight));
        ann.Do(reset);
        var price = server.Run(() => PvPFairFightResetExcelManager.Instance.GetDataByID($"{occurrence.singleBattleId}_2")!.resetDiamondRequire);
        Assert.Equal(Purse - price, ann.Player.AccountDiamond);
        // While the event runs, even a player with a win can't claim yet.
        Assert.Equal(PvPFairFightLeaderboard_EventNotFinished, ann.Refusal(Claim(occurrence.key)));

        // One win is a tie at the very end of the board, where the keys decide who is rewarded.
        var annKey = ann.Key;
        server.Run(() =>
        {
            // The round counted here has no wins, yet the record still says 1: the best round
            // outlasts both resets.
            var best = server.Get<FairFightScores>().Count(new() { eventkey = occurrence.key, playerId = annKey });
            Assert.Equal(1, best.Wins);
            best.Wins = 99;
        });
        server.Stop();
        // The occurrence ends while the server is off, so its board and reward have to be there
        // after the start.
        server.Clock.MoveDate(TimeSpan.FromDays(20));
        server.Start();
        ann.Reconnect();
        var board = ann.Ask<GetLeaderBoardResponse>(new GetLeaderBoardRequest(ELeaderBoardType.FairFight, Wins, mainKey: occurrence.key, itemCount: 100));
        // Ranks run from 1 without gaps or repeats. The 100 rows asked for are more than the board
        // may have, so the list is complete.
        Assert.Equal(Enumerable.Range(1, board.totalTreeCount), board.list.Select(static row => row.globalRank));
        Assert.InRange(board.totalTreeCount, 30, 52);
        Assert.Equal((99, 1), (board.myData.score, board.myData.globalRank));

        var paid = ann.Ask<GetCurrentPvPFairDataInfoResponse>(Claim(occurrence.key));
        // The claim pays and is used up in the same answer.
        Assert.Equal((Success, board.myData.globalRank, false), (paid.resultCode, paid.leaderboardDB!.rank, paid.leaderboardDB.isActivityAbleToGetReward));
        Assert.Equal(Purse - price + server.PrizeOf(RewardType.diamond, "PvPFairRewardV1", rank: 1), ann.Player.AccountDiamond);
        ann.Reconnect();
        // The new connection shows that the server remembers the claim, not just the session.
        Assert.Equal(SingleBattle_SocialReward_Duplicate, ann.Refusal(Claim(occurrence.key)));
    }

    [Fact]
    public void LevelsAndThePromotedCardComeFromTheTablesWhateverTheRequestSays()
    {
        using var server = ServerAt(Open);
        var ann = Entrant(server);
        var deck = ann.Data.playerDeck!.Values.First().GetCardsList().ConvertAll(static card => card.CardId);
        var rules = server.Run(ann.Data.currentPvPFairFightEvent!.GetDetailExcel)!;
        var promoted = rules.promoteCardID;
        // One blessing for Ann alone, which later shows in her seat's allowance of 2 against the
        // opponent's 1.
        ann.Do(new BuyIntervalPaymentRequest(1, EBuyIntervalPaymentType.FairBattle));

        ann.Do(Start(ann, "21", "15", "ReplaceChar", "999"));
        var setting = ann.WaitFor<StartMatchmakingEvent>().roomSetting!.battleSetting;
        var seat = setting.playerInfoList.FindIndex(info => info.playerAccountId == ann.Key);
        // The four values sent along leave no trace: the deck is followed by the one promoted card
        // of the table.
        Assert.Equal([.. deck, promoted], setting.playerInfoList[seat].playerDeck.GetCardsList().Select(static card => card.CardId));
        Assert.Equal((2, 1), (setting.startRule.byPlayerAllowCount[seat], setting.startRule.byPlayerAllowCount[1 - seat]));
        server.Run(() => Assert.All(setting.playerInfoList, info =>
        {
            // A card may not exist at the event's level. Its own lowest level counts if that is
            // higher.
            var level = Math.Max(rules.cardLv, CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(promoted)!.cardLevel);
            Assert.Equal(
                (rules.playerLevel, rules.charCardLv, level),
                (info.playerAccountLevel, info.characterCard!.cardLevel, info.playerCardsLevelTable[promoted]));
            Assert.Equal(0, info.CardAndCharGrowthRatio);
        }));
    }

    [Fact]
    public void WhoeverIsStillSearchingWhenAWindowClosesIsSentAway()
    {
        // One and a half seconds before the window closes, so that the search is still running
        // when it does.
        using var server = ServerAt(Open.AddHours(2).AddSeconds(-1.5));
        var ann = Entrant(server);
        ann.Do(Start(ann));

        ann.WaitFor<PvPFairFightCloseEvent>();
        server.Wait(6);
        // The search must really have ended: six seconds later there is still no battle.
        Assert.Empty(ann.TakeEvents<StartMatchmakingEvent>());
        Assert.Equal(PvPFairFight_EventClose, ann.Refusal(Start(ann)));
    }

    [Fact]
    public void ALowRankUsesUpTheClaimAndWithoutAWinThereIsNone()
    {
        using var server = ServerAt(Open);
        var (ann, bob) = (Entrant(server), Entrant(server));
        var key = ann.Data.currentPvPFairFightEvent!.key;
        using TestFighter winner = new(server, ann), loser = new(server, bob);
        winner.Search(EGameMode.PvPFairFight);
        GiveUp(loser.Search(EGameMode.PvPFairFight), winner);
        // Up to fifty computer players get two wins each, which puts them ahead of Ann's single
        // one and pushes her below the rewarded ranks.
        server.Run(() => server.Get<ComputerPlayers>().All().Take(50).ToList()
            .ForEach(other => server.Get<FairFightScores>().Count(new() { eventkey = key, playerId = other.Key, thisRoundWinTime = 2 })));
        server.MoveDate(TimeSpan.FromDays(4));

        // Bob only lost, so he has no entry on the board. This request only looks and doesn't use
        // up a claim, as Ann's next one shows.
        Assert.Null(bob.Ask<GetCurrentPvPFairDataInfoResponse>(new GetCurrentPvPFairDataInfoRequest()).leaderboardDB);
        Assert.True(ann.Ask<GetCurrentPvPFairDataInfoResponse>(new GetCurrentPvPFairDataInfoRequest()).leaderboardDB!.isActivityAbleToGetReward);
        var answer = ann.Ask<GetCurrentPvPFairDataInfoResponse>(Claim(key));
        // The claim is refused for the rank but still counts as made, and the stored entry can't
        // be claimed again.
        Assert.Equal((UnionActivity_NotInRank, true), (answer.resultCode, answer.leaderboardDB!.hasCheckedToGetReward));
        Assert.False(ann.Data.playerPvPFairFightleaderboardData[key].Single().isActivityAbleToGetReward);
    }

    [Fact]
    public void BlessingsAreBoughtStepByStepAndLastForTheOccurrence()
    {
        using var server = ServerAt(Open);
        var ann = Entrant(server);
        var price = server.Run(static () => IntervalPaymentExcelManager.Instance.GetItem("FairFightBlessing", 1)!.costItemAmount);
        // Pays for the first step and leaves 10 diamonds, too few for another.
        ann.Change(data => data.playerDBEntity!.AccountDiamond = price + 10);
        static BuyIntervalPaymentRequest Step(int id) => new(id, EBuyIntervalPaymentType.FairBattle);

        Assert.Equal(IntervalPayment_CannotBuyWithThisFromValue, ann.Refusal(Step(2)));
        ann.Do(Step(1));
        Assert.Equal(10, ann.Player.AccountDiamond);
        // The first step can't be bought twice. The second is now next in order and fails only for
        // lack of diamonds.
        Assert.Equal((IntervalPayment_CannotBuyWithThisFromValue, NotEnoughDiamondError), (ann.Refusal(Step(1)), ann.Refusal(Step(2))));

        server.MoveDate(TimeSpan.FromDays(7));
        // The two answers have changed places: in the next occurrence the first step is for sale
        // again, and the second is out of order.
        Assert.Equal((NotEnoughDiamondError, IntervalPayment_CannotBuyWithThisFromValue), (ann.Refusal(Step(1)), ann.Refusal(Step(2))));
    }

    [Fact]
    public void HostileRequestsChangeNothing()
    {
        using var server = ServerAt(Open);
        var (ann, beginner) = (Entrant(server), server.LogIn());
        var key = ann.Data.currentPvPFairFightEvent!.key;
        // The new account has not reached the arena level that Entrant provides.
        Assert.Equal(PvPFairFight_ArenaLvNotReach, beginner.Refusal(Start(beginner)));
        (RequestBase, GameOPResultCode)[] cases =
        [
            (new StartMatchmakingRequest(-1, EGameMode.PvPFairFight), DeckIndexError),
            (new ResetPvPFairDataThisRoundRequest(AdRules.NoAdKey), PvPFairFightResetData_NotDataToReset),
            (Claim(int.MaxValue), PvpFairFight_EventNotExist),
            (new GetLeaderBoardRequest(ELeaderBoardType.FairFight, Wins, mainKey: -1), PvpFairFight_EventNotExist),
            (new BuyIntervalPaymentRequest(-1, EBuyIntervalPaymentType.FairBattle), IntervalPayment_CannotBuyWithThisFromValue),
        ];
        foreach (var (request, code) in cases)
            Assert.Equal(code, ann.Refusal(request));

        // The deck's character is one that the event doesn't admit, so a search that would
        // otherwise be fine is refused.
        ann.Change(static data => data.playerDeck!.Values.First().CharacterCardId = 1307);
        Assert.Equal(PvPFairFight_SVIPNotAllow, ann.Refusal(Start(ann)));
        server.MoveDate(TimeSpan.FromDays(4));
        // The event is over, but Ann never fought in it, so there is no record to pay for.
        Assert.Equal(PvPFairFightLeaderboard_NoPlayerRecord, ann.Refusal(Claim(key)));
    }
}
