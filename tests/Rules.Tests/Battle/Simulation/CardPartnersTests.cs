namespace ZarnGame;

public class CardPartnersTests
{
    private const int Lighter = 1, Rare = 2;

    /// <summary>A bomb wins more often with the lighter. The rare card was there only once, and luck brought that victory.</summary>
    [Fact]
    public void APartnerIsWhatACardWinsWithAgainAndAgain()
    {
        var random = new SeededRandom(1);
        List<SwapDuel> duels = [new([Rare], IsWon: true), .. Enumerable.Range(0, 5000).Select(_ => Play())];

        Assert.Equal(Lighter, CardPartners.In(duels).First());

        SwapDuel Play()
        {
            int[] others = [.. Enumerable.Range(3, 10).Append(Lighter).OrderBy(_ => random.Next()).Take(4)];
            return new(others, random.NextDouble() < (others.Contains(Lighter) ? 0.6 : 0.4));
        }
    }
}
