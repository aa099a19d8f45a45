namespace ZarnGame.Surveys;

/// <summary>What somebody believes that each card adds to a deck, and each pair of cards.</summary>
internal sealed class DeckTaste
{
    private readonly List<BaseCardExcelEntity> m_cards;
    private readonly double[,] m_worth;

    /// <param name="worthOf">Of a pair, or of a card if both are the same.</param>
    public DeckTaste(EArenaType ladder, Func<int, int, double> worthOf)
    {
        m_cards = [.. DeckPool.Heroes(ladder), .. DeckPool.Cards(ladder)];
        m_worth = new double[m_cards.Count, m_cards.Count];
        for (var card = 0; card < m_cards.Count; card++)
            for (var partner = 0; partner <= card; partner++) m_worth[card, partner] = m_worth[partner, card] = worthOf(m_cards[card].id, m_cards[partner].id);
    }

    /// <summary>Begins with the best pair, adds what suits it best, and then changes cards as long as that helps.</summary>
    /// <returns>The hero and the cards.</returns>
    public int[] BuildDeck()
    {
        var (first, second) = Enumerable.Range(1, m_cards.Count - 1).SelectMany(static card => Enumerable.Range(0, card).Select(partner => (card, partner)))
            .Where(pair => m_cards[pair.card].cardType == ECardType.Normal)
            .MaxBy(pair => m_worth[pair.card, pair.card] + m_worth[pair.partner, pair.partner] + m_worth[pair.card, pair.partner]);
        List<int> deck = [first, second];
        while (deck.Count <= DeckPool.DeckSize) deck.Add(BestFor(deck));
        for (var unchanged = 0; unchanged < deck.Count; unchanged++)
        {
            var leaving = deck[0];
            deck.RemoveAt(0);
            deck.Add(BestFor(deck));
            if (deck[^1] != leaving) unchanged = 0;
        }
        return [.. deck.Order().Select(card => m_cards[card].id)];
    }

    private int BestFor(List<int> deck)
    {
        var cards = deck.ConvertAll(own => m_cards[own]);
        return Enumerable.Range(0, m_cards.Count).Where(card => DeckPool.HasRoom(cards, m_cards[card])).MaxBy(card => WorthTo(deck, card));
    }

    private double WorthTo(List<int> deck, int card) => m_worth[card, card] + deck.Sum(own => m_worth[card, own]);
}
