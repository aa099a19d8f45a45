namespace ZarnGame;

/// <summary>Finds out from the results of duels beside which others a card does better than both are worth alone.</summary>
public sealed class CardPartners(IReadOnlyList<DeckDuel> duels, CardStrengths strengths)
{
    /// <summary>The best first. Those that were seldom together with the card rank lower, as luck alone may have made them look good.</summary>
    public IEnumerable<int> Of(int card)
    {
        Dictionary<int, (double Surplus, double Variance)> partners = [];
        foreach (var duel in duels)
        {
            if (!duel.Winner.Contains(card) && !duel.Loser.Contains(card)) continue;
            var chance = strengths.ChanceOf(duel);
            foreach (var (partner, side) in duel.Cards)
            {
                if (partner == card || !(side > 0 ? duel.Winner : duel.Loser).Contains(card)) continue;
                var (surplus, variance) = partners.GetValueOrDefault(partner);
                partners[partner] = (surplus + side * (1 - chance), variance + chance * (1 - chance));
            }
        }
        return partners.OrderByDescending(static entry => entry.Value.Surplus / Math.Sqrt(entry.Value.Variance)).Select(static entry => entry.Key);
    }
}
