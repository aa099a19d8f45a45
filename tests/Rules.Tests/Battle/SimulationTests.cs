/*
 * Checks that seeded setups favouring forks give forked boards about half the time, and that a
 * batch of mixed battles sums up the same when repeated.
 */
namespace ZarnGame;

public class SimulationTests
{
    [Fact]
    public void HalfOfTheBattlesAreOnABoardWithForks() => RandomGenerator.RunWith(new SeededRandom(1), static () =>
    {
        var setup = new RandomSetup { FavoursForks = true };
        var forked = Enumerable.Range(0, 200).Count(_ =>
        {
            var map = setup.Make().mapData!;
            map.init();
            // A slot on a plain ring has two neighbours, so a third one marks a fork.
            return map.GetAllSlots().Exists(static slot => slot.neighborSlot.Count() > 2);
        });
        Assert.InRange(forked, 80, 120);
    });

    [Fact]
    public void BattlesOfAnyKindOnAnyBoardAddUpToTheSameWhicheverEndsFirst()
    {
        ShippedContent.Load();
        Assert.Equal(Play(), Play());

        static string Play()
        {
            var batch = new SimulationBatch(new RandomSetup { FavoursForks = true });
            batch.Run(0, 120);
            // Two batches that failed alike would also compare equal.
            Assert.Null(batch.Fault);
            return batch.Summary();
        }
    }
}
