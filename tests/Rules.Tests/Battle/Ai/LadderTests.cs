using System.Collections.Concurrent;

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
}
