namespace ZarnGame.Server;

public sealed class ModifyDeckHandler : RequestHandler<ModifyDeckRequest, ModifyDeckResponse>
{
    private const int MaxNameLength = 100;
    private const int MaxSlots = 64;

    protected override GameOPResultCode Handle(ModifyDeckRequest request, ModifyDeckResponse response, Account sender)
    {
        if (request.modifyDeck is not { } deck) return GameOPResultCode.EmptyDeckError;
        var decks = sender.Data.playerDeck ??= [];
        var stored = decks.GetValueOrDefault(deck.Key);
        // A refusal carries the stored deck, from which the client undoes its edit.
        response.DBEntity = stored ?? deck;
        var result = Check(deck, stored, sender.Data);
        if (!result.IsGeneralSuccsess()) return result;
        deck.Key = stored?.Key ?? decks.Keys.DefaultIfEmpty(-1).Max() + 1;
        deck.PlayerKey = sender.Key;
        response.DBEntity = deck;
        return new ModifyDeckGOP(deck).execute(sender.Data);
    }

    private static GameOPResultCode Check(DeckDBEntity deck, DeckDBEntity? stored, PlayerData data)
    {
        if (stored == null && deck.Key != DeckDBEntity.NewDeckKey) return GameOPResultCode.PlayerDontHaveDeckError;
        // The limits on the number of decks count by type, and a deck of no known type would skip the check of its cards.
        if (deck.deckType is not (EDeckType.Normal or EDeckType.Night) || (stored != null && stored.deckType != deck.deckType))
            return GameOPResultCode.ErrorDeckType;
        // A deck that has such a name already can still be edited.
        if (deck.DeckName.Length > MaxNameLength || (deck.DeckName != stored?.DeckName && !TypedText.IsVisible(deck.DeckName)))
            return GameOPResultCode.NameNotValidError;
        // The deck rules count a hero in a card's slot like any card, but a battle can't deal it.
        if (deck.CardsInDeck.Values.Any(slot => slot.excelData is { cardType: not ECardType.Normal })) return GameOPResultCode.CardNotMatchDeckType;
        return deck.CardsInDeck.Count > MaxSlots ? GameOPResultCode.TooManyCardError : new ModifyDeckGOP(deck).check(data);
    }
}
