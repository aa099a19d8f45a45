/*
 * Checks which ranks a reward range covers and which periods of a leaderboard are visible at a
 * given time. The period tests share one schedule that starts at First, takes scores for five days
 * and repeats every seven; they vary how long it is displayed and the moment asked about.
 */
using static Morvia.Game.Entity.ELeaderboardNumberRule;

namespace ZarnGame;

public sealed class BoardRowTests
{
    private static readonly DateTime First = new(2024, 1, 1);

    private static GeneralLeaderBoardExcelEntity Weekly(double shownDays, bool isLoop = true) => new()
    {
        displayStartTime = First, displayFinishTime = First.AddDays(shownDays), workStartTime = First, workFinishTime = First.AddDays(5),
        isLoop = isLoop, loopTime = TimeSpan.FromDays(7),
    };

    /// <summary>
    /// Percentages are taken of the player count: up to 10% of 200 players ends at rank 20, and
    /// above 5% of 100 starts at rank 6. An excluded end of 4.9 stops at rank 3, as 4 would.
    /// </summary>
    [Theory]
    [InlineData(NotIncludeFixValue, 3, IncludeFixValue, 10, 200, 4, 10)]
    [InlineData(IncludeFixValue, 1, NotIncludeFixValue, 4.9f, 200, 1, 3)]
    [InlineData(NotIncludePercentage, 0, IncludePercentage, 10, 200, 1, 20)]
    [InlineData(NotIncludePercentage, 5, IncludePercentage, 15, 100, 6, 15)]
    public void ARangeCoversItsInclusiveEnds(
        ELeaderboardNumberRule fromRule, float from, ELeaderboardNumberRule toRule, float to, int players, int first, int last)
    {
        var range = new LeaderboardRangeExcelEntity { fromRule = fromRule, fromValue = from, toRule = toRule, toValue = to };

        // Counting starts at -2 to show that zero and negative ranks fall outside the range.
        Assert.Equal(Enumerable.Range(first, last - first + 1), Enumerable.Range(-2, players).Where(rank => range.IsInRange(rank, players)));
    }

    /// <summary>
    /// With ten days shown, day 8 lies in period 0 (days 0 to 10) and in period 1 (from day 7), and
    /// PeriodShownAt picks the earlier. With six days shown, day 6.5 falls into the gap.
    /// </summary>
    [Theory]
    [InlineData(6, 6, "0")]
    [InlineData(6, 6.5, "")]
    [InlineData(6, 9, "1")]
    [InlineData(6, -3, "")]
    [InlineData(10, 8, "0 1")]
    [InlineData(10, 1, "0")]
    [InlineData(6, 3640, "520")]
    public void ALoopingBoardShowsThePeriodsThatHoldTheTime(double shownDays, double day, string expected)
    {
        var (row, time) = (Weekly(shownDays), First.AddDays(day));

        Assert.Equal(expected, string.Join(' ', row.GenerateAllSequence(time).Keys));
        Assert.Equal(expected.Split(' ')[0], $"{row.PeriodShownAt(time)?.sequence}");
    }

    [Fact]
    public void APeriodsPhasesIncludeTheirEnds()
    {
        // Period 1 starts on day 7, works until day 12 and is displayed until day 13; one tick
        // past either end moves it to another state.
        var period = new LeaderBoardGeneral_MainDBEntity(Weekly(6), 1);
        DateTime[] times = [First.AddDays(7).AddTicks(-1), First.AddDays(12), First.AddDays(12).AddTicks(1), First.AddDays(13).AddTicks(1)];

        Assert.Equal([1, 2, 3, 5], times.Select(time => (int)period.GetState(time)));
        Assert.Null(Weekly(6, isLoop: false).MakeMainDBByCurrentTime(times[1]));
    }
}
