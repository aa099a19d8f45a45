namespace ZarnGame;

// The single path by which played, sold, discarded and lost cards leave a player, and return on undo.
public partial class PlayerBase
{
    /// <summary>Finds a card that the player may play, sell or discard now: one in their hand, or the top of their slot deck.</summary>
    public GameOPResultCode FindOwnCard(int controlIndex, bool isFromSlotDeck, out AbstractZarnCardBase? card)
    {
        card = null;
        if (!isFromSlotDeck)
        {
            if (!cardControl.allCards.TryGetValue(controlIndex, out card)) return GameOPResultCode.Battle_CardDoesNotExist;
            return card.controllStatus == ECardControllStatus.Hands ? GameOPResultCode.Success : GameOPResultCode.Battle_CardIsNotInHands;
        }
        if (GetSlotDeckFirstCard() is not { } top) return GameOPResultCode.BattleCard_NoCardInSlotDeck;
        if (top.controlIndex != controlIndex) return GameOPResultCode.BattleCard_CardIsNotOnTheTopOfTheSlotDeck;
        card = slotDeck.allCards.GetValueOrDefault(controlIndex);
        return card?.controllStatus == ECardControllStatus.Deck ? GameOPResultCode.Success : GameOPResultCode.BattleCard_CardIsNotInSlotDeck;
    }

    /// <returns>The card that left, or <c>null</c>.</returns>
    internal AbstractZarnCardBase? GiveUpCard(
        int controlIndex, bool isFromSlotDeck, ECardEnterDiscardReason reason, int round, bool isFromBottom = false)
    {
        var card = !isFromSlotDeck ? DiscardOneCard_HandsToDiscard(controlIndex, round)
            : isFromBottom ? LoseOneCardFromSlotDeckBottom()
            : LoseOneCardFromSlotDeckTop();
        if (card != null) card.cardEnterDiscardReason = reason;
        return card;
    }

    internal void TakeCardBack(AbstractZarnCardBase? card, bool isFromSlotDeck, bool toBottom = false)
    {
        if (card == null) return;
        card.cardEnterDiscardReason = ECardEnterDiscardReason.None;
        if (isFromSlotDeck) slotDeck.ReturnToDeck(card, toBottom);
        // A discarded deck card left a copy at the bottom of the draw pile, which comes back in its place.
        else if (GameDefinitions.Instance.IS_DECK_SHUFFLE_CYCLIC && card.isFromDeck)
            cardControl.DrawOneCard_DeckBottomToHands_ForUndo(card.controlIndex).roundOfLastUse = card.roundOfLastUse;
        else cardControl.ReturnToHands(card);
    }
}
