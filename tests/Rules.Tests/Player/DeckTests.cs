/*
 * Checks the rules for storing, deleting and altering decks, and for levelling the cards in them.
 * Owner and Deck build a matching pair: a player holding the given cards plus an active Hero, and
 * a new deck led by that Hero. Tests that need just the verdict call check, while those that look
 * at the stored decks call execute. The shipped content is loaded first because rarities,
 * characters and level costs come from it.
 */
namespace ZarnGame;

public class DeckTests
{
    /// <summary>
    /// Has to be a character card in the shipped content, as both helpers use it as the leader.
    /// </summary>
    private const int Hero = 1011;

    public DeckTests() => ShippedContent.Load();

    [Theory]
    [InlineData(new[] { 1, 2, 5 }, GameOPResultCode.Success)]
    [InlineData(new int[0], GameOPResultCode.Success)]
    [InlineData(new[] { 1, 1 }, GameOPResultCode.ExceedSingleCardInDeckError)]
    [InlineData(new[] { 1, 21 }, GameOPResultCode.IDontHaveThatCardError)]
    [InlineData(new[] { 1, Hero }, GameOPResultCode.ExceedSingleCardInDeckError)]
    public void ADeckHoldsWhatItsOwnerHasAndRaritiesAllow(int[] cards, GameOPResultCode expected)
    {
        var data = Owner(1, 2, 5);
        // The last case becomes 1, 1011, 1011, so it tests two copies of a character card.
        if (cards.Contains(Hero)) cards = [.. cards, Hero];
        Assert.Equal(expected, new ModifyDeckGOP(Deck(cards)).execute(data));
        // A refused deck must not be stored, not even under the key for new decks.
        Assert.Equal(expected == GameOPResultCode.Success, data.playerDeck!.ContainsKey(DeckDBEntity.NewDeckKey));
    }

    [Fact]
    public void ADecksLeaderIsAnActiveCharacter()
    {
        var data = Owner(1);
        var deck = Deck(1);
        // One piece below the threshold, so the character is owned but not active.
        data.playerCard![Hero].CardPiece = GameDefinitions.Instance.MIN_PIECE_TO_ACTIVATE_CHAR_CARD - 1;
        Assert.Equal(GameOPResultCode.CharCardNotActivateError, new ModifyDeckGOP(deck).check(data));
        // The same deck is altered step by step: a card that is no character, then a card not
        // owned, then an unfitting deck type. Earlier faults may remain, as the missing leader
        // does in the Night step, so the codes also fix which check answers first.
        deck.CharacterCardId = 1;
        Assert.Equal(GameOPResultCode.CharacterCardNotRightError, new ModifyDeckGOP(deck).check(data));
        deck.CharacterCardId = 2;
        Assert.Equal(GameOPResultCode.IDontHaveThatCardError, new ModifyDeckGOP(deck).check(data));
        deck.deckType = EDeckType.Night;
        Assert.Equal(GameOPResultCode.CardNotMatchDeckType, new ModifyDeckGOP(deck).check(data));
        Assert.Equal(EDeckType.Unknown, deck.GetDeckType());
        Assert.Equal(GameOPResultCode.EmptyDeckError, new ModifyDeckGOP(null).check(data));
    }

    [Fact]
    public void SlotsCarryTheirOwnIndex()
    {
        var deck = Deck(1, 2);
        // The slot stored under 1 now claims index 4, and the mismatch alone is enough for a
        // refusal.
        deck.CardsInDeck[1].index = 4;
        Assert.Equal(GameOPResultCode.DeckCardIndexError, new ModifyDeckGOP(deck).check(Owner(1, 2)));
    }

    [Fact]
    public void TheNumberOfDecksHasALimitAndOneStays()
    {
        var data = Owner(1);
        // Keys 0 to MAX_DECK - 1 are taken, so a new deck is one too many, while saving over
        // existing key 2 is still allowed.
        for (var i = 0; i < GameDefinitions.Instance.MAX_DECK; i++) data.playerDeck![i] = Deck(1);
        Assert.Equal(GameOPResultCode.TooManyDeckError, new ModifyDeckGOP(Deck(1)).check(data));
        var known = Deck(1);
        known.Key = 2;
        Assert.Equal(GameOPResultCode.Success, new ModifyDeckGOP(known).execute(data));
        Assert.Same(known, data.playerDeck![2]);

        for (var i = 1; i < GameDefinitions.Instance.MAX_DECK; i++) Assert.Equal(GameOPResultCode.Success, new DeleteDeckGOP(i).execute(data));
        // Two decks exist again, but the Night deck does not count as a remaining one, so deck 0
        // must stay.
        data.playerDeck[20] = new DeckDBEntity { deckType = EDeckType.Night };
        Assert.Equal(GameOPResultCode.CannotDeleteOnlyOneDeck, new DeleteDeckGOP(0).execute(data));
        Assert.Equal(GameOPResultCode.PlayerDontHaveDeckError, new DeleteDeckGOP(1).execute(data));
    }

    /// <summary>
    /// The place means two things. For a replacement it is a zero-based index, so 1 hits the second
    /// card and 3 is out of range. For an insertion it is the number of cards before the new one,
    /// so 0 puts it in front, 3 at the end, and 4 changes nothing.
    /// </summary>
    [Theory]
    [InlineData(AdditionalDeckCardType.ReplaceCard, 1, "1 9 5")]
    [InlineData(AdditionalDeckCardType.ReplaceCard, 3, "1 2 5")]
    [InlineData(AdditionalDeckCardType.InsertAfterCard, 0, "9 1 2 5")]
    [InlineData(AdditionalDeckCardType.InsertAfterCard, 3, "1 2 5 9")]
    [InlineData(AdditionalDeckCardType.InsertAfterCard, 4, "1 2 5")]
    public void EventsChangeADeck(AdditionalDeckCardType type, int place, string cards)
    {
        var deck = Deck(1, 2, 5);
        deck.UpdateDeckDataByOneAdditionalData(new AdditionalDeckCardData { cardType = type, cardID = 9, orderIndeck = place });
        Assert.Equal(cards, string.Join(' ', deck.GetCardsList().Select(card => card.CardId)));
        // An insertion shifts the later slots, and key and index have to move together or the deck
        // would be refused with DeckCardIndexError.
        Assert.All(deck.CardsInDeck, slot => Assert.Equal(slot.Key, slot.Value.index));
    }

    /// <summary>
    /// Set 0 has to work like the others: its deck is stored under key 0 and passes the viability
    /// check.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(0)]
    public void EveryStartingSetMakesAPlayableDeck(int set)
    {
        var data = new PlayerData();
        Assert.Equal(GameOPResultCode.Success, new SelectStartCardAndDeckGOP(set).execute(data));
        Assert.Equal(GameOPResultCode.Success, data.CheckDeckIsViable(0));
        Assert.Equal(GameDefinitions.Instance.GetFirstCharacter_New(set), data.playerDeck![0].CharacterCardId);
    }

    [Fact]
    public void ACardsLevelsArePaidWithPiecesAndGold()
    {
        // The range covers levels 2, 3 and 4, so steps[0] is the cost of reaching level 2 and
        // steps[1] that of level 3. Pieces and money are set to the exact sum of both, which makes
        // 3 the highest level within reach.
        var steps = Enumerable.Range(2, 3).Select(level => CardLevelUpExcelManager.Instance.getDataByRarityLv(CardRarityType.normal, level)!).ToList();
        var card = new CardDBEntity { CardID = 1, CardLevel = 1, CardPiece = steps[0].requireCardPiece + steps[1].requireCardPiece };
        var owner = new PlayerDBEntity { AccountMoney = steps[0].requireMoney + steps[1].requireMoney };
        Assert.True(card.CanLevelUP(owner));
        Assert.Equal(3, card.ReturnHighestLvToLevel(owner));
        // One coin short of the first step. CanLevelUP says no, yet ReturnHighestLvToLevel answers
        // 2, the next level, and not the current 1.
        owner.AccountMoney = steps[0].requireMoney - 1;
        Assert.False(card.CanLevelUP(owner));
        Assert.Equal(2, card.ReturnHighestLvToLevel(owner));
        // A level far beyond the cost table must give false and not an exception.
        card.CardLevel = 1000;
        Assert.False(card.CanLevelUP(owner));
    }

    /// <summary>
    /// The first 10 pieces go into activation: 9 shows as 9 of 10, while 14 shows as 14 - 10 = 4
    /// towards the next level.
    /// </summary>
    [Theory]
    [InlineData(9, false, 9)]
    [InlineData(10, true, 0)]
    [InlineData(14, true, 4)]
    public void ACharactersFirstPiecesMakeItActive(int pieces, bool isNormal, int shown)
    {
        var card = new CardDBEntity { CardID = Hero, CardLevel = 1, CardPiece = pieces };
        card.GetProgressBarUseParams(out bool useNormalProgress, out int showPiece, out int showRequire);
        Assert.Equal((isNormal, shown), (useNormalProgress, showPiece));
        if (!isNormal) Assert.Equal(GameDefinitions.Instance.MIN_PIECE_TO_ACTIVATE_CHAR_CARD, showRequire);
    }

    private static PlayerData Owner(params int[] cards)
    {
        var data = new PlayerData();
        foreach (var id in cards) data.playerCard![id] = new CardDBEntity { CardID = id, CardLevel = 1 };
        // Set after the loop, so the leader is active even if a test lists Hero among the cards.
        data.playerCard![Hero] = new CardDBEntity { CardID = Hero, CardLevel = 1, CardPiece = GameDefinitions.Instance.MIN_PIECE_TO_ACTIVATE_CHAR_CARD };
        return data;
    }

    private static DeckDBEntity Deck(params int[] cards)
    {
        var deck = new DeckDBEntity { Key = DeckDBEntity.NewDeckKey, CharacterCardId = Hero };
        deck.StoreCardList([.. cards]);
        return deck;
    }
}
