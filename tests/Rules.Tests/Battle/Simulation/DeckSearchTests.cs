namespace ZarnGame;

public class DeckSearchTests
{
    /// <summary>
    /// Backyard Missile and Heart Tax in made-up parties, which have few cards to search among: alone each of them loses, and together they win.
    /// </summary>
    private static readonly int[] Together = [5002, 5024];

    [Fact]
    public void ASearchFindsCardsThatAreWeakAloneAndStrongTogether()
    {
        ShippedContent.Load();
        var cards = RandomSetup.PlayableCards();
        var search = new DeckSearch(EArenaType.FFA, 0, (_, deck) =>
        {
            int[] rival = [.. RandomGenerator.GetRandomNElementsFromList(cards, deck.Length)];
            return RandomGenerator.nextDouble(0, 1) < 1 / (1 + Math.Exp(StrengthOf(rival) - StrengthOf(deck))) ? new(deck, rival) : new(rival, deck);
        });
        var found = search.Run(5000, ideas: 1)[0];
        Assert.Equal(Together, found.Intersect(Together).Order());
        Assert.Equal(9, found.Distinct().Count());

        static double StrengthOf(int[] deck) => deck.Intersect(Together).Count() switch { 0 => 0, 1 => -1, _ => 2 };
    }
}
