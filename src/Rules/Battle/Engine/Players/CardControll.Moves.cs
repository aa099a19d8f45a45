namespace ZarnGame;

// How cards get from pile to pile. The draw pile is refilled before and after a card leaves it.
public partial class CardControll<T>
{
    /// <returns>null if the hand is full.</returns>
    public T? DrawOneCard_DeckToHands()
    {
        CheckReplenishCards_IntoDeck();
        if (isHandsFull()) return null;
        var card = TakeFromDeck(0);
        card.ResetWhenDraw();
        card.controllStatus = ECardControllStatus.Hands;
        hands.Add(card.controlIndex, card);
        CheckReplenishCards_IntoDeck();
        return card;
    }

    public void FirstDrawCard()
    {
        for (var i = 0; i < GameDefinitions.Instance.STARTING_DRAW_CARDS_COUNT; i++) DrawOneCard_DeckToHands();
    }

    public T DiscardTopCard_DeckToDiscard()
    {
        CheckReplenishCards_IntoDeck();
        var card = Discard(TakeFromDeck(0));
        CheckReplenishCards_IntoDeck();
        return card;
    }

    /// <summary>Takes the bottom card out of the game, not into the discard.</summary>
    public T? DiscardBottomCard_DeckToDiscard()
    {
        CheckReplenishCards_IntoDeck();
        var card = deck.Count == 0 ? null : TakeFromDeck(deck.Count - 1);
        CheckReplenishCards_IntoDeck();
        return card;
    }

    public T? DiscardOneCard_HandsToDiscard(int controlIndex) => hands.Remove(controlIndex, out var card) ? Discard(card) : null;

    public T AddAdditionalCard_ToDeckTop(T card)
    {
        CheckReplenishCards_IntoDeck();
        PutIntoDeck(0, card);
        return card;
    }

    public T AddAdditionalCard_ToDeckBottom(T card)
    {
        CheckReplenishCards_IntoDeck();
        PutIntoDeck(deck.Count, card);
        return card;
    }

    public T? AddAdditionalCard_ToHands(T card)
    {
        CheckReplenishCards_IntoDeck();
        if (isHandsFull()) return null;
        hands.Add(Register(card, ECardControllStatus.Hands).controlIndex, card);
        return card;
    }

    public List<T> AddAdditionalCard_ToDeck_Random(T card, int seed, bool isShuffle)
    {
        CheckReplenishCards_IntoDeck();
        PutIntoDeck(new SeededRandom(seed).Next(0, deck.Count), card);
        return isShuffle ? Shuffle_Deck(seed) : [.. deck];
    }

    /// <summary>Every side computes the same order from the same seed. The bottom card stays where it is.</summary>
    public List<T> Shuffle_Deck(int seed)
    {
        var generator = new SeededRandom(seed);
        var rest = deck;
        deck = new List<T>(rest.Count);
        while (rest.Count > 0)
        {
            var index = generator.Next(0, rest.Count - 1);
            deck.Add(rest[index]);
            rest.RemoveAt(index);
        }
        return [.. deck];
    }

    /// <summary>Undoes a discard, which left a copy of the card at the bottom of the draw pile.</summary>
    public T DrawOneCard_DeckBottomToHands_ForUndo(int originIndex)
    {
        CheckReplenishCards_IntoDeck();
        if (isHandsFull()) throw new AISimulateException($"Hand is full: origin index = {originIndex}");
        var card = TakeFromDeck(deck.Count - 1);
        card.ResetWhenDraw();
        card.controllStatus = ECardControllStatus.Hands;
        allCards.Remove(card.controlIndex);
        card.controlIndex = originIndex;
        hands.Add(originIndex, Keep(card));
        CheckReplenishCards_IntoDeck();
        return card;
    }

    /// <summary>Undoes putting a card on top of the draw pile, leaving no trace of it.</summary>
    public void RemoveAdditionalCard_ForUndo()
    {
        var index = TakeFromDeck(0).controlIndex;
        allCards.Remove(index);
        if (index == nextCardControllIndex - 1) nextCardControllIndex = index;
    }

    private T Discard(T card)
    {
        card.controllStatus = ECardControllStatus.Discard;
        discard.Add(card);
        return card;
    }
}
