namespace ZarnGame.Surveys;

/// <summary>Decks that came from one by swapping a card at a time.</summary>
internal sealed class DeckFamily(int[] first)
{
    /// <summary>The best first, once they have been selected.</summary>
    public List<TriedDeck> Decks { get; private set; } = [new(first)];

    public void Grow(int children, CardStrengths strengths)
    {
        var parents = Decks;
        Decks = [.. parents, .. Enumerable.Range(0, children).Select(child => new TriedDeck(Swap(parents[child % parents.Count].Cards, strengths)))];
    }

    public void Select(int survivors) => Decks = [.. Decks.OrderByDescending(static deck => deck.Share).Take(survivors)];

    /// <summary>Changes any card for the stronger of two others, which still leaves a chance to cards that are strong only together.</summary>
    private static int[] Swap(int[] deck, CardStrengths strengths)
    {
        var leaving = BalanceSurvey.Pick([.. deck]);
        int[] rest = [.. deck.Where(card => card != leaving)];
        var cards = DeckPool.Cards().FindAll(card => card.id != leaving && DeckPool.HasRoom(rest, card));
        int one = BalanceSurvey.Pick(cards).id, other = BalanceSurvey.Pick(cards).id;
        return [.. rest, strengths.StrengthOf(one) > strengths.StrengthOf(other) ? one : other];
    }
}

/// <summary>A deck and how it has fought so far.</summary>
internal sealed class TriedDeck(int[] cards)
{
    /// <summary>Counts as many even duels, so that a short streak doesn't beat a long record.</summary>
    private const int Prior = 20;

    private int m_wins, m_duels;

    public int[] Cards => cards;

    public double Share => (m_wins + Prior / 2.0) / (m_duels + Prior);

    public void Add(int wins, int duels)
    {
        m_wins += wins;
        m_duels += duels;
    }
}
