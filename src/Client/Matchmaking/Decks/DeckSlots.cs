namespace ZarnGame.Client;

public static class DeckSlots
{
    /// <summary>Shows the cards in copies of a pattern, followed by empty places up to <paramref name="slotCount"/>.</summary>
    public static void ShowDeck(
        this List<DeckPreview_Card> views, DeckPreview_Card pattern, List<CardDBEntity> cards, int slotCount, IReadOnlySet<int>? banned = null) =>
        views.Fill(pattern, [.. Enumerable.Range(0, slotCount).Select(cards.ElementAtOrDefault)], (view, card) =>
            view.SetData(card, card is null || banned?.Contains(card.CardID) != true));
}
