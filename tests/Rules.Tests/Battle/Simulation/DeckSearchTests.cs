namespace ZarnGame;

public class DeckSearchTests
{
    /// <summary>Backyard Missile and For Sale in made-up battles: alone each of them loses, and together they win.</summary>
    private static readonly int[] Together = [2, 85];

    [Fact]
    public void ASearchFindsCardsThatAreWeakAloneAndStrongTogether()
    {
        ShippedContent.Load();
        var search = new DeckSearch(0, static (_, deck) =>
        {
            var chance = deck.Intersect(Together).Count() switch { 0 => 0.5, 1 => 0.45, _ => 0.8 };
            int[] rival = [.. RandomGenerator.GetRandomNElementsFromList(RandomSetup.PlayableCards().Except(Together).ToList(), deck.Length)];
            return RandomGenerator.nextDouble(0, 1) < chance ? new(deck, rival) : new(rival, deck);
        });
        Assert.Equal(Together, search.Run(6000, ideas: 1)[0].Intersect(Together).Order());
    }
}
