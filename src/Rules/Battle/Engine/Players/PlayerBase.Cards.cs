/*
 * Moves cards between a player's draw pile, hand, discard and slot deck, and lets buffs swap a
 * card on its way into the hand or slot deck. Draws and additions go through Changed, which relies
 * on CheckToChangeCard and yields either the same object or a new card bound to this player. The
 * slot deck is a stack whose top is index 0. Callers ask isAbleToDrawCard first, because
 * DrawOneCard_DeckToHands itself tests neither hand size nor mana.
 */
namespace ZarnGame;

public partial class PlayerBase
{
    public AbstractZarnCardBase GetPlayerCardByID(int id)
    {
        var card = CardDataParser.Instance.MakeCard(id);
        card.init(this);
        return card;
    }

    /// <returns>The player's level of the card; -1 if they don't own it.</returns>
    public int GetCardLevelExcel(int cardId) => info.GetLevelOf(cardId);

    /// <summary>Whether a buff puts another card in this one's place.</summary>
    public bool CheckToChangeCard(AbstractZarnCardBase card, int level, out AbstractZarnCardBase result)
    {
        // Set before the test, so that callers can use the result even when the answer is false.
        result = card;
        if (card.cardBaseExcel is not { } row || !buffCarrier.CheckToChangeCard(row.id, out int newId)) return false;
        result = GetPlayerCardByID(newId);
        result.cardLevelExcel = CardLevelExcelManager.Instance.GetDataBy_CardID_Level(newId, level);
        result.CopyInfoFromOtherCard(card);
        return true;
    }

    /// <summary>The card after the buffs' replacements, at its own level.</summary>
    private AbstractZarnCardBase Changed(AbstractZarnCardBase card)
    {
        CheckToChangeCard(card, card.cardLevelExcel?.cardLevel ?? -1, out var result);
        return result;
    }

    /// <summary>
    /// Returns the card that ends up in the hand, which is not the drawn one if a buff replaces it;
    /// null if nothing was drawn.
    /// </summary>
    public AbstractZarnCardBase? DrawOneCard_DeckToHands()
    {
        if (cardControl.DrawOneCard_DeckToHands() is not { } drawn) return null;
        var card = Changed(drawn);
        if (card == drawn) return drawn;
        // The drawn card is already in the hand, so it goes to the discard before its replacement
        // enters. Calling cardControl directly leaves no copy at the bottom of the draw pile,
        // unlike the method below.
        cardControl.DiscardOneCard_HandsToDiscard(drawn.controlIndex);
        return cardControl.AddAdditionalCard_ToHands(card);
    }

    public AbstractZarnCardBase? AddAdditionalCard_ToHands(AbstractZarnCardBase card) =>
        cardControl.AddAdditionalCard_ToHands(Changed(card));

    /// <param name="round">The current one.</param>
    public AbstractZarnCardBase? DiscardOneCard_HandsToDiscard(int controlIndex, int round)
    {
        if (!cardControl.hands.TryGetValue(controlIndex, out var card)) return null;
        // The round is written to the clone only, so the discarded card keeps its earlier
        // roundOfLastUse. TakeCardBack depends on this: it draws the clone back from the bottom
        // and restores the old round from the discarded card.
        var returning = card.Clone();
        returning.roundOfLastUse = round;
        if (GameDefinitions.Instance.IS_DECK_SHUFFLE_CYCLIC && card.isFromDeck) cardControl.AddAdditionalCard_ToDeckBottom(returning);
        return cardControl.DiscardOneCard_HandsToDiscard(controlIndex);
    }

    /// <summary>
    /// On a mana failure nextCard still holds the top card; with a full hand it stays null, as that
    /// test comes before the peek.
    /// </summary>
    public GameOPResultCode isAbleToDrawCard(out AbstractZarnCardBase? nextCard)
    {
        nextCard = null;
        if (cardControl.isHandsFull()) return GameOPResultCode.Battle_CannotDrawCard_HandsFull;
        nextCard = cardControl.PeekTopCard();
        if (nextCard == null) return GameOPResultCode.Battle_CannotDrawCard_NoNextCard;
        if (GameDefinitions.Instance.MANA_COST_AT_DRAW_CARD && currentMana < nextCard.GetCost()) return GameOPResultCode.Battle_CannotDrawCard_ManaNotEnough;
        return GameOPResultCode.Success;
    }

    public AbstractZarnCardBase? GetPlayerFirstCardInHand() => cardControl.hands.Count == 0 ? null : cardControl.hands.GetValueAtIndex(0);

    /// <summary>The draw pile's ids in draw order, then the hand's.</summary>
    public List<int> GetDeckCardIdList() =>
        [.. cardControl.deck.Concat(cardControl.hands.Values).Select(static card => card.cardBaseExcel!.id)];

    public AbstractZarnCardBase InsertOneCardIntoSlotDeck(AbstractZarnCardBase card) => slotDeck.AddAdditionalCard_ToDeckTop(Changed(card));

    public AbstractZarnCardBase? LoseOneCardFromSlotDeckTop() => IsSlotDeckEmpty() ? null : slotDeck.DiscardTopCard_DeckToDiscard();

    public AbstractZarnCardBase? LoseOneCardFromSlotDeckBottom() => slotDeck.DiscardBottomCard_DeckToDiscard();

    public AbstractZarnCardBase? GetSlotDeckFirstCard() => IsSlotDeckEmpty() ? null : slotDeck.deck[0];

    public bool IsSlotDeckEmpty() => slotDeck.isDeckEmpty();

    /// <summary>
    /// Counts through SlotCardsToRead, so asking this of a lazy copy doesn't copy its slot deck.
    /// </summary>
    public bool IsSlotDeckFull() => SlotCardsToRead.Count >= GameDefinitions.Instance.SLOT_DECK_MAX_COUNT;

    public int GetTransformedLevel(CardRarityType rarity) =>
        cardLevelTransformationManager.GetResourceLevel(rarity, characterCard.cardLevel);
}
