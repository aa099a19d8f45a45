/*
 * Covers the four-player party mode and its seasons on a test server whose date the tests move.
 * Start builds the usual request from an account's data: its first Night deck and the key of its
 * season, both of which the server checks. Season changes are tested by moving the date and
 * reconnecting, since the account's season data is looked at after that. The remaining tests play
 * parties through a fighter or let the server play them, and two tester options run on a server
 * for developers.
 */
namespace ZarnGame;

public sealed class PartyTests : IDisposable
{
    private const EGameMode Party = EGameMode.MultiPlayer_FFA_Connect;

    // The server starts on Thursday, 1 January 2026, at noon.
    private readonly TestServer server = new();

    public void Dispose() => server.Dispose();

    /// <summary>
    /// The season key travels as text in the request's parameters. Data read before a season ends
    /// therefore yields a request for the old season, which one test uses on purpose.
    /// </summary>
    private static StartMatchmakingRequest Start(PlayerData data) => new(data.GetFirstDeckByType(EDeckType.Night).Key, Party, [$"{data.ffaMainData!.key}"]);

    [Fact]
    public void ASeasonRunsFromTheLastMondayAndEverybodyGetsOneStarterDeck()
    {
        var ann = server.LogIn();
        server.Restart();
        // On 9 January the season must still be the one begun on Monday, 29 December, for the old
        // account and a new one alike. The restart and the later date must not add a second
        // starter deck.
        server.MoveDate(TimeSpan.FromDays(8));
        var (data, season) = (ann.Data, server.LogIn().Data.ffaMainData!);

        Assert.Equal(
            (new DateTime(2025, 12, 29), new DateTime(2026, 1, 24), new DateTime(2026, 1, 26)),
            (season.startTime, season.finishBattleTime, season.finishEventTime));
        Assert.Equal(season.key, data.ffaMainData!.key);
        var deck = Assert.Single(data.GetDecksByType(EDeckType.Night).Values);
        Assert.True(server.Run(() => data.CheckDeckIsViable(deck.Key).IsGeneralSuccsess() && deck.CheckCardCountValid(data)));
    }

    [Fact]
    public void ANewSeasonBeginsAfreshAndPaysBoughtTicketsBackOnce()
    {
        const int WonCard = 5017;
        var ann = server.LogIn(AccountStage.WeekOld);
        ann.Change(static data =>
        {
            data.ffaPlayerData!.nowElo = 450;
            data.ffaPlayerData.boughtTicketCount = 7;
            data.playerCard![WonCard] = new CardDBEntity { CardID = WonCard, CardLevel = 3 };
        });
        var before = ann.Data;
        // Bought tickets are paid back in diamonds, rounded up: at a ratio of 1.5, seven tickets
        // would be worth 10.5 and bring 11.
        var worth = server.Run(() => Math.Ceiling(7 * before.ffaMainData!.GetExcel()!.ticketToDiamondRatio));

        server.MoveDate(TimeSpan.FromDays(3650));
        // Still connected, the player asks with the key of the season that is over, and is refused
        // before any reconnecting.
        Assert.Equal(GameOPResultCode.EnterRoom_RoomIsClosed, ann.Refusal(Start(before)));
        // The second time must not pay again; Single on the mails below would fail if it did.
        ann.Reconnect();
        ann.Reconnect();

        var after = ann.Data;
        Assert.True(after.ffaMainData!.IsActivityOpen(server.Now));
        var giveBack = after.playerMail!.Values.Single(static mail => mail.Title.Contains("PartyGiveBack")).RewardListInMail.Single();
        Assert.Equal((0, RewardType.diamond, (int)worth), (after.ffaPlayerData!.nowElo, giveBack.rewardType, giveBack.rewardAmount));
        // The card won in the party is gone, and all other cards are kept.
        Assert.Equal(before.playerCard!.Keys.Except([WonCard]).Order(), after.playerCard!.Keys.Order());
        Assert.Equal(before.playerDeck!.Count, after.playerDeck!.Count);
    }

    [Fact]
    public void ThePartyDeckOfTheLastSeasonIsNotTakenForANewOneWithItsKey()
    {
        var ann = server.LogIn();
        var chosen = SaveDeck();
        ann.Do(new SetLastUsedDeckKeyRequest(LastDeckType.PartyBattle, chosen));

        // From 1 to 31 January, past the season's end on the 26th.
        server.MoveDate(TimeSpan.FromDays(30));
        ann.Reconnect();
        // The new season gives the saved deck the same key again. Had the remembered choice
        // survived, it would now point to a deck the player never chose, so it must no longer hold
        // that key.
        Assert.Equal(chosen, SaveDeck());
        Assert.NotEqual(chosen, ann.Player.GetLastUsedDeck(LastDeckType.PartyBattle));

        int SaveDeck()
        {
            // The copy carries NewDeckKey instead of the starter deck's key, so the server stores
            // it as another deck and answers with the key it gave it.
            DeckDBEntity copy = new(ann.Data.GetFirstDeckByType(EDeckType.Night)) { Key = DeckDBEntity.NewDeckKey };
            return ann.Ask<ModifyDeckResponse>(new ModifyDeckRequest(copy)).Require().DBEntity!.Key;
        }
    }

    [Fact]
    public void APartyNeedsAPartyDeckTheRunningSeasonAndOpenHours()
    {
        var ann = server.LogIn();
        var data = ann.Data;
        var (deck, season) = (data.GetFirstDeckByType(EDeckType.Night).Key, $"{data.ffaMainData!.key}");
        (StartMatchmakingRequest Request, GameOPResultCode Code)[] cases =
        [
            (new(data.GetFirstDeckByType(EDeckType.Normal).Key, Party, [season]), GameOPResultCode.ErrorDeckType),
            (new(deck, EGameMode.PvP, []), GameOPResultCode.ErrorDeckType),
            (new(int.MaxValue, Party, [season]), GameOPResultCode.EmptyDeckError),
            (new(deck, Party, []), GameOPResultCode.EnterRoom_RoomIsClosed),
            (new(deck, Party, ["-1"]), GameOPResultCode.EnterRoom_RoomIsClosed),
            (new(TesterDecks.AgainstAI, EGameMode.PvP, []), GameOPResultCode.ThisFunctionIsNotExist),
        ];
        // Between them the cases have a wrong deck type in either direction, an unknown deck, a
        // missing and a wrong season, and a tester's deck on an ordinary server.
        Assert.All(cases, refused => Assert.Equal(refused.Code, ann.Refusal(refused.Request)));
        Assert.Equal(GameOPResultCode.ThisFunctionIsNotExist, ann.Refusal(new Test_BattleRequest(isWin: true)));
        Assert.Equal(GameOPResultCode.ThisFunctionIsNotExist, ann.Refusal(new CustomLogRequest("ffa", "AddELO")));

        // Noon plus 14.5 hours is 02:30, when parties are closed. Eight hours later, at 10:30, the
        // very same request is accepted, so the hour alone made the difference.
        server.MoveDate(TimeSpan.FromHours(14.5));
        Assert.Equal(GameOPResultCode.EnterRoom_RoomIsClosed, ann.Refusal(Start(data)));
        server.MoveDate(TimeSpan.FromHours(8));
        ann.Do(Start(data));
    }

    [Fact]
    public void WhoeverGivesUpGetsNoTicket()
    {
        var fighter = new TestFighter(server, server.LogIn(AccountStage.Veteran)).Search(Party);
        fighter.PlayUntil(() => fighter.HasTurn);
        // Counted during the battle and again after it has ended, so a ticket paid out at the end
        // would show.
        var tickets = Tickets();
        ConcedeInputData input = new() { playerIndex = fighter.Seat, concedeStatus = EConcedeStatus.PrepareToConcede };
        fighter.Client.Do(new PlayerConcedeRequest(fighter.Room!.roomId, input));
        fighter.PlayToEnd();

        Assert.Equal(tickets, Tickets());

        // An account that never had a ticket has no entry for the item, which counts as 0.
        int Tickets() => fighter.Client.Data.playerItems.GetValueOrDefault(GameDefinitions.Instance.MULTI_PVP_REWARD_ITEM)?.itemNum ?? 0;
    }

    [Fact]
    public void ComputerAccountsComeToAPartyWithPartyCardsAsGrownAsThePlayers()
    {
        var fighter = new TestFighter(server, server.LogIn(AccountStage.Veteran)).Search(Party);
        fighter.PlayUntil(() => fighter.Room != null);

        var seats = fighter.Room!.battleSetting.playerInfoList;
        Assert.Equal(4, seats.Count);
        // All that the first party arena has unlocked.
        Assert.Equal(3, seats.Select(static seat => seat.playerDeck.CharacterCardId).Distinct().Count());
        server.Run(() => Assert.All(seats, static seat =>
        {
            Assert.Equal((EDeckType.Night, 8), (seat.playerDeck.GetDeckType(), seat.playerDeck.CardsInDeck.Count));
            // Holds for all four seats, the veteran's own included: the hero comes at level 1.
            Assert.Equal(1, seat.playerCardsLevelTable[seat.playerDeck.CharacterCardId]);
            Assert.InRange(seat.elo, 0, 150);
        }));
    }

    /// <summary>A restarted server runs a battle's stored inputs again. With four players, the one whose turn it is can die and the battle goes on.</summary>
    [Fact]
    public void PartiesInWhichPlayersDieAreRebuiltFromTheirInputs()
    {
        var ann = server.LogIn(AccountStage.WeekOld);
        // Deaths depend on how a party goes, so several are played to make it likely that some
        // occur.
        for (var party = 0; party < 8; party++)
        {
            ann.Do(Start(ann.Data));
            var room = ann.WaitFor<StartMatchmakingEvent>().roomSetting!;
            server.PlayBattleOf(ann.Key);
            // The battle has already been played by now; entering the room afterwards still brings
            // its end, with a rating for all four seats.
            ann.Do(new EnterBattleRoomRequest(room.roomId, room.password, ann.Key));
            Assert.Equal(4, ann.WaitFor<FinishBattleEvent>().container!.Find<BattleConclusion_ELO>()!.eloTable.Count);
            // Without leaving, the next search would be refused because the player is still in a
            // room.
            ann.Do(new PlayerLeaveBattleRoomRequest());
        }
    }

    [Theory]
    [InlineData(TesterDecks.AgainstAI, true)]
    [InlineData(TesterDecks.AgainstComputerAccount, false)]
    public void TestersChooseTheirOpponentAndRaiseTheirPartyRating(int deckKey, bool isAI)
    {
        using var developers = new TestServer(static options => options with { ForDevelopers = true });
        var tester = developers.LogIn();
        // The rating starts at 0 and one command adds 100.
        tester.Do(new CustomLogRequest("ffa", "AddELO"));
        Assert.Equal(100, tester.Data.ffaPlayerData!.nowElo);

        var fighter = new TestFighter(developers, tester);
        // Sent by hand because the special deck key, not a stored deck, selects the kind of
        // opponent. The fighter exists beforehand and goes on from the events that follow.
        tester.Do(new StartMatchmakingRequest(deckKey, EGameMode.PvP, []));
        fighter.PlayToEnd();
        // In a duel, 1 minus the own seat is the opponent's: 0 becomes 1 and 1 becomes 0.
        Assert.Equal(isAI, fighter.Room!.battleSetting.playerInfoList[1 - fighter.Seat].isAI);
    }
}
