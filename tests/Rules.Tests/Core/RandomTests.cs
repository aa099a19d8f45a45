/// <summary>
/// Pins the random sources by fixed seeds, so a change of algorithm or of the number of draws shows
/// up as a different number. The seeded tests compare exact values, while those of the secure and
/// the shared source can check only ranges and averages. The list helpers take their generator as
/// an argument, which lets a test repeat a shuffle or a pick exactly.
/// </summary>
public class RandomTests
{
    // Stored replays and every participant of a battle depend on these sequences: they must never change.
    [Theory]
    [InlineData(0, new[] { 1559595546, 1755192844, 1649316166 }, new[] { 72, 81, 76, 55, 20, 55, 90, 44 })]
    [InlineData(12345, new[] { 143337951, 150666398, 1663795458 }, new[] { 6, 7, 77, 51, 79, 82, 16, 73 })]
    [InlineData(-5, new[] { 726643700, 610783965, 564707973 }, new[] { 33, 28, 26, 62, 46, 92, 14, 95 })]
    public void ASeedAlwaysGivesTheSameSequence(int seed, int[] raw, int[] below100)
    {
        // A ranged draw scales the raw one: for seed 0, 1559595546 / 2147483647 is about 0.726, so
        // Next(100) gives 72.
        var generator = new SeededRandom(seed);
        Assert.Equal(raw, raw.Select(_ => generator.Next()));
        // Drawing moves the generator on, so the second sequence needs a fresh one to begin at the
        // first draw again.
        generator = new SeededRandom(seed);
        Assert.Equal(below100, below100.Select(_ => generator.Next(100)));
    }

    [Fact]
    public void AnEmptyRangeUsesADraw()
    {
        var generator = new SeededRandom(0);
        Assert.Equal(0, generator.Next(0));
        Assert.Equal(7, generator.Next(7, 7));
        // The third draw below 100 for seed 0 is 76 (72, 81, 76), so the two empty ranges above
        // must have used up one draw each.
        Assert.Equal(76, generator.Next(100));
    }

    [Fact]
    public void ASecureSourceKeepsToTheSameRanges()
    {
        var generator = new SecureRandom();
        var drawn = Enumerable.Range(0, 2000).Select(_ => generator.Next(3, 6)).ToList();

        // The upper bound is exclusive, and 2000 draws make it practically certain that each of
        // the three values comes up.
        Assert.Equal([3, 4, 5], drawn.Distinct().Order());
        Assert.Equal((0, 7), (generator.Next(0), generator.Next(7, 7)));
        // The mean of 2000 even draws strays from 0.5 by about 0.006, so these limits do not fail
        // by chance.
        Assert.InRange(Enumerable.Range(0, 2000).Average(_ => generator.NextDouble()), 0.4, 0.6);
        Assert.NotEqual(generator.Branch().Next(), generator.Branch().Next());
    }

    [Fact]
    public void ASeededShuffleIsPinned()
    {
        var list = Enumerable.Range(0, 10).ToList();
        // The list is shuffled in place.
        RandomGenerator.GetRandomSortList(list, new SeededRandom(12345));
        Assert.Equal([1, 6, 3, 5, 2, 9, 0, 4, 7, 8], list);
    }

    [Theory]
    [InlineData(0, false, 0)]
    [InlineData(3, false, 3)]
    [InlineData(5, true, 5)]
    [InlineData(9, true, 5)]
    public void PickingNGivesDifferentElements(int n, bool forceToN, int expected)
    {
        int[] source = [1, 2, 3, 4, 5];
        for (var seed = 0; seed < 50; seed++)
        {
            var picked = RandomGenerator.GetRandomNElementsFromList(source, n, forceToN, new SeededRandom(seed));
            // Equal distinct and total counts rule out repeats. Forcing 9 out of 5 elements still
            // gives 5, because an element is not picked twice.
            Assert.Equal(expected, picked.Distinct().Count());
            Assert.Equal(expected, picked.Count);
        }
    }

    [Fact]
    public void PickingMoreThanThereAreKeepsTheOrderUnlessForced()
    {
        int[] source = [1, 2, 3, 4, 5];
        // Asking for 6 of 5 without force skips the shuffle and returns the elements in source
        // order.
        Assert.Equal(source, RandomGenerator.GetRandomNElementsFromList(source, 6, false, new SeededRandom(1)));
        Assert.Empty(RandomGenerator.GetRandomNElementsFromList<int>(null, 6));
    }

    [Fact]
    public void WeightsDecideHowOftenAnItemComesUp()
    {
        var generator = new RandomListGenerator<string>(
            [("never", 0), ("often", 3), ("negative", -5), ("seldom", 1)], new SeededRandom(7));
        // Only positive weights count, so "seldom" has 1 of 4 parts: about 1000 of 4000 draws.
        var counts = Enumerable.Range(0, 4000).CountBy(_ => generator.getRandomOne("none")).ToDictionary();
        Assert.Equal(["often", "seldom"], counts.Keys.Order());
        Assert.InRange(counts["seldom"], 900, 1100);
        // With no positive weight there is nothing to draw, and the fallback comes back.
        Assert.Equal("none", new RandomListGenerator<string>([("never", 0)]).getRandomOne("none"));
    }

    [Fact]
    public void TheSharedSourceSurvivesManyThreads()
    {
        // An unguarded generator that is drawn from at once ends up giving 0 for ever.
        Parallel.For(0, 8, _ =>
        {
            for (var i = 0; i < 20000; i++) RandomGenerator.nextInt(0, 100);
        });
        // One positive draw in 100 is enough: a working generator practically never gives 100
        // zeros in a row.
        Assert.Contains(Enumerable.Range(0, 100), _ => RandomGenerator.nextInt(0, 100) > 0);
    }
}
