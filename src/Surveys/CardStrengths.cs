namespace ZarnGame.Surveys;

/// <summary>
/// Splits the results of duels between different decks into what each card adds. The chance of a win follows the difference between both decks' sums of
/// strengths, as between players with ratings.
/// </summary>
public sealed class CardStrengths
{
    private const int Rounds = 30;
    /// <summary>Counts like a few even duels for each card, so that one that won all of its own gets no endless strength.</summary>
    private const double Prior = 1;

    private readonly Dictionary<int, (double Strength, double Information)> m_cards;

    public CardStrengths(IReadOnlyList<DeckDuel> duels)
    {
        // Each duel's difference of sums, from the winner's side, and for each card the duels with the side on which it stood.
        var sums = new double[duels.Count];
        var duelsOf = duels.SelectMany(static (duel, index) => duel.Cards.Select(card => (card.Id, Duel: (index, card.Side))))
            .GroupBy(static use => use.Id, static use => use.Duel).ToDictionary(static uses => uses.Key, static uses => uses.ToArray());
        m_cards = duelsOf.Keys.ToDictionary(static card => card, static _ => (0.0, 0.0));
        for (var round = 0; round < Rounds; round++)
            foreach (var (card, uses) in duelsOf) Improve(card, uses, sums);
    }

    /// <summary>0 for a card that was never played.</summary>
    public double StrengthOf(int card) => m_cards.GetValueOrDefault(card).Strength;

    /// <summary>How often a deck with the card wins against the same deck with one of the others instead.</summary>
    public WinShare ShareOf(int card, IReadOnlyCollection<int> others)
    {
        var (strength, information) = m_cards.GetValueOrDefault(card);
        var share = others.Average(other => Chance(strength - m_cards.GetValueOrDefault(other).Strength));
        return new(share, share * (1 - share) / Math.Sqrt(information + Prior));
    }

    /// <summary>One step of Newton's method for one card, the others staying as they are.</summary>
    private void Improve(int card, (int Duel, int Side)[] uses, double[] sums)
    {
        double strength = m_cards[card].Strength, slope = -Prior * strength, information = 0;
        foreach (var (duel, side) in uses)
        {
            var chance = Chance(sums[duel]);
            slope += side * (1 - chance);
            information += chance * (1 - chance);
        }
        var step = slope / (information + Prior);
        foreach (var (duel, side) in uses) sums[duel] += side * step;
        m_cards[card] = (strength + step, information);
    }

    private static double Chance(double difference) => 1 / (1 + Math.Exp(-difference));
}

/// <param name="Winner">The cards that only the winner had.</param>
/// <param name="Loser">Those that only the loser had.</param>
public sealed record DeckDuel(int[] Winner, int[] Loser)
{
    public IEnumerable<(int Id, int Side)> Cards => [.. Winner.Select(static card => (card, 1)), .. Loser.Select(static card => (card, -1))];
}
