namespace ZarnGame;

/// <summary>Whole battles between kinds of players.</summary>
public class ContestTests
{
    [Theory]
    [InlineData(nameof(AIDecisionMakerBaseV2), 75)]
    public void ThinkingBeatsChance(string name, int leastPercent)
    {
        const int Battles = 16;
        ShippedContent.Load();
        var contest = new Contest(new RandomSetup(Players: 2), new Contestant(name), new Contestant("Random"));
        contest.Run(0, Battles);
        Assert.InRange(contest.First.Wins * 100 / Battles, leastPercent, 100);
    }
}
