/*
 * Exchanges a player's deck, hand and slot deck for newly made cards, as PlayerDeathDA does for a
 * ghost. Execute saves the old piles, builds the new deck, draws the opening hand from it and then
 * fills the slot deck. Undo empties the piles and refills them from the saved lists.
 */
namespace ZarnGame;

/// <summary>Replaces all piles by new cards, given as (id, level).</summary>
public class ResetHandAndDeckDA : DisplayActionBase
{
    public int playerIndex = -1;
    public List<MorviaTuple<int, int>> deckCards;
    public int drawToHandCards = 4;
    public List<MorviaTuple<int, int>> slotCards;
    public List<AbstractZarnCardBase>? storedOriginList;
    public List<AbstractZarnCardBase>? storedDeck;
    public List<AbstractZarnCardBase>? storedHands;
    public int storedHandsCount;
    public List<AbstractZarnCardBase>? storedSlotDeck;

    public ResetHandAndDeckDA(
        int playerIndex, List<MorviaTuple<int, int>> deckCards, int drawToHandCards, List<MorviaTuple<int, int>> slotCards)
    {
        this.playerIndex = playerIndex;
        this.deckCards = deckCards;
        this.drawToHandCards = drawToHandCards;
        this.slotCards = slotCards;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var player = this.FindPlayer(model, playerIndex);
        var (piles, slotDeck) = (player.cardControl, player.slotDeck);
        // The card list and the deck can be kept as they are, because Execute assigns new lists to
        // the piles. Hands and slot deck are cleared in place, so their cards must be copied out
        // first.
        storedOriginList = piles.originCardList;
        storedDeck = piles.deck;
        storedHands = [.. piles.hands.Values];
        storedHandsCount = storedHands.Count;
        storedSlotDeck = [.. slotDeck.deck];

        piles.originCardList = MakeCards(model, deckCards, isFromDeck: true);
        piles.deck = [];
        piles.hands.Clear();
        // The deck is empty here and gets its cards through this call, so originCardList must
        // already hold the new ones.
        piles.ReplenishCards_IntoDeck();
        // Ends early when the deck runs out: a deck of two cards with drawToHandCards 4 gives a
        // hand of two.
        for (var i = 0; i < drawToHandCards && !piles.isDeckEmpty(); i++) piles.DrawOneCard_DeckToHands();
        slotDeck.deck.Clear();
        // Each card goes on top of the one before, so the last entry of slotCards ends up
        // uppermost.
        foreach (var card in MakeCards(model, slotCards, isFromDeck: false)) slotDeck.AddAdditionalCard_ToDeckTop(card);
    }

    private static List<AbstractZarnCardBase> MakeCards(BattleModel model, List<MorviaTuple<int, int>> list, bool isFromDeck)
    {
        var cards = new List<AbstractZarnCardBase>();
        foreach (var (id, level) in list.Select(static entry => (entry.item1, entry.item2)))
        {
            // Unknown ids are skipped, so a pile can be smaller than its list.
            if (BaseCardExcelManager.Instance.GetDataByID(id) == null) continue;
            var card = model.GetCardDataByID(id, level);
            card.isFromDeck = isFromDeck;
            cards.Add(card);
        }
        return cards;
    }

    public override void Undo(BattleModel model)
    {
        var (piles, slotDeck) = (model.players[playerIndex].cardControl, model.players[playerIndex].slotDeck);
        piles.originCardList = storedOriginList!;
        // A new list, not storedDeck itself, so that the loop below doesn't add to the list it is
        // reading.
        piles.deck = [];
        piles.hands.Clear();
        foreach (var card in storedHands!) piles.ReturnToHands(card);
        // Adding at the bottom keeps the saved order: A, B, C come back with A above B and B above
        // C.
        foreach (var card in storedDeck!) piles.ReturnToDeck(card, toBottom: true);
        slotDeck.deck.Clear();
        foreach (var card in storedSlotDeck!) slotDeck.ReturnToDeck(card, toBottom: true);
    }

    public override DisplayActionBase SelfCopy() => ShallowCopy();
}
