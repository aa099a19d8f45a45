/*
 * Measures how long a room waits before it goes on without a player: on a turn, on an offer to
 * choose, and on a screen that hasn't acknowledged what it was shown. SecondsUntilNextInput is the
 * yardstick for most of these tests. Two flags steer a fighter: Answers decides whether it makes
 * its moves, and Acknowledges whether it confirms what it is shown. Rider, NextToMove and
 * RidesToAWonderSite work together to bring about one rare situation, a ride that ends in an
 * offer.
 */
using ProtoBuf;

namespace ZarnGame;

public sealed class RoomClockTests() : RoomTest(typeof(RoomClockTests.BlessedMode))
{
    private const double SecondsToAnnounceTurn = 2.5;

    /// <summary>
    /// Runs the server until the fighter's battle holds at least one more input and returns the
    /// server time that took, not real time. It therefore also moves the battle on, and some
    /// callers use it just for that.
    /// </summary>
    private double SecondsUntilNextInput(TestFighter fighter)
    {
        var (start, inputs) = (Server.Now, fighter.Battle!.pastPIAQueue.Count);
        fighter.PlayUntil(() => fighter.Battle.pastPIAQueue.Count > inputs);
        return (Server.Now - start).TotalSeconds;
    }

    /// <summary>Acknowledges what comes before, such as the offer of a wonder, so that nothing else has held the battle.</summary>
    private static void PlayUntilATurnEndsUnseenBy(TestFighter fighter)
    {
        var acknowledge = fighter.Battle!.OnAck!;
        // Wraps the handler that was there, which still gets each ack. The flag is cleared before
        // that call, so the end of the turn already goes unconfirmed, and &= keeps it cleared for
        // later acks.
        fighter.Battle.OnAck = ack =>
        {
            fighter.Acknowledges &= ack != EAckType.EndTurn;
            acknowledge(ack);
        };
        fighter.PlayUntil(() => !fighter.Acknowledges);
    }

    [Fact]
    public void TheClockPlaysAWholeBattleForPeopleWhoNeverAnswer()
    {
        var (first, second) = Duel();
        var turnTime = first.Battle!.pastPIAQueue.OfType<PlayerStartTurnPIAction>().Single().turnTime;
        // Nobody answers, so the server waits for the whole turn time plus the announcement and
        // then throws the dice itself.
        Assert.Equal(turnTime + SecondsToAnnounceTurn, SecondsUntilNextInput(first), 0.6);
        Assert.True(first.Battle.pastPIAQueue.Last() is RollDicePIAction { isServerForceAction: true });

        first.PlayUntil(() => first.Battle.dataModel.modelState == EBattleModelState.AcceptBuildingWonder);
        Assert.Equal(Server.Run(static () => GameDefinitions.Instance.ServerForceMoveTime_SelectBuildWonderState), SecondsUntilNextInput(first), 0.6);
        first.PlayToEnd();
        // Both copies must agree even after a battle that was driven by the clock.
        Assert.Equal(StateOf(first.Battle), StateOf(second.Battle!));
    }

    /// <summary>The player's clock starts behind the announcement, so that costs none of their reserve.</summary>
    [Fact]
    public void WhoeverThrowsWithinTheBasicTimeHasAsMuchInTheNextTurn()
    {
        var (first, second) = Duel();
        second.Answers = true;
        // The throw comes half a second before the basic time runs out, counted from the end of
        // the announcement.
        Server.Wait(first.Room!.battleSetting.turnTimeSetting!.basicTurnTime + SecondsToAnnounceTurn - 0.5);
        Assert.Equal(GameOPResultCode.Success, first.Try(new RollDicePIAction(first.Seat)));
        // The query runs anew at each use, so Count and Last also see turns that start later.
        var turns = first.Battle!.pastPIAQueue.OfType<PlayerStartTurnPIAction>().Where(start => start.playerIndex == first.Seat);
        first.PlayUntil(() => turns.Count() == 2);
        Assert.Equal(turns.First().turnTime, turns.Last().turnTime);
    }

    [Fact]
    public void TheOfferAtTheEndOfARideLastsAsLongAsAnyOther()
    {
        const int SecondsOfRide = 10;
        TestFighter one = Rider(1), other = Rider(2);
        // Either player may be the first with a fitting ride. Until then, the clock makes the next
        // move and the hand is tried again.
        TestFighter asked;
        while (!RidesToAWonderSite(asked = NextToMove(one, other))) SecondsUntilNextInput(asked);

        // If the offer's time ran from the moment the card was played, these 10 seconds would be
        // missing from the measurement below.
        Server.Wait(SecondsOfRide);
        asked.Client.Do(new SCAckRequest(asked.Room!.roomId, asked.Client.Key, EAckType.SelectBuildWonder));
        Assert.Equal(Server.Run(static () => GameDefinitions.Instance.ServerForceMoveTime_SelectBuildWonderState), SecondsUntilNextInput(asked), 0.6);
    }

    private TestFighter Rider(int seed)
    {
        var fighter = Fighter(elo: 250, seed);
        fighter.Client.Change(static data =>
        {
            // These cards take the first places of the deck; Zip stops at the shorter side.
            int[] rides = [57, 224, 235, 236, 237];
            foreach (var (ride, place) in rides.Zip(data.playerDeck!.Values.First().CardsInDeck.Values))
            {
                // The new card copies the data of the one it replaces, so that card must be read
                // before place.CardId changes. Without the clone, setting the id and level would
                // alter the replaced card as well.
                var card = data.playerCard![ride] = Serializer.DeepClone(data.playerCard[place.CardId]);
                card.CardID = place.CardId = ride;
                card.CardLevel = 8;
            }
        });
        fighter.Answers = false;
        return fighter.Search();
    }

    private static TestFighter NextToMove(TestFighter one, TestFighter other)
    {
        one.PlayUntil(() => one.HasTurn || other.HasTurn);
        return one.HasTurn ? one : other;
    }

    /// <summary>Plays a ride that ends at a wonder site, if the hand holds one. Its end isn't acknowledged.</summary>
    private bool RidesToAWonderSite(TestFighter fighter)
    {
        var player = fighter.Battle!.dataModel.players[fighter.Seat];
        // Tries out each ride before playing it: copies of the inputs so far plus this one are
        // replayed into another battle, and the first ride that ends with the offer of a wonder is
        // taken. The query is lazy, so no further rides are tried after that.
        var ride = player.cardControl.hands.Where(static card => card.Value is BusCard).Select(card => new UseCardPIAction(fighter.Seat, new()
        {
            casterIndex = fighter.Seat, targetPlayerIndex = fighter.Seat, isFromDeck = true, controlIndex = card.Key,
            targetSlot = player.currentSlot!.GetCoordinate(),
        })).FirstOrDefault(ride => EndsAtAWonderSite(Follow(
            fighter.Room!.battleSetting, [.. fighter.Battle.pastPIAQueue.Append(ride).Select(static input => input.WireCopy())])));
        if (ride == null) return false;
        // Set before the card is played, because the end of the ride could otherwise be confirmed
        // at once.
        fighter.Acknowledges = false;
        fighter.Try(ride);
        Server.Step();
        return EndsAtAWonderSite(fighter.Battle);

        static bool EndsAtAWonderSite(BattleController battle) => battle.dataModel.modelState == EBattleModelState.AcceptBuildingWonder;
    }

    [Fact]
    public void TheNextTurnWaitsForASlowScreen()
    {
        var (first, second) = Duel();
        first.Answers = true;
        PlayUntilATurnEndsUnseenBy(second);
        // Confirms the end of the turn by hand. The fighter itself still confirms nothing, so the
        // start of its own turn stays open.
        second.Client.Do(new SCAckRequest(second.Room!.roomId, "", EAckType.EndTurn));

        // The answer is early, so it waits with the turn's start.
        var early = second.Client.Send(new BattlePlayerInputRequest(second.Room!.roomId, "", new RollDicePIAction(second.Seat)));
        Server.Wait(5);
        // No answer yet means that the throw is held back, neither refused nor carried out. The
        // same request succeeds once the start is acknowledged.
        Assert.Null(second.Client.AnswerTo(early));
        second.Client.Do(new SCAckRequest(second.Room.roomId, "", EAckType.StartTurn));
        Assert.Equal(GameOPResultCode.Success, second.Client.AnswerTo(early)?.ResultCode);
    }

    /// <summary>Effects at the end of a turn often take some seconds longer to show than the room expects.</summary>
    [Fact]
    public void EvenTheLastRoundsWaitForAnOrdinaryScreen()
    {
        const int SecondsToShowATurn = 8, LastRounds = 10;
        var (first, second) = Duel();
        first.Answers = second.Answers = true;
        EAckType? shown = null;
        // Replaces the fighter's own handler, so the test alone decides when an ack is sent.
        second.Battle!.OnAck = ack => shown = ack;
        while (second.Battle.dataModel.turnCount < LastRounds)
        {
            second.PlayUntil(() => shown != null);
            // No input may appear during the 8 seconds, which shows that the room is still waiting
            // for this screen.
            var inputs = second.Battle.pastPIAQueue.Count;
            if (shown == EAckType.EndTurn) Server.Wait(SecondsToShowATurn);
            Assert.Equal(inputs, second.Battle.pastPIAQueue.Count);
            var ack = shown!.Value;
            // Cleared before the ack is sent, since sending it can bring the next thing to show,
            // which sets shown again.
            shown = null;
            second.Client.Do(new SCAckRequest(second.Room!.roomId, second.Client.Key, ack));
        }
    }

    [Fact]
    public void WhoeverNeverAcknowledgesHoldsTheOthersOnlyOnce()
    {
        const int MostSecondsToShowATurnsStart = 10;
        var (first, second) = Duel();
        first.Answers = true;
        PlayUntilATurnEndsUnseenBy(second);
        // The missing ack for the end of the turn holds the room for 60 seconds, after which the
        // next turn starts anyway.
        Assert.Equal(60, SecondsUntilNextInput(first), 0.6);

        var turnTime = first.Battle!.pastPIAQueue.OfType<PlayerStartTurnPIAction>().Last().turnTime;
        // The start of the turn isn't acknowledged either, yet no second 60 seconds are added,
        // only up to 10 on top of the turn time.
        Assert.InRange(SecondsUntilNextInput(first), turnTime, turnTime + MostSecondsToShowATurnsStart);
    }

    [Fact]
    public void WhoeverHasHeldTheOthersGetsNoNewPatienceByReconnecting()
    {
        const int MostSecondsToShowAThrow = 10;
        var (first, second) = Duel();
        first.Answers = true;
        PlayUntilATurnEndsUnseenBy(second);
        // With 59 of the 60 seconds gone, the player comes back just before the room would go on
        // by itself.
        Server.Wait(59);
        second.Resume();
        second.Answers = true;
        first.PlayUntil(() => (first.Battle!.dataModel.LastDA(typeof(SomeoneTurnEndDA)) as SomeoneTurnEndDA)?.playerIndex == second.Seat);
        // With fresh patience, the room could wait up to 60 seconds here again.
        Assert.InRange(SecondsUntilNextInput(first), 0, MostSecondsToShowAThrow);
    }

    [Fact]
    public void TheBattleBeginsWithoutAPlayerWhoDoesntEnter()
    {
        TestFighter present = Fighter().Search(), absent = Fighter().Search();
        // Gone before entering, so one player has to be enough for the battle to start; its first
        // new input comes 8 seconds later.
        absent.Dispose();
        present.PlayUntil(() => present.Battle != null);
        Assert.Equal(8, SecondsUntilNextInput(present), 0.6);
    }

    /// <summary>Three blessings take as long to compare as three wonders.</summary>
    [Fact]
    public void ABlessingThatIsntChosenInTimeIsChosenByTheServer()
    {
        var fighter = Fighter().Search(EGameMode.PvPFairFight);
        fighter.Answers = false;
        // One choice is already made at this point, and the fighter, who doesn't answer, leaves
        // the other open.
        fighter.PlayUntil(() => fighter.Battle?.startGamePlayerSelection.Count == 1);
        Server.Restart();
        fighter.Resume();
        fighter.PlayUntil(() => fighter.Battle != null);
        // The time to choose is given in full after the restart, not just what was left of it.
        Assert.Equal(Server.Run(static () => GameDefinitions.Instance.ServerForceMoveTime_SelectBuildWonderState), SecondsUntilNextInput(fighter), 0.6);
        fighter.PlayUntil(() => fighter.HasTurn);
        Assert.Equal(2, fighter.Battle!.startGamePlayerSelection.Count);
    }

    internal sealed class BlessedMode() : BattleMode(EGameMode.PvPFairFight)
    {
        public override int Order => -1;

        /// <summary>
        /// The base class arranges the setting first; the start rule then takes in entries for keys
        /// 0 and 1, neither with data of its own, which gives the test its two choices.
        /// </summary>
        public override void Arrange(BattleSetting setting, List<Participant> participants)
        {
            base.Arrange(setting, participants);
            setting.startRule.AbsorbWithStartFightData(new() { [0] = null, [1] = null }, "BlessSelectionSame");
        }
    }
}
