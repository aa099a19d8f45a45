/*
 * Feeds eight hours of made-up sizes to GrowthLog and checks that it tells late-loaded screens
 * from a steady leak.
 */
namespace ZarnGame;

public sealed class GrowthLogTests
{
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void ScreensThatAreLoadedLateAreNoLeak(double leakedPerHour, bool levelsOff)
    {
        const int VisitsPerHour = 20;
        var random = new SeededRandom(1);
        var growth = new GrowthLog();
        for (var visit = 0; visit < 8 * VisitsPerHour; visit++)
        {
            var hours = (double)visit / VisitsPerHour;
            // One more screen every 1.5 hours, up to 5 at the last visit (7.95 hours), so sizes
            // rise in steps even without a leak.
            var screens = (int)(hours / 1.5);
            var scatter = random.Next(100) / 100.0;
            growth.Add(new GameSize(hours, 5000 + 800 * screens, 95 + 2 * screens + leakedPerHour * hours + scatter, screens));
        }

        Assert.Equal(levelsOff, growth.LevelsOff);
    }
}
