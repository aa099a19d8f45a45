namespace ZarnGame;

public class CardPartnersTests
{
    private const int Bomb = 1, Lighter = 2, Strong = 3;

    /// <summary>The bomb wins only with the lighter. The strong card wins beside any other, and so isn't a partner of the bomb.</summary>
    [Fact]
    public void APartnerIsWhatMakesACardBetterThanBothAreAlone()
    {
        var random = new SeededRandom(1);
        int[] cards = [.. Enumerable.Range(1, 12)];
        List<DeckDuel> duels = [.. Enumerable.Range(0, 5000).Select(_ => Play())];
        var partners = new CardPartners(duels, new(duels));

        Assert.Equal(Lighter, partners.Of(Bomb).First());
        Assert.Equal(Bomb, partners.Of(Lighter).First());

        DeckDuel Play()
        {
            int[] drawn = [.. cards.OrderBy(_ => random.Next())];
            int[] one = drawn[..4], other = drawn[4..8];
            return random.NextDouble() < 1 / (1 + Math.Exp(StrengthOf(other) - StrengthOf(one))) ? new(one, other) : new(other, one);
        }

        static double StrengthOf(int[] deck) => (deck.Contains(Strong) ? 2 : 0) + (deck.Contains(Bomb) && deck.Contains(Lighter) ? 1 : 0);
    }
}
