namespace ZarnGame;

/// <summary>
/// A player's piles. Every card that enters gets a control index, unique in the container, by which actions name it.
/// </summary>
public partial class CardControll<T> where T : AbstractCardBase
{
    /// <summary>About as many copies of the deck list as most battles deal, so that the table of all cards hardly ever grows.</summary>
    private const int DeckListsOfABattle = 3;

    /// <summary>The deck list, from which the draw pile is filled with copies.</summary>
    public List<T> originCardList = [];
    /// <summary>Every card that got an index here, wherever it is now.</summary>
    public Dictionary<int, T> allCards = [];
    /// <summary>The draw pile; the first card is drawn next.</summary>
    public List<T> deck = [];
    /// <summary>Sorted by control index, so that every side walks the hand alike.</summary>
    public SortedList<int, T> hands = [];
    public List<T> discard = [];
    public int nextCardControllIndex;

    public void init(List<T>? deckList)
    {
        if (deckList == null) return;
        originCardList = [.. deckList];
        allCards.Clear();
        allCards.EnsureCapacity(DeckListsOfABattle * deckList.Count);
        deck.Clear();
        hands.Clear();
        nextCardControllIndex = 0;
        CheckReplenishCards_IntoDeck();
    }

    /// <returns>The cards of the last refill, or <c>null</c> if none was needed.</returns>
    public List<T>? CheckReplenishCards_IntoDeck()
    {
        List<T>? added = null;
        while (shouldReplenishCards() && ReplenishCards_IntoDeck() is { } more) added = more;
        return added;
    }

    /// <summary>Puts copies of the deck list under the draw pile.</summary>
    /// <returns>null if there is no deck list.</returns>
    public List<T>? ReplenishCards_IntoDeck()
    {
        if (originCardList.Count == 0) return null;
        var added = originCardList.ConvertAll(static card => (T)card.Clone());
        foreach (var card in added) PutIntoDeck(deck.Count, card);
        return added;
    }

    public bool shouldReplenishCards() => deck.Count < GameDefinitions.Instance.BATTLE_DECK_MIN_DISPLAY_CARDS;

    public bool isDeckEmpty() => deck.Count == 0;

    public bool isHandsFull() => hands.Count >= GameDefinitions.Instance.BATTLE_MAX_HAND_CARDS;

    /// <summary>The next card without drawing it, or <c>null</c>.</summary>
    public T? PeekTopCard()
    {
        if (deck.Count == 0) ReplenishCards_IntoDeck();
        return deck.Count == 0 ? null : deck[0];
    }

    /// <summary>The next cards without drawing them; an empty list when there are fewer.</summary>
    public List<T> Peek_KCards_OnDeck(int count)
    {
        while (deck.Count < count)
            if (ReplenishCards_IntoDeck() == null) return [];
        return deck.GetRange(0, count);
    }

    /// <summary>The copy for look-aheads. It has no deck list, so its draw pile can run out.</summary>
    public CardControll<T> CopyHandAndDeckForAI()
    {
        var copy = CopySlotDeckForAI();
        foreach (var (index, card) in hands) copy.hands.Add(index, copy.Keep((T)card.Clone()));
        return copy;
    }

    public CardControll<T> CopySlotDeckForAI()
    {
        var copy = new CardControll<T> { nextCardControllIndex = nextCardControllIndex };
        copy.deck.EnsureCapacity(deck.Count);
        foreach (var card in deck) copy.deck.Add(copy.Keep((T)card.Clone()));
        return copy;
    }

    private T Keep(T card)
    {
        allCards[card.controlIndex] = card;
        return card;
    }

    private T Register(T card, ECardControllStatus status)
    {
        card.controlIndex = nextCardControllIndex++;
        card.controllStatus = status;
        return Keep(card);
    }

    private void PutIntoDeck(int place, T card) => deck.Insert(place, Register(card, ECardControllStatus.Deck));

    private T TakeFromDeck(int place)
    {
        var card = deck[place];
        deck.RemoveAt(place);
        return card;
    }
}
