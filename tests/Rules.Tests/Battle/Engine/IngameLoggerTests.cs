/*
 * Checks the battle's counters per player: plain ones, ones split by a number, and the game
 * result. The logger knows the players given to `Init`, here just player 0, and that decides what
 * may be written.
 */
namespace ZarnGame;

public class IngameLoggerTests
{
    private readonly IngameLogger logger = new();

    public IngameLoggerTests() => logger.Init([new PlayerBase(new BattlePlayerInfo()) { playerIndex = 0 }]);

    [Fact]
    public void CountersAddUpAndTheResultIsSet()
    {
        logger.Log(ELogType.DamageDealt, 0, 5);
        logger.Log(ELogType.DamageDealt, 0, 7);
        logger.Log(ELogType.GameResult, 0, 1);
        Assert.True(logger.GetBoolLog(ELogType.GameResult, 0));
        // Sets the value where `Log` adds to it; adding would leave the earlier 1 standing.
        logger.LogGameResult(ELogType.GameResult, 0, isWin: false);

        Assert.Equal(12, logger.GetIntLog(ELogType.DamageDealt, 0));
        Assert.Equal((0, false), (logger.GetIntLog(ELogType.GameResult, 0), logger.GetBoolLog(ELogType.GameResult, 0)));
        // A counter of 12 still reads as false, so the boolean view is no test for a value above
        // zero.
        Assert.False(logger.GetBoolLog(ELogType.DamageDealt, 0));
    }

    [Fact]
    public void ACopyGoesItsOwnWay()
    {
        // The arguments after the type are key, player and amount. The 9 under another type must
        // not leak into the explosion table.
        logger.LogWithTypeAndIntKey(ELogType.Explosion, 4, 0, 1);
        logger.LogWithTypeAndIntKey(ELogType.DamageByExplosion, 4, 0, 9);
        var copy = new IngameLogger(logger);
        copy.LogWithTypeAndIntKey(ELogType.Explosion, 4, 0, 1);
        copy.LogWithTypeAndIntKey(ELogType.Explosion, 6, 0, 3);

        Assert.Equal(new() { [4] = 2, [6] = 3 }, copy.GetLogTableFromSecondLogger(ELogType.Explosion, 0));
        Assert.Equal(new() { [4] = 1 }, logger.GetLogTableFromSecondLogger(ELogType.Explosion, 0));
    }

    [Fact]
    public void AnUnknownPlayerReadsAsNothingAndCantBeWritten()
    {
        Assert.Equal(0, logger.GetIntLog(ELogType.CardsUsed, 5));
        Assert.Empty(logger.GetLogTableFromSecondLogger(ELogType.Explosion, 5));
        Assert.Throws<KeyNotFoundException>(() => logger.Log(ELogType.CardsUsed, 5, 1));
    }
}
