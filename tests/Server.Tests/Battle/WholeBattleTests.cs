/*
 * Fights battles on a test server and checks what the accounts keep of them: ratings, play counts,
 * tickets, coins, replays and the room they are in. Fighters come from Fighter or, as a pair that
 * waits for the test, from Duel. A test moves time on with PlayUntil, PlayToEnd or Step, then
 * compares the conclusion a fighter received with the account's data. Where mostSeconds is given,
 * it bounds how soon something has to happen. Tests in which somebody leaves early ask
 * OwnReplaysOf whether that battle still goes on.
 */
namespace ZarnGame;

public sealed class WholeBattleTests : RoomTest
{
    [Theory]
    [InlineData(0)]
    [InlineData(450)]
    [InlineData(900)]
    public void APersonAloneFightsAComputerAccountAndBothKeepTheResult(int elo)
    {
        var fighter = Fighter(elo).Search();
        var ratings = fighter.PlayToEnd().Find<BattleConclusion_ELO>()!.eloTable;
        var opponent = fighter.Room!.battleSetting.playerInfoList[1 - fighter.Seat];
        // The rival is a computer account, yet the setting must show it as a person.
        Assert.False(opponent.isAI);
        Assert.InRange(opponent.elo, elo - 80, elo + 80);
        // With two seats, 1 - Seat is the other one: 0 gives 1 and 1 gives 0.
        var ownMoves = fighter.Battle!.pastPIAQueue.Where(input => input.playerIndex == 1 - fighter.Seat).ToList();
        Assert.Contains(ownMoves, static input => input is UseCardPIAction);
        // No input was forced by the server, so both sides answered in time by themselves.
        Assert.DoesNotContain(fighter.Battle.pastPIAQueue, static input => input.isServerForceAction);

        // Restarting before the accounts are read shows that the results outlive the server's
        // memory.
        Server.Restart();
        Assert.All(ratings, rating => Assert.Equal(rating.Value.afterElo, Server.StoredAccount(rating.Key).Player.ELO));
        Assert.Contains(ratings.Values, static rating => rating.eloChange > 0);
        var data = fighter.Client.Data;
        // RoomID still names the room because the fighter has not left it.
        Assert.Equal((1, fighter.Room.roomId), (data.playerDBEntity!.TotalPlayCount, data.playerDBEntity.RoomID));
        var rival = Assert.Single(data.pastBattleRivals!).Value;
        Assert.Equal((opponent.playerAccountId, opponent.playerDeck.CharacterCardId), (rival.Player2_Key, rival.rivalSmallData!.tinyData!.portraitID));
        Assert.Equal(1, data.playerCard![data.playerLastBattleDeck!.CharacterCardId].TotalUseTime);
    }

    [Fact]
    public void TwoPeopleEndWithTheSameBattleAndTheirRoomClosesBehindThem()
    {
        var (first, second) = Duel();
        // Duel hands both over with Answers off, so they have to be switched on before the battle
        // can be played out.
        first.Answers = second.Answers = true;
        first.PlayToEnd();
        Assert.Equal(StateOf(first.Battle!), StateOf(second.Battle!));
        // Sorting makes the check independent of who won, and it still rules out a tie or two
        // winners.
        Assert.Equal([EBattleResult.Lose, EBattleResult.Win], new[] { ResultOf(first), ResultOf(second) }.Order());

        // The leave of somebody who had given up and missed the end of the others. A refusal would be shown over the result.
        Assert.Equal(GameOPResultCode.Success, first.Try(new LeaveRoomPIAction(first.Seat)));
        first.Client.Do(new PlayerLeaveBattleRoomRequest());
        // The second player never leaves. They are still in the room after 9 minutes and out of it
        // after 10.1, so the room closes somewhere between.
        Server.Step(TimeSpan.FromMinutes(9));
        Assert.Equal((-1, second.Room!.roomId), (first.Client.Player.RoomID, second.Client.Player.RoomID));
        Server.Step(TimeSpan.FromMinutes(1.1));
        Assert.Equal(-1, second.Client.Player.RoomID);
        Assert.Equal(GameOPResultCode.EnterRoom_RoomIsNotExist, second.Client.Refusal(new GetResumeBattleRoomRequest(second.Room.roomId, second.Client.Key)));
    }

    [Fact]
    public void APartyBattleRanksAllFourAndPaysTicketsByPlace()
    {
        TestFighter one = Fighter().Search(EGameMode.MultiPlayer_FFA_Connect), other = Fighter(seed: 2).Search(EGameMode.MultiPlayer_FFA_Connect);
        var ratings = one.PlayToEnd().Find<BattleConclusion_ELO>()!.eloTable;
        Assert.Equal(StateOf(one.Battle!), StateOf(other.Battle!));
        Assert.Equal(4, ratings.Count);
        Assert.Contains(ratings.Values, static rating => rating.rank == 1);
        foreach (var client in new[] { one.Client, other.Client })
        {
            var (data, own) = (client.Data, ratings[client.Key]);
            // A party battle is rated in ffaPlayerData, and the ordinary ELO stays at 0.
            Assert.Equal((0, own.afterElo), (data.playerDBEntity!.ELO, data.ffaPlayerData!.nowElo));
            // Rank 1 reads index 0 and gets 3 tickets, rank 4 reads index 3 and gets none. An
            // account without the item counts as 0.
            Assert.Equal(new[] { 3, 2, 1, 0 }[own.rank - 1], data.playerItems.GetValueOrDefault("MultiPVPTicket")?.itemNum ?? 0);
        }
    }

    [Fact]
    public void WhoFallsInAPartyBattleGetsTheResultOnLeavingAndOnlyThen()
    {
        TestFighter quitter = Fighter().Search(EGameMode.MultiPlayer_FFA_Connect), other = Fighter(seed: 2).Search(EGameMode.MultiPlayer_FFA_Connect);
        quitter.Answers = false;
        quitter.PlayUntil(() => quitter.HasTurn);
        Assert.Equal(GameOPResultCode.Success, quitter.Try(new ConcedePIAction(quitter.Seat, EConcedeAction.WantToConcede)));
        // Giving up alone brings no result, since the three others fight on. It comes with the
        // leave.
        Assert.Null(quitter.Conclusion);
        // A client that has to resume the battle leaves it once more.
        for (var leave = 0; leave < 2; leave++) Assert.Equal(GameOPResultCode.Success, quitter.Try(new LeaveRoomPIAction(quitter.Seat)));
        // Both leaves were answered with Success, but only one may become an input of the battle.
        Assert.Single(other.Battle!.pastPIAQueue.OfType<LeaveRoomPIAction>());
        // The first of four to fall is ranked fourth, while the other person still has no
        // conclusion.
        Assert.Equal(4, quitter.PlayToEnd().Find<BattleConclusion_ELO>()!.eloTable[quitter.Client.Key].rank);
        Assert.Null(other.Conclusion);
        quitter.Client.Do(new PlayerLeaveBattleRoomRequest());
        // No replay can be listed until the battle is over, so the list only says that it goes on.
        Assert.Equal((0, true), OwnReplaysOf(quitter));

        other.PlayToEnd();
        Assert.Equal(1, quitter.Client.Player.TotalPlayCount);
        Assert.Equal((1, false), OwnReplaysOf(quitter));
    }

    [Fact]
    public void WhoFallsBeforeTheirAllyAndLeavesHasLostAtOnce()
    {
        var quitter = Fighter().Search(EGameMode.MultiPlayerTest);
        quitter.PlayUntil(() => quitter.Room != null);
        // With 1 life against 100,000 the quitter falls first, and their ally is still standing
        // when they leave.
        Server.SetLives(quitter.Client.Key, own: 1, others: 100_000);
        quitter.PlayUntil(() => quitter.Battle?.dataModel.players[quitter.Seat].status == EPlayerStatus.Death);
        Assert.Equal(GameOPResultCode.Success, quitter.Try(new LeaveRoomPIAction(quitter.Seat)));
        quitter.PlayUntil(() => quitter.Conclusion != null, mostSeconds: 1);
        // The loss is told within a second, before the battle is over: there is no replay yet.
        Assert.Equal((EBattleResult.Lose, (0, false)), (ResultOf(quitter), OwnReplaysOf(quitter)));

        quitter.Client.Do(new PlayerLeaveBattleRoomRequest());
        // Nobody but computer players is left now, so the rest has to be over within 5 seconds.
        Server.WaitUntil(() => OwnReplaysOf(quitter) == (1, false), "the replay is there", mostSeconds: 5);
        Assert.Equal((1, 0), (quitter.Client.Player.TotalPlayCount, quitter.Client.Player.WinCount));
    }

    [Fact]
    public void APartyThatAllPeopleHaveLeftIsOverSoon()
    {
        // The only person leaves without conceding first, and the three computer players must not
        // keep the battle open.
        var quitter = Fighter().Search(EGameMode.MultiPlayer_FFA_Connect);
        quitter.PlayUntil(() => quitter.HasTurn);
        quitter.Client.Do(new PlayerLeaveBattleRoomRequest());
        Server.WaitUntil(() => OwnReplaysOf(quitter) == (1, false), "the replay is there", mostSeconds: 5);
    }

    /// <summary>
    /// Asks the server afresh on each call, so it can be polled in WaitUntil. A missing list counts
    /// as no replays.
    /// </summary>
    private static (int Replays, bool GoesOn) OwnReplaysOf(TestFighter fighter)
    {
        var list = fighter.Client.Ask<GetListReplayResponse>(new GetListReplayRequest(new(30, EReplayListType.Self)));
        return (list.replayList?.Count ?? 0, list.leftBattleGoesOn);
    }

    [Theory]
    [InlineData(EGameMode.PvAI, 2)]
    [InlineData(EGameMode.MultiPlayerTest, 4)]
    public void AgainstPersonalitiesAConcessionEndsAnUnratedBattle(EGameMode mode, int seats)
    {
        var fighter = Fighter(elo: 300).Search(mode);
        fighter.PlayUntil(() => fighter.Room != null, mostSeconds: 1.5);
        // Counting distinct account ids also shows that no personality sits twice: 4 seats need 3
        // different ones.
        Assert.Equal(
            seats - 1, fighter.Room!.battleSetting.playerInfoList.Where(static info => info.isAI).DistinctBy(static info => info.playerAccountId).Count());
        fighter.PlayUntil(() => fighter.Battle?.dataModel.turnCount == 2);
        fighter.Client.Do(new PlayerConcedeRequest(fighter.Room.roomId, new() { playerIndex = fighter.Seat, concedeStatus = EConcedeStatus.PrepareToConcede }));
        fighter.PlayUntil(() => fighter.Conclusion != null, mostSeconds: 2);
        // The rating stays at the 300 it started with, although the battle was lost.
        Assert.Equal((EBattleResult.Lose, 300), (ResultOf(fighter), fighter.Client.Player.ELO));
    }

    [Fact]
    public void LeavingARunningBattleLosesIt()
    {
        var (first, second) = Duel();
        // As if another battle had ended meanwhile.
        first.Client.Change(static data => data.playerDBEntity!.ELO = 200);
        second.Client.Do(new PlayerLeaveBattleRoomRequest());
        first.PlayUntil(() => first.Conclusion != null, mostSeconds: 1);
        Assert.Equal((EBattleResult.Win, -1), (ResultOf(first), second.Client.Player.RoomID));
        // The winner started the battle with 250 but has 200 now. Ending between 201 and 249 shows
        // that the gain was added to the present 200, as a gain on 250 would end above it. The
        // loser drops from 250 into the same range.
        Assert.InRange(first.Client.Player.ELO, 201, 249);
        Assert.InRange(second.Client.Player.ELO, 201, 249);
    }

    [Fact]
    public void ATieLeavesBothRatingsAsTheyWere()
    {
        var (first, _) = Duel();
        // The battle as the last round would leave it if nobody had been hurt.
        var outcome = Server.Run(() =>
        {
            // The duel only lends its setting. This separate battle gets no inputs and is ended by
            // TimeIsUp, so the lives are still even.
            var battle = new RoomBattle(first.Room!.battleSetting, static _ => { });
            battle.Start([]);
            battle.GoOn();
            battle.TimeIsUp(battle.dataModel);
            return new BattleOutcome(battle, Server.Get<RankedMode>(), []);
        });
        Assert.All(outcome.Ratings.Values, static rating => Assert.Equal((EBattleResult.Tie, 250), (rating.battleResult, rating.afterElo)));
    }

    [Fact]
    public void AnEventPaysItsRewardAndANewArenaIsReported()
    {
        // 290 has to lie close enough below the next arena for one win to reach it, or
        // UpdateArenaAndShop would be missing.
        var (first, second) = Duel(elo: 290);
        first.Client.Change(data => data.battleEventData = new() { endTime = Server.Now.AddDays(1), eventRewardRecords = [new() { rewardId = "GoldRush" }] });
        var money = first.Client.Player.AccountMoney;
        var row = Server.Run(static () => AdditionalRewardExcelManager.Instance.GetDataByID("GoldRush")!);
        // With a constant of 10 and a coefficient of 5, for example, this would be 10 + 3 * 5 =
        // 25.
        var extra = row.constantOfWinCount + 3 * row.arenaCoefOfWinCount;
        second.Try(new ConcedePIAction(second.Seat, EConcedeAction.WantToConcede));
        var conclusion = first.PlayToEnd();
        Assert.True(conclusion.HasType(EBattleConclusionType.UpdateArenaAndShop));
        var coins = conclusion.Find<BattleConclusion_Reward>()!.finalRewardData!.rewards.FindAll(static reward => reward.rewardType == FinalRewardType.Money);
        Assert.Equal(extra, coins.Single(static reward => reward.stringParam == "EventReward").quantity);
        // The account grows by the sum of the money rewards, the event's among them, while the
        // event's record keeps just the event's part.
        Assert.Equal(
            (money + coins.Sum(static reward => reward.quantity), extra),
            (first.Client.Player.AccountMoney, first.Client.Data.battleEventData!.eventRewardRecords[0].intParam));
    }
}
