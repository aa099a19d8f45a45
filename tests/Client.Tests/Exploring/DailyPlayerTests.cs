/*
 * Plays seven days from a fixed seed and start date, then checks the report for faults and for the
 * events joined.
 */
namespace ZarnGame;

/// <summary>A first week with few battles. <c>./run days</c> plays for months.</summary>
public sealed class DailyPlayerTests
{
    [Fact]
    public void AFirstWeekBringsSomethingEveryDayAndTheWeeksEvents()
    {
        var report = DailyPlayer.Run(seed: 0, new DateTime(2036, 2, 26), days: 7, battlesADay: 3);

        Assert.True(report.Faults.Count == 0, $"{report}");
        // Further events may be joined; these eight must be among them.
        Assert.Superset(
            new HashSet<string> { "Cup", "Gold rush", "Reward map", "Solo challenge", "Story", "Territory war", "Union market", "Welcome week" },
            report.Joined.ToHashSet());
    }
}
