/*
 * Plays matchmaking against a test server whose time moves when a test waits, plays on or shifts
 * the date. Most tests send a search through a logged-in client or a fighter, let time pass until
 * a room is there, and then compare the seats, codes or events that came back. The tests about
 * rivals and computer accounts go past the queue and ask ComputerPlayers inside Server.Run. What a
 * test changes on an account has to be in place before the search or seat that should notice it.
 */
namespace ZarnGame;

public sealed class MatchQueueTests : RoomTest
{
    private static StartMatchmakingRequest Search(int deck = 0, EGameMode mode = EGameMode.PvP) => new(deck, mode, []);

    [Fact]
    public void ASearchCanBeCancelledUntilItsRoomExists()
    {
        var client = Server.LogIn();
        Assert.Equal(GameOPResultCode.NotInQueueError, client.Refusal(new CancelMatchmakingRequest()));
        // Each way out has to free the player completely: the next round's search would be refused
        // with AlreadyInQueueError if the entry were still there. The wait of 9 seconds is longer
        // than the 5.1 seconds in which a lone search gets its room below, so an empty event list
        // means the search is gone and not merely slow.
        foreach (var stop in new Action[] { () => client.Do(new CancelMatchmakingRequest()), () => client.Do(new LeaveWaitingRoomRequest()), client.Reconnect })
        {
            client.Do(Search());
            Assert.Equal(GameOPResultCode.AlreadyInQueueError, client.Refusal(Search()));
            stop();
            Server.Wait(9);
            Assert.Empty(client.TakeEvents<StartMatchmakingEvent>());
        }

        client.Do(Search());
        var start = Server.Now;
        var roomId = client.WaitFor<StartMatchmakingEvent>().roomSetting!.roomId;
        Assert.InRange((Server.Now - start).TotalSeconds, 3, 5.1);
        Assert.Equal(GameOPResultCode.AlreadyInRoomError, client.Refusal(new CancelMatchmakingRequest()));
        // Ask is used here instead of Refusal because the refusing answer also carries inRoomId,
        // with which a client finds the way back to its room.
        var again = client.Ask<StartMatchmakingResponse>(Search());
        Assert.Equal((GameOPResultCode.AlreadyInRoomError, roomId), (again.Result, again.inRoomId));
    }

    [Fact]
    public void NobodyMeetsARivalOfTheirOwnNameOrHero()
    {
        var person = Server.StoredAccount(Server.LogIn().Key);
        // The first sample supplies a name and a hero that this person demonstrably meets. Without
        // it, their absence from the second sample would prove nothing.
        var before = Rivals(50);
        var name = before[0].playerAccountName;
        // Taken from a rival with another hero than the one whose name is used, so leaving out
        // that named rival can't by itself explain why the hero is missing too.
        var hero = before.Select(HeroOf).First(hero => hero != HeroOf(before[0]));
        person.Player.AccountName = name;
        person.Data.playerDeck!.Values.First().CharacterCardId = hero;
        var rivals = Rivals(50);
        Assert.DoesNotContain(name, rivals.Select(static rival => rival.playerAccountName));
        Assert.DoesNotContain(hero, rivals.Select(HeroOf));

        static int HeroOf(BattlePlayerInfo player) => player.playerDeck.CharacterCardId;

        // The seat is built anew on each call, so the second sample sees the changed name and
        // hero. No room is opened; opponents are just picked.
        List<BattlePlayerInfo> Rivals(int count) => Server.Run(() =>
        {
            var mode = Server.Get<RankedMode>();
            var seat = ComputerPlayers.Seat(person, "", mode);
            return Enumerable.Range(0, count).Select(_ => Server.Get<ComputerPlayers>().PickOpponent(mode, [seat]).Entry.playerInfo).ToList();
        });
    }

    [Fact]
    public void DecksAndModesAreChecked()
    {
        var client = Server.LogIn();
        Assert.Equal(GameOPResultCode.EmptyDeckError, client.Refusal(Search(deck: -5)));
        Assert.Equal(GameOPResultCode.ThisFunctionIsNotExist, client.Refusal(Search(mode: (EGameMode)999)));
        Assert.Equal(GameOPResultCode.ThisFunctionIsNotExist, client.Refusal(Search(mode: EGameMode.MultiPlayer_FFA_AI)));
        Assert.Equal(GameOPResultCode.Battle_PlayerNoDataToJoinRoom, client.Refusal(new StartMatchmakingRequest()));
        // The deck is damaged last because the mode checks above search with deck 0 as well, and
        // their refusals should come from the mode alone.
        client.Change(static data => data.playerDeck![0].CardsInDeck.Remove(7));
        Assert.Equal(GameOPResultCode.NotEnoughCardError, client.Refusal(Search()));
    }

    /// <summary>
    /// The second row shows that a search 2.5 seconds old can still be joined. In the third, 300
    /// against 700 is too far apart: both still get a room within the 8 seconds, but not the same
    /// one.
    /// </summary>
    [Theory]
    [InlineData(120, 0, true)]
    [InlineData(30, 2.5, true)]
    [InlineData(400, 0, false)]
    public void PeopleMeetIfTheirRatingsAreNear(int distance, double secondsLater, bool meet)
    {
        var one = Fighter(elo: 300).Search();
        Server.Wait(secondsLater);
        var other = Fighter(300 + distance).Search();
        one.PlayUntil(() => one.Room != null && other.Room != null, mostSeconds: 8);
        Assert.Equal(meet, one.Room!.roomId == other.Room!.roomId);
    }

    [Fact]
    public void NobodyMeetsOneOfTheirLastFiveOpponentsOrTwoHeroesAgain()
    {
        // Where the rivals near the player have many heroes.
        var fighter = Fighter(elo: 500);
        List<string> opponents = [];
        List<int> heroes = [];
        // TakeLast looks at the end of the lists, so older opponents may return: in the seventh
        // battle the first opponent is allowed again, while numbers two to six are not.
        for (var battle = 0; battle < 12; battle++)
        {
            fighter.Search().PlayUntil(() => fighter.Battle != null);
            var opponent = fighter.Room!.battleSetting.playerInfoList[1 - fighter.Seat];
            Assert.DoesNotContain(opponent.playerAccountId, opponents.TakeLast(5));
            Assert.DoesNotContain(opponent.playerDeck.CharacterCardId, heroes.TakeLast(2));
            opponents.Add(opponent.playerAccountId);
            heroes.Add(opponent.playerDeck.CharacterCardId);
            fighter.Client.Do(new PlayerLeaveBattleRoomRequest());
            // The battle that was just left must be counted before the next search: after the
            // first one (battle = 0) the count has to reach 1. The events left over are then taken
            // away, so that the next round doesn't read them.
            fighter.PlayUntil(() => fighter.Client.Player.TotalPlayCount > battle);
            fighter.Client.TakeEvents<EventBase>();
        }
    }

    [Fact]
    public void TheSeatsOfADuelStartWithTheirBoardsManaButNotInTheStory()
    {
        var usual = Server.Run(static () => GameDefinitions.Instance.BATTLE_STARTING_MANA);
        var lent = Server.Run(static () => CustomFightPlayerExcelManager.Instance.GetDataByID("Lent_Circus")!.forceMana);
        var duel = Setting(EGameMode.PvP);
        var seats = Server.Run(() => ArenaSettingExcelManager.Instance.GetDataByID(duel.overrideMapID)!.seatMana);
        // Each seat of a duel gets the usual mana plus what its arena gives that seat; a seat
        // missing from the arena's list adds 0. In the story the first seat has the lent fighter's
        // forced mana instead, and the second the usual amount without an addition.
        Assert.Equal([usual + seats.ElementAtOrDefault(0), usual + seats.ElementAtOrDefault(1)], StartingMana(duel));
        Assert.Equal([lent, usual], StartingMana(Setting(EGameMode.BattleCampaign, "Story_0_1")));

        BattleSetting Setting(EGameMode mode, params string[] parameters)
        {
            var fighter = Fighter(elo: 500).Search(mode, [.. parameters]);
            fighter.PlayUntil(() => fighter.Room != null);
            return fighter.Room!.battleSetting;
        }

        static IEnumerable<int> StartingMana(BattleSetting setting) => setting.playerInfoList.Select(static info => info.startingMana);
    }

    [Fact]
    public void TheComputerAccountsFillEveryArenaAndMoveWithTheDate()
    {
        // The rows are tuples, so two looks are equal when each value and the order agree. Every
        // look also checks that each account's first deck can be played.
        List<(string Key, string Name, int Elo, int Arena)> Look() => Server.Run(() => Server.Get<ComputerPlayers>().All().ConvertAll(static account =>
        {
            Assert.Equal(GameOPResultCode.Success, account.Data.CheckDeckIsViable(0));
            return (account.Key, account.Player.AccountName, account.Player.ELO, account.Player.ArenaLV);
        }));
        var today = Look();
        Server.Restart();
        Assert.Equal(today, Look());
        // About ten years. The keys must stay the same and in the same order, while some name,
        // rating or arena must differ.
        Server.MoveDate(TimeSpan.FromDays(3653));
        var later = Look();

        Assert.Equal(100, today.DistinctBy(static player => player.Name).Count());
        // Ten arenas with ten accounts each, which makes up the hundred, and still holds after the
        // long jump.
        Assert.Equal(Enumerable.Repeat(10, 10), later.CountBy(static player => player.Arena).Select(static arena => arena.Value));
        Assert.Equal(today.Select(static player => player.Key), later.Select(static player => player.Key));
        Assert.NotEqual(today, later);
    }
}
