namespace ZarnGame;

public class CardStrengthsTests
{
    private const int Strong = 1, Weak = 2;

    /// <summary>The strong card wins three of four duels against a usual one, also where a weak one beside it pulls the deck down.</summary>
    [Fact]
    public void ACardIsWorthTheSameBesideAnyOther()
    {
        var random = new SeededRandom(1);
        int[] cards = [.. Enumerable.Range(1, 12)];
        var strengths = new CardStrengths();
        strengths.Learn(Enumerable.Range(0, 20000).Select(_ => Play()));

        Assert.Equal(0.75, strengths.ShareOf(Strong, cards[2..]).Value, 0.02);
        Assert.Equal(0.25, strengths.ShareOf(Weak, cards[2..]).Value, 0.02);
        Assert.All(cards[2..], card => Assert.Equal(0.5, strengths.ShareOf(card, cards[2..]).Value, 0.02));

        DeckBattle Play()
        {
            int[] drawn = [.. cards.OrderBy(_ => random.Next())];
            int[] one = drawn[..4], other = drawn[4..8];
            var difference = StrengthOf(one) - StrengthOf(other);
            return random.NextDouble() < 1 / (1 + Math.Exp(-difference)) ? new(one, other) : new(other, one);
        }

        static double StrengthOf(int[] deck) => Math.Log(3) * ((deck.Contains(Strong) ? 1 : 0) - (deck.Contains(Weak) ? 1 : 0));
    }
}
