namespace ZarnGame.Server;

/// <summary>An account's party cards and decks, which last for one season.</summary>
internal static class PartyCollection
{
    /// <summary>Clients show it in the player's language.</summary>
    private const string DeckName = "Party";

    /// <param name="level">Raised to each card's lowest level.</param>
    public static void Give(Account account, IEnumerable<int> cardIds, DateTime now, int level = 1)
    {
        foreach (var id in cardIds)
        {
            var levels = CardLevelExcelManager.Instance;
            var card = new CardDBEntity
            {
                PlayerKey = account.Key, CardID = id, UnlockTime = now,
                CardLevel = Math.Clamp(level, levels.GetDataBy_CardID_WithLeastLevel(id)!.cardLevel, levels.GetDataBy_CardID_WithMaxLevel(id)!.cardLevel),
            };
            card.CardPiece = card.cardExcel!.cardType == ECardType.Character ? GameDefinitions.Instance.MIN_PIECE_TO_ACTIVATE_CHAR_CARD : 1;
            (account.Data.playerCard ??= [])[id] = card;
        }
    }

    /// <param name="cardIds">The hero, then the cards.</param>
    /// <returns>The new deck's key.</returns>
    public static int StoreDeck(Account account, List<int> cardIds)
    {
        var decks = account.Data.playerDeck ??= [];
        var deck = new DeckDBEntity
        {
            Key = decks.Keys.DefaultIfEmpty(-1).Max() + 1, PlayerKey = account.Key, deckType = EDeckType.Night, CharacterCardId = cardIds[0],
            DeckName = DeckName,
        };
        deck.StoreCardList(cardIds[1..]);
        decks[deck.Key] = deck;
        return deck.Key;
    }

    public static (List<CardDBEntity> Cards, List<DeckDBEntity> Decks) TakeAll(PlayerData data)
    {
        List<CardDBEntity> cards = [.. (data.playerCard ?? []).Values.Where(static card => card.cardExcel?.GetCardArenaType() == EArenaType.FFA)];
        List<DeckDBEntity> decks = [.. data.GetDecksByType(EDeckType.Night).Values];
        cards.ForEach(card => data.playerCard!.Remove(card.CardID));
        decks.ForEach(deck => data.playerDeck!.Remove(deck.Key));
        // A later deck may get the same key.
        decks.ForEach(deck => data.ReplaceLastUsedDeck(deck.Key, EDeckType.Night));
        return (cards, decks);
    }
}
