/*
 * Lets two kinds of computer players fight whole battles and checks the totals that a `Contest`
 * keeps.
 */
namespace ZarnGame;

/// <summary>Whole battles between kinds of players.</summary>
public class ContestTests
{
    [Theory]
    [InlineData(nameof(AIDecisionMakerBaseV2), 16, 12)]
    [InlineData(nameof(AIDecisionMakerMiniMaxTree), 6, 5)]
    public void ThinkingBeatsChance(string name, int battles, int leastWins)
    {
        ShippedContent.Load();
        var contest = new Contest(new RandomSetup(Players: 2), new Contestant(name), new Contestant("Random"));
        contest.Run(0, battles);
        // The lower bound is what counts, 12 of 16 for instance; nobody can win more battles than
        // were played.
        Assert.InRange(contest.First.Wins, leastWins, battles);
    }

    [Theory]
    [InlineData("AIDecisionMakerBaseV2", true)]
    [InlineData("Dice", false)]
    public void AContestTellsEliminationsFromTheRoundLimit(string name, bool eliminates)
    {
        var contest = new Contest(new RandomSetup(Board: 1, Players: 2), new Contestant(name), new Contestant("Dice"));
        contest.Run(0, 6);
        // Two players who just throw dice reach no elimination in six battles, so those must end
        // otherwise.
        Assert.Equal(eliminates, contest.Eliminations > 0);
    }
}
