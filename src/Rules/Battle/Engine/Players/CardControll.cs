namespace ZarnGame;

/// <summary>
/// A player's piles. Every card that enters gets a control index, unique in the container, by which actions name it.
/// </summary>
public class CardControll<T> where T : AbstractCardBase
{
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

    public void init(List<T>? deckList) => throw new NotImplementedException();

    public List<T>? CheckReplenishCards_IntoDeck() => throw new NotImplementedException();

    public List<T>? ReplenishCards_IntoDeck() => throw new NotImplementedException();

    public bool shouldReplenishCards() => deck.Count < GameDefinitions.Instance.BATTLE_DECK_MIN_DISPLAY_CARDS;

    public bool isDeckEmpty() => deck.Count == 0;

    public bool isHandsFull() => hands.Count >= GameDefinitions.Instance.BATTLE_MAX_HAND_CARDS;

    public T? DrawOneCard_DeckToHands() => throw new NotImplementedException();

    public void FirstDrawCard() => throw new NotImplementedException();

    public T DiscardTopCard_DeckToDiscard() => throw new NotImplementedException();

    public T? DiscardBottomCard_DeckToDiscard() => throw new NotImplementedException();

    public T? DiscardOneCard_HandsToDiscard(int controlIndex) => throw new NotImplementedException();

    public T AddAdditionalCard_ToDeckTop(T card) => throw new NotImplementedException();

    public T AddAdditionalCard_ToDeckBottom(T card) => throw new NotImplementedException();

    public T? AddAdditionalCard_ToHands(T card) => throw new NotImplementedException();

    public List<T> AddAdditionalCard_ToDeck_Random(T card, int seed, bool isShuffle) => throw new NotImplementedException();

    /// <summary>The next cards without drawing them; an empty list when there are fewer.</summary>
    public List<T> Peek_KCards_OnDeck(int count) => throw new NotImplementedException();

    public List<T> Shuffle_Deck(int seed) => throw new NotImplementedException();

    /// <summary>Takes back a discard, which left a copy of the card at the bottom of the draw pile.</summary>
    public T DrawOneCard_DeckBottomToHands_ForUndo(int originIndex) => throw new NotImplementedException();

    public CardControll<T> CopyHandAndDeckForAI() => throw new NotImplementedException();

    public CardControll<T> CopySlotDeckForAI() => throw new NotImplementedException();
}
