namespace ZarnGame;

// Undo support: cards return under their former index, so that actions referring to them stay valid.
public partial class CardControll<T>
{
    /// <summary>Takes a card back out of the discard, into the hand.</summary>
    public void ReturnToHands(T card)
    {
        discard.Remove(card);
        card.controllStatus = ECardControllStatus.Hands;
        hands[card.controlIndex] = Keep(card);
    }

    public void ReturnToDeck(T card, bool toBottom = false)
    {
        discard.Remove(card);
        card.controllStatus = ECardControllStatus.Deck;
        deck.Insert(toBottom ? deck.Count : 0, Keep(card));
    }
}
