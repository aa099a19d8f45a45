/*
 * Sends the server inputs that it must refuse or correct, and checks the answer's code as well as
 * the effect on the battle. Duel gives two fighters in one room, each with a copy of the battle
 * that grows as inputs arrive, so comparing a copy before and after shows whether a refused input
 * got in. Try and Refusal return the code of the answer, while Send gives a number with which
 * AnswerTo finds the answer later.
 */
namespace ZarnGame;

public sealed class InputCheckTests : RoomTest
{
    [Fact]
    public void InputsThatArentThePlayersToSendChangeNothing()
    {
        var (first, second) = Duel();
        var card = first.Battle!.dataModel.players[first.Seat].GetPlayerFirstCardInHand()!;
        // The card is really in the sender's hand, so a wrong index can't be the reason for the
        // refusal.
        var free = new UsingCardInput { casterIndex = first.Seat, isFromDeck = true, controlIndex = card.controlIndex, isCastByBless = true };
        // This code comes up in two ways: for a seat that isn't the sender's, and for kinds of
        // action that a player may not send even for their own seat, such as starting a turn.
        const GameOPResultCode NotYours = GameOPResultCode.BattlePIA_CannotControlCharacter;
        (TestFighter Sender, PlayerInputActionBase? Input, GameOPResultCode Code)[] cases =
        [
            (first, null, NotYours),
            (second, new RollDicePIAction(first.Seat), NotYours),
            (second, new ConcedePIAction(first.Seat, EConcedeAction.WantToConcede), NotYours),
            (first, new RollDicePIAction(-1), NotYours),
            (first, new GameOverPIAction(0, false) { playerIndex = first.Seat }, NotYours),
            (first, new PlayerStartTurnPIAction(first.Seat), NotYours),
            (first, new RefreshTurnTimePIAction(first.Seat, 999), NotYours),
            (first, new TestPIAction(first.Seat, [], false), NotYours),
            (first, new TestSkillCooldownPIAction { playerIndex = first.Seat }, NotYours),
            (second, new RollDicePIAction(second.Seat), GameOPResultCode.Battle_NotThisPlayersTurn),
            (first, new UseCardPIAction(first.Seat, free), GameOPResultCode.BattlePIA_ErrorPlayer),
            (first, new DiscardPIAction(first.Seat, card.controlIndex, false), GameOPResultCode.BattlePIA_ErrorState),
            (first, new ConcedePIAction(first.Seat, (EConcedeAction)77), GameOPResultCode.BattlePIA_ErrorState),
            (first, new ConcedePIAction(first.Seat, EConcedeAction.CancelConcede), GameOPResultCode.BattlePIA_CannotConcedeTooFast),
            (first, new LeaveRoomPIAction(first.Seat), GameOPResultCode.BattleCard_PlayerIsNotDeath),
        ];
        // Taken from the second player's copy, so an input that was wrongly accepted and passed on
        // would show up there.
        var before = StateOf(second.Battle!);
        // None of the inputs may change the battle, so the cases don't depend on their order, and
        // Assert.All reports the failing ones together.
        Assert.All(cases, item => Assert.Equal(item.Code, item.Sender.Try(item.Input)));
        // An index below the range and one far above it must both be answered with a negative
        // code; which code is left open.
        foreach (var index in new[] { -1, int.MaxValue })
        {
            Assert.True(first.Try(new SellCardPIAction(first.Seat, index, false)) < 0);
            Assert.True(first.Try(new UseCardPIAction(first.Seat, new() { casterIndex = first.Seat, isFromDeck = true, controlIndex = index })) < 0);
            Assert.True(first.Try(new UseActiveSkillPIAction(first.Seat, new() { casterIndex = index, targetPlayerIndex = index })) < 0);
        }
        Assert.Equal(before, StateOf(second.Battle!));
    }

    [Fact]
    public void TheServerThrowsTheDiceAndASecondThrowOfATurnIsRefused()
    {
        var (first, second) = Duel();
        foreach (var player in new[] { first, second })
        {
            player.PlayUntil(() => player.HasTurn);
            var inputs = second.Battle!.pastPIAQueue.Count;
            // The dice, the index in the queue and the mark of a forced move are the server's to
            // set. Values sent by a client must be replaced, but they don't make the throw fail.
            var loaded = new RollDicePIAction(player.Seat) { diceList = [50], piaIndex = 99, isServerForceAction = true };
            var request = new BattlePlayerInputRequest(player.Room!.roomId, "", loaded);
            // Both requests leave before either is answered, so the server has to notice by itself
            // that the turn's throw is already used.
            int once = player.Client.Send(request), twice = player.Client.Send(request);
            player.PlayUntil(() => player.Client.AnswerTo(twice) != null);

            Assert.Equal(GameOPResultCode.Success, player.Client.AnswerTo(once)!.ResultCode);
            Assert.True(player.Client.AnswerTo(twice)!.ResultCode < 0);
            // Only inputs added since the count are searched, so the first player's throw isn't
            // found again in the second player's pass.
            var thrown = Assert.Single(second.Battle.pastPIAQueue.Skip(inputs).OfType<RollDicePIAction>());
            Assert.InRange(Assert.Single(thrown.diceList), 1, 6);
            Assert.False(thrown.isServerForceAction);
        }
    }

    [Fact]
    public void OnlyItsPlayersGetIntoARoom()
    {
        var (first, _) = Duel();
        // The stranger sends the right room id, password and player key, so the server must go by
        // who is logged in on the connection, not by the key in the request.
        var (room, stranger) = (first.Room!, Server.LogIn());
        (TestClient Sender, RequestBase Request, GameOPResultCode Code)[] cases =
        [
            (stranger, new EnterBattleRoomRequest(room.roomId, room.password, first.Client.Key), GameOPResultCode.BattleRoom_CannotEnter_NotParticipant),
            (stranger, new GetResumeBattleRoomRequest(room.roomId, first.Client.Key), GameOPResultCode.EnterRoom_RoomIsNotExist),
            (stranger, new BattlePlayerInputRequest(room.roomId, first.Client.Key, new RollDicePIAction(first.Seat)),
                GameOPResultCode.BattlePIA_YouAreNotInThisRoom),
            (stranger, new SCAckRequest(room.roomId, first.Client.Key, EAckType.EndTurn), GameOPResultCode.BattlePIA_YouAreNotInThisRoom),
            (first.Client, new EnterBattleRoomRequest(room.roomId, "guess", first.Client.Key), GameOPResultCode.BattleRoom_CannotEnter_WithWrongPassword),
            (first.Client, new BattlePlayerInputRequest(-1, first.Client.Key, new RollDicePIAction(first.Seat)), GameOPResultCode.BattlePIA_RoomDoesNotExist),
        ];
        Assert.All(cases, static item => Assert.Equal(item.Code, item.Sender.Refusal(item.Request)));
    }

    [Fact]
    public void AnEmojiOfTheLoadoutReachesEverybodyOnceInThreeSeconds()
    {
        var (first, second) = Duel();
        first.Client.Change(data => data.playerUsingEmoji = new() { [0] = new(first.Client.Key, 0, "wave") });
        // An emoji outside the loadout is refused without starting the wait, as the next one goes
        // through at once.
        Assert.Equal(GameOPResultCode.Battle_EmojiCannotSend, first.Client.Refusal(new PlayerPassEmojiRequest("other")));
        first.Client.Do(new PlayerPassEmojiRequest("wave"));
        Assert.Equal(GameOPResultCode.Battle_EmojiCannotSend, first.Client.Refusal(new PlayerPassEmojiRequest("wave")));
        Server.Wait(3);
        first.Client.Do(new PlayerPassEmojiRequest("wave"));
        // The sender gets the event too. The two refused requests leave no trace, so each fighter
        // has exactly two events.
        Assert.All([first, second], fighter => Assert.Equal(
            [(first.Seat, "wave"), (first.Seat, "wave")],
            fighter.Client.TakeEvents<PlayerPassEmojiEvent>().Select(static shown => (shown.playerIndex, shown.emoji_index))));
    }
}
