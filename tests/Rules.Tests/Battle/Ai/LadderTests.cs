/*
 * Runs LadderSurvey and StarterSurvey over computer players and asserts on what they report. One
 * test gathers unplayed cards from parallel duels in a thread-safe bag; the other parses shares
 * out of text lines. Both load the shipped content first.
 */
using System.Collections.Concurrent;
using System.Globalization;

namespace ZarnGame;

public class LadderTests
{
    /// <summary>A card whose worth the computer players can't see lies dead in their decks.</summary>
    [Fact]
    public void EveryCardOfAComputerPlayersDeckIsPlayed()
    {
        ShippedContent.Load();
        var unplayed = new ConcurrentBag<string>();
        Parallel.ForEach(AI_PersonalityExcelManager.Instance.GetLadder(), row =>
        {
            if (LadderSurvey.FindUnplayed(row, mostDuels: 40) is { Count: > 0 } cards) unplayed.Add($"{row.personalityName}: {string.Join(", ", cards)}");
        });
        Assert.Empty(unplayed);
    }

    [Fact]
    public void WhoeverPlaysAsSimplyAsTheFirstRivalBeatsTheNextTwo()
    {
        const int Least = 55;
        ShippedContent.Load();
        var lines = StarterSurvey.Run(firstSeed: 0, count: 240, player: "Pe00001").TakeWhile(static line => !line.Contains("damage")).ToList();
        foreach (var rival in (string[])["Acorn", "Skipper"])
        {
            // Single throws unless exactly one kept line names the rival between spaces; the fifth
            // space-separated word of that line must be the number.
            var share = lines.Single(line => line.Contains($" {rival} ")).Split(' ')[4];
            Assert.InRange(double.Parse(share, CultureInfo.InvariantCulture), Least, 100);
        }
    }
}
