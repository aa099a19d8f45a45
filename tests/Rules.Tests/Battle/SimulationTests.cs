namespace ZarnGame;

public class SimulationTests
{
    [Fact]
    public void BattlesOfAnyKindOnAnyBoardAddUpToTheSameWhicheverEndsFirst()
    {
        ShippedContent.Load();
        Assert.Equal(Play(), Play());

        static string Play()
        {
            var batch = new SimulationBatch(new RandomSetup());
            batch.Run(0, 120);
            Assert.Null(batch.Fault);
            return batch.Summary();
        }
    }
}
