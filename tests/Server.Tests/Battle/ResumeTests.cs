/*
 * Interrupts battles by cut links, server restarts, changed versions and failing conclusions, and
 * checks that they go on unchanged or are closed in a way that frees the players. A battle is
 * recovered from its stored inputs, so the tests compare inputs and states from before and after.
 * Once Server.Restart has run, a fighter needs Resume or Reconnect before its connection is used
 * again. FailingStep is handed to the base class and stays passive until a test sets Failures.
 */
namespace ZarnGame;

public sealed class ResumeTests() : RoomTest(typeof(ResumeTests.FailingStep))
{
    [Fact]
    public void ALinkThatIsCutAtOneMessageAfterAnotherLosesNothing()
    {
        var (first, second) = Duel();
        first.Answers = second.Answers = true;
        HashSet<(PartKind, int)> lost = [];
        for (var cuts = 0; second.Conclusion == null; cuts++)
        {
            // Lets 0 to 6 known messages through, so that the cuts fall at changing points. A kind
            // that is new to the set is cut at once and doesn't use up passing. With passing at 2,
            // two known messages get through and the third is cut.
            var passing = cuts % 7;
            // Every kind of message is lost the first time that it travels.
            first.Client.Links.CutWhen = (kind, part) => lost.Add((kind, part.Code)) || passing-- == 0;
            first.PlayUntil(() => !first.Client.Link.IsConnected || second.Conclusion != null);
            // Has to be cleared before Resume, or the messages of the reconnection could be cut as
            // well.
            first.Client.Links.CutWhen = null;
            first.Resume();
        }
        // The loop ends with the second player's conclusion, so the first player may still have to
        // catch up.
        first.PlayUntil(() => first is { Battle: not null, Conclusion: not null });
        // Makes sure that the loop has really lost these kinds of message; otherwise the test
        // could pass without trying them.
        Assert.Superset(
            new HashSet<(PartKind, int)> { (PartKind.Response, 1003), (PartKind.Request, 1101), (PartKind.Request, 1102), (PartKind.Event, 101) }, lost);
        Assert.Equal(StateOf(second.Battle!), StateOf(first.Battle!));
        Assert.Equal((1, 1), (first.Client.Player.TotalPlayCount, second.Client.Player.TotalPlayCount));
    }

    [Fact]
    public void AServerThatRestartsAgainAndAgainFinishesTheSameBattle()
    {
        var fighter = Fighter(elo: 350).Search();
        fighter.PlayUntil(() => fighter.Room != null);
        // The stride runs from 1 to 7 and begins again, so the restarts fall after different
        // numbers of new inputs.
        for (int seen = 0, stride = 1; fighter.Conclusion == null; stride = stride % 7 + 1)
        {
            Server.Restart();
            var before = fighter.Battle?.pastPIAQueue.Select(StoredForm.Write).ToList() ?? [];
            fighter.Resume();
            fighter.PlayUntil(() => fighter.Battle?.pastPIAQueue.Count >= seen + stride || fighter.Conclusion != null);
            // The rebuilt queue must begin with exactly the inputs seen before the restart, in the
            // same order.
            Assert.Equal(before, fighter.Battle!.pastPIAQueue.Take(before.Count).Select(StoredForm.Write));
            seen = fighter.Battle.pastPIAQueue.Count;
        }
        // No restart may cost the player a move that the server then makes for them.
        Assert.DoesNotContain(fighter.Battle!.pastPIAQueue, static input => input.isServerForceAction);
        var result = ResultOf(fighter);

        // A restart after the end must not apply the result a second time, so the count stays 1.
        Server.Restart();
        fighter.Resume();
        fighter.PlayUntil(() => fighter.Battle != null);
        Assert.Equal((result, 1), (ResultOf(fighter), fighter.Client.Player.TotalPlayCount));
    }

    [Fact]
    public void AfterARestartTheBattleWaitsAWhileAndThenGoesOnWithoutThePlayer()
    {
        var fighter = Fighter(elo: 350).Search();
        fighter.Answers = false;
        fighter.PlayUntil(() => fighter.HasTurn);
        var before = StateOf(fighter.Battle!);
        Server.Restart();
        // Five minutes in which the player hasn't come back must not lead to a forced move.
        Server.Step(TimeSpan.FromMinutes(5));
        fighter.Resume();
        fighter.PlayUntil(() => fighter.Battle != null);
        Assert.Equal(before, StateOf(fighter.Battle!));

        Server.Restart();
        fighter.Dispose();
        // At most 1000 steps of 10 seconds, nearly three hours of server time, so a battle that
        // hangs fails the test instead of looping forever.
        for (var step = 0; step < 1000 && fighter.Client.Player.TotalPlayCount == 0; step++) Server.Step(TimeSpan.FromSeconds(10));
        Assert.Equal(1, fighter.Client.Player.TotalPlayCount);
    }

    [Fact]
    public void ABattleThatCannotBeBuiltAgainIsClosedForWhoeverComesBack()
    {
        var fighter = Fighter(elo: 350).Search();
        fighter.Answers = false;
        fighter.PlayUntil(() => fighter.HasTurn);
        var room = fighter.Room!;
        // The rules refuse it, as they do with what another version has allowed.
        Server.Run(() => Server.Get<RoomInputTable>().Add(room.roomId, new StartTurnPIAction { piaIndex = 999 }));
        Server.Restart();

        fighter.Client.Reconnect();
        var enter = new EnterBattleRoomRequest(room.roomId, room.password, fighter.Client.Key);
        Assert.Equal(GameOPResultCode.EnterRoom_RoomCannotResume, fighter.Client.Ask<ResponseBase>(enter).ResultCode);
        // The refused entry also takes the player out of the room, which leaves them free to
        // search again.
        Assert.Equal(-1, fighter.Client.Player.RoomID);
        fighter.Client.Do(new StartMatchmakingRequest(fighter.Client.Data.playerDeck!.Keys.First(), EGameMode.PvP));
    }

    [Theory]
    [InlineData(+1, true)]
    [InlineData(-100, false)]
    public void ABattleOutlivesAnUpdateOnlyIfItsRulesStay(int difference, bool goesOn)
    {
        var (first, second) = Duel();
        var roomId = first.Room!.roomId;
        // Changes the version kept with the stored room. Subtracting 100 alters the digits before
        // the last two, which APKVersion does compare.
        Server.Run(() => Server.Get<RoomTable>()[roomId].Setting.battleSetting.gameVersion += difference);
        Server.Restart();

        foreach (var client in new[] { first.Client, second.Client })
        {
            client.Reconnect();
            var ask = new GetResumeBattleRoomRequest(roomId, client.Key);
            // The first answer also drops the client's room, so asking again finds none. This
            // holds for each client separately: the second one still gets its own first answer.
            GameOPResultCode[] expected = goesOn
                ? [GameOPResultCode.Success, GameOPResultCode.Success]
                : [GameOPResultCode.EnterRoom_RoomCannotResume, GameOPResultCode.EnterRoom_RoomIsNotExist];
            Assert.Equal(expected, [client.Ask<ResponseBase>(ask).ResultCode, client.Ask<ResponseBase>(ask).ResultCode]);
            Assert.Equal((goesOn ? roomId : -1, 0), (client.Player.RoomID, client.Player.TotalPlayCount));
        }
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(int.MaxValue, 0)]
    public void AFailedConclusionIsTriedAgainAndNeverHoldsThePlayers(int failures, int battlesCounted)
    {
        var (first, second) = Duel();
        // The exceptions thrown on purpose would otherwise fail the test; TakeErrors collects them
        // below.
        Server.FailsOnErrors = false;
        Server.Get<FailingStep>().Failures = failures;
        for (var attempt = 0; attempt < 3 && first.Conclusion == null; attempt++)
        {
            second.Try(new ConcedePIAction(second.Seat, EConcedeAction.WantToConcede));
            Server.Wait(1.1);
        }
        // One failure is followed by a success, which gives 1 error and 1 counted battle. If each
        // attempt fails, it ends after 3 errors, and the players leave the room with nothing
        // counted.
        Assert.Equal(Math.Min(failures, 3), Server.TakeErrors().Count);
        Assert.Equal(battlesCounted, first.Client.Player.TotalPlayCount);
        Assert.Equal(battlesCounted == 0, first.Client.Player.RoomID == -1);
    }

    internal sealed class FailingStep : ConclusionStep
    {
        public int Failures { get; set; }

        public override void AddTo(Conclusion conclusion)
        {
            // With 1, the first call throws and the next one passes. At 0, the initial value, the
            // step never throws.
            if (Failures-- > 0) throw new InvalidOperationException("A feature's step is broken");
        }
    }
}
