/*
 * Checks how decks are saved, refused, deleted and remembered as last used, and how a new player
 * picks a starting set. Most tests copy the player's deck 0, change the copy and send it back,
 * then compare the answer or the stored data. A deck sent with NewDeckKey is stored under the next
 * key, while one with an existing key replaces that deck.
 */
namespace ZarnGame;

public sealed class DeckRequestTests : IDisposable
{
    /// <summary>
    /// Each entry spoils a valid deck in a single respect, so the code can only come from that
    /// fault. The hero case puts the deck's own hero among its cards. The unseen name is a
    /// zero-width space, which isn't empty but shows nothing. The empty slots are 1000 zeros,
    /// refused for their number although they name no card.
    /// </summary>
    private static readonly Dictionary<string, (Action<DeckDBEntity> Spoil, GameOPResultCode Reason)> BadDecks = new()
    {
        ["a key that the player doesn't hold"] = (deck => deck.Key = 7, GameOPResultCode.PlayerDontHaveDeckError),
        ["a card that the player doesn't own"] = (deck => deck.CharacterCardId = 1041, GameOPResultCode.IDontHaveThatCardError),
        ["an unknown card"] = (deck => deck.CardsInDeck[0].CardId = int.MaxValue, GameOPResultCode.CardNotMatchDeckType),
        ["a hero among the cards"] = (deck => deck.CardsInDeck[0].CardId = deck.CharacterCardId, GameOPResultCode.CardNotMatchDeckType),
        ["a card twice"] = (deck => deck.StoreCardList([2, 2]), GameOPResultCode.ExceedSingleCardInDeckError),
        ["a type without rules"] = (deck => deck.deckType = EDeckType.Unknown, GameOPResultCode.ErrorDeckType),
        ["another type"] = (deck => deck.deckType = EDeckType.Night, GameOPResultCode.ErrorDeckType),
        ["an endless name"] = (deck => deck.DeckName = new string('x', 5000), GameOPResultCode.NameNotValidError),
        ["a name that nobody sees"] = (deck => deck.DeckName = "\u200B", GameOPResultCode.NameNotValidError),
        ["endless empty slots"] = (deck => deck.StoreCardList([.. new int[1000]]), GameOPResultCode.TooManyCardError),
    };

    private readonly TestServer server = new();
    private readonly TestClient ann;

    public DeckRequestTests() => ann = server.LogIn();

    public static TheoryData<string> BadDeckNames => [.. BadDecks.Keys];

    public void Dispose() => server.Dispose();

    [Fact]
    public void NewDecksGetTheNextKeyAndTheSenderAsOwnerUpToTheLimit()
    {
        // The foreign PlayerKey must be ignored: the stored deck has to carry the sender's key.
        var deck = new DeckDBEntity(ann.Data.playerDeck![0]) { Key = DeckDBEntity.NewDeckKey, PlayerKey = "99999999" };
        // Key 1 is the party deck, which counts towards a limit of its own.
        for (var key = 2; key < 10; key++)
        {
            // Keys 2 to 9 make eight new decks. With decks 0 and 1 that gives the ten that are
            // counted at the end.
            var stored = ann.Ask<ModifyDeckResponse>(new ModifyDeckRequest(deck)).Require().DBEntity!;
            Assert.Equal((key, ann.Key), (stored.Key, stored.PlayerKey));
        }

        var refused = ann.Ask<ModifyDeckResponse>(new ModifyDeckRequest(deck));
        // The refused deck comes back still marked as new, so no key was given out for it.
        Assert.Equal((GameOPResultCode.TooManyDeckError, DeckDBEntity.NewDeckKey), (refused.Result, refused.DBEntity!.Key));
        // An edit adds no deck, so it must work at the limit too.
        ann.Do(new ModifyDeckRequest(new DeckDBEntity(deck) { Key = 3, DeckName = "Edited" }));
        Assert.Equal((10, "Edited"), (ann.Data.playerDeck!.Count, ann.Data.playerDeck![3].DeckName));
    }

    [Theory, MemberData(nameof(BadDeckNames))]
    public void ARefusedEditChangesNothingAndIsAnsweredWithTheStoredDeck(string fault)
    {
        var deck = ann.Data.playerDeck![0];
        // Kept as text before the deck is spoiled, because the object itself is changed next.
        var stored = deck.ToString();
        BadDecks[fault].Spoil(deck);

        Assert.Equal(BadDecks[fault].Reason, ann.Refusal(new ModifyDeckRequest(deck)));
        // The refused request is sent again for its answer. Even the deck that was sent with key 7
        // is answered with the stored deck 0.
        Assert.Equal(stored, ann.Ask<ModifyDeckResponse>(new ModifyDeckRequest(deck)).DBEntity!.ToString());
    }

    [Fact]
    public void ADeletedDeckIsNoLongerTheLastUsedAndTheOnlyDeckStays()
    {
        ann.Do(new ModifyDeckRequest(new DeckDBEntity(ann.Data.playerDeck![0]) { Key = DeckDBEntity.NewDeckKey }));
        ann.Do(new DeleteDeckRequest(0));

        // Both settings pointed to the deleted deck and move on to the copy with key 2, not to the
        // party deck with key 1.
        Assert.Equal((2, 2), (ann.Player.LastUsedDeckID, ann.Player.LastUsedDeckIDForGuildBoss));
        Assert.Equal(GameOPResultCode.PlayerDontHaveDeckError, ann.Refusal(new DeleteDeckRequest(0)));
        Assert.Equal(GameOPResultCode.PlayerDontHaveDeckError, ann.Refusal(new SetLastUsedDeckKeyRequest(LastDeckType.NormalBattle, 0)));
        // The party deck still exists but doesn't count here, so deck 2 is the only one left and
        // has to stay.
        Assert.Equal(GameOPResultCode.CannotDeleteOnlyOneDeck, ann.Refusal(new DeleteDeckRequest(2)));
    }

    [Fact]
    public void EachKindOfBattleRemembersItsDeckUntilItIsDeleted()
    {
        var battles = Enum.GetValues<LastDeckType>();
        ModifyDeckRequest save = new(new(ann.Data.playerDeck![0]) { Key = DeckDBEntity.NewDeckKey });
        ann.Do(save);
        // The ladder comes last, because others follow it until they have a deck of their own.
        foreach (var battle in Enumerable.Reverse(battles))
        {
            ann.Do(new SetLastUsedDeckKeyRequest(battle, 2));
            // The battles are set from the highest value down. With values 0, 1 and 2, deck 2 is
            // expected for {2}, then {1, 2}, then all. Setting 0 first would make the others
            // follow it and hide whether their own setting works.
            Assert.Equal(battles.Where(other => other >= battle), battles.Where(other => ann.Player.GetLastUsedDeck(other) == 2));
        }
        Assert.Equal(GameOPResultCode.ErrorDeckType, ann.Refusal(new SetLastUsedDeckKeyRequest((LastDeckType)99, 2)));

        server.Restart();
        Assert.All(battles, battle => Assert.Equal(2, ann.Player.GetLastUsedDeck(battle)));
        ann.Reconnect();
        ann.Do(new DeleteDeckRequest(2));
        // The same request is sent again, and the new deck gets the freed key 2. The battles must
        // still point to deck 0, so the old choice may not come back with the key.
        ann.Do(save);
        Assert.Contains(2, ann.Data.playerDeck!.Keys);
        Assert.All(battles, battle => Assert.Equal(0, ann.Player.GetLastUsedDeck(battle)));
    }

    [Theory]
    [InlineData(1, 1011)]
    [InlineData(2, 1111)]
    [InlineData(3, 1041)]
    public void EachStartingSetCanFightAndIsChosenOnlyBeforeTheFirstBattle(int set, int hero)
    {
        var answer = ann.Ask<SelectStartCardAndDeckResponse>(new SelectStartCardAndDeckRequest(set)).Require();
        var data = ann.Data;

        Assert.Equal(hero, answer.playerDeck![0].CharacterCardId);
        Assert.Equal(data.playerCard!.Keys, answer.playerCard!.Keys);
        // Being viable and having a valid number of cards are separate checks, and a starting set
        // has to pass both.
        Assert.Equal((GameOPResultCode.Success, true), server.Run(() => (data.CheckDeckIsViable(0), data.playerDeck![0].CheckCardCountValid(data))));

        // A single played battle closes the choice, even for the set that was chosen before.
        ann.Change(played => played.playerDBEntity!.TotalPlayCount = 1);
        Assert.Equal(GameOPResultCode.AlreadyReceivedError, ann.Refusal(new SelectStartCardAndDeckRequest(set)));
    }
}
