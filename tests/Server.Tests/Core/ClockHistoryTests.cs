/*
 * Lets simulated players live through sixty evenings with a wrong clock and compares the new days
 * they got with the days they came. One direction limits what an honest accident may cost, the
 * other what turning the clock forward may gain. ClockVisitor does the playing and sleeping and
 * counts Days and Visits. The seed decides everything random, so the player number in a failure
 * message is enough to repeat it.
 */
using ZarnGame.Server;

namespace ZarnGame;

/// <summary>Some hundred players each whose date is wrong, by accident or to have more days.</summary>
public sealed class ClockHistoryTests
{
    private const int Players = 200;

    [Theory]
    [InlineData(365, 0)]
    [InlineData(40, 0)]
    [InlineData(7, 1)]
    [InlineData(2, 2)]
    [InlineData(-5, 2)]
    [InlineData(-30, 1)]
    [InlineData(-9500, 1)]
    public void AnAccidentCostsHardlyADay(int error, int most)
    {
        for (var seed = 0; seed < Players; seed++)
        {
            var random = new SeededRandom(seed);
            var visitor = new ClockVisitor();
            var begin = random.Next(1, 30);
            // The error ends at evening 50 at the latest, so both changes fall within the 60
            // evenings.
            var end = begin + random.Next(20);
            var (beginsByStart, endsByStart) = (random.Next(2) == 0, random.Next(2) == 0);
            for (var evening = 0; evening < 60; evening++)
            {
                visitor.Play(TimeSpan.FromMinutes(random.Next(20, 90)));
                // A change by hand comes between playing and sleeping, one by start after the
                // sleep. If begin and end are the same evening, the correction can come before the
                // error, but the two still add up to zero.
                if (evening == begin && !beginsByStart) visitor.Set(TimeSpan.FromDays(error), byStart: false);
                if (evening == end && !endsByStart) visitor.Set(TimeSpan.FromDays(-error), byStart: false);
                // Draws up to 5 add no days, 6 adds one and 7 adds two, so now and then the player
                // stays away.
                visitor.Sleep(TimeSpan.FromHours(random.Next(22, 25)) + TimeSpan.FromDays(Math.Max(0, random.Next(8) - 5)));
                if (evening == begin && beginsByStart) visitor.Set(TimeSpan.FromDays(error), byStart: true);
                if (evening == end && endsByStart) visitor.Set(TimeSpan.FromDays(-error), byStart: true);
            }
            Assert.True(visitor.Days >= visitor.Visits - most, $"Player {seed} had {visitor.Days} days on {visitor.Visits} visits.");
        }
    }

    [Fact]
    public void AMachineWithAnEmptyBatteryLosesNothingAfterAnotherAccident()
    {
        var visitor = new ClockVisitor();
        foreach (var error in (int[])[40, -9500, -9500, 3, -9500])
        {
            visitor.Play(TimeSpan.FromHours(1));
            visitor.Set(TimeSpan.FromDays(error), byStart: true);
            visitor.Play(TimeSpan.FromHours(1));
            visitor.Set(TimeSpan.FromDays(-error), byStart: true);
            visitor.Play(TimeSpan.FromHours(1));
            Assert.Equal(TestServer.DefaultStart.AddHours(7), visitor.Registered, TimeSpan.FromHours(1));
            visitor.Sleep(TimeSpan.FromHours(21));
        }
    }

    [Fact]
    public void AClockThatReturnsAfterAnUpdateBringsTheTimesBack()
    {
        var behind = TimeSpan.FromDays(9500);
        var history = new ClockHistory { Latest = new DateTime(2000, 1, 1), PutBackBy = behind };

        // The clock is 9500 days and 10 hours past the latest known time, and nothing is known
        // about a change. Only the 9500 days it was put back by are returned as the offset, since
        // the 10 hours are time that passed.
        Assert.Equal(behind, history.Follow(history.Latest + behind + TimeSpan.FromHours(10), change: null)?.Offset);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void NobodyHasManyMoreDaysThanHavePassed(bool byStart)
    {
        // Once a month an evening of up to five days is forgiven, and the last ones aren't paid for yet.
        const int Most = 30;
        double[] steps = [0.8, 0.95, 1, 1.9, 3, 30];
        for (var seed = 0; seed < Players; seed++)
        {
            var random = new SeededRandom(seed);
            var visitor = new ClockVisitor();
            for (var evening = 0; evening < 60; evening++)
            {
                visitor.Play(TimeSpan.FromMinutes(10));
                // Sums up the steps, so that one change at the end of the evening takes all of
                // them back.
                var ahead = 0.0;
                for (var start = random.Next(1, 6); start > 0; start--)
                {
                    var step = steps[random.Next(steps.Length)];
                    visitor.Set(TimeSpan.FromDays(step), byStart);
                    visitor.Play(TimeSpan.FromMinutes(10));
                    ahead += step;
                }
                visitor.Set(TimeSpan.FromDays(-ahead), byStart: true);
                visitor.Play(TimeSpan.FromMinutes(10));
                // A change by hand includes 65 minutes of play, a start only one minute of sleep.
                // With five steps, an evening by hand takes about 6.6 hours, so a shorter sleep
                // keeps the cycle near a day.
                visitor.Sleep(TimeSpan.FromHours(byStart ? 22 : 18));
            }
            Assert.True(visitor.Days <= visitor.Visits + Most, $"Player {seed} had {visitor.Days} days on {visitor.Visits} visits.");
        }
    }
}
