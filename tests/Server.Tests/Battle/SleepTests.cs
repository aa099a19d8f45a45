/*
 * Lets the clock jump eight hours during a person's turn and checks that AwakeClock keeps the
 * turn's time from running out, while the server's date does move on.
 */
namespace ZarnGame;

public sealed class SleepTests
{
    [Fact]
    public void ASleepOfTheMachineTakesNothingOfATurn()
    {
        using var server = new TestServer(static options => options with { Clock = new AwakeClock(options.Clock) });
        using var fighter = new TestFighter(server, server.LogIn(AccountStage.WeekOld)) { Answers = false }.Search();
        fighter.PlayUntil(() => fighter.HasTurn);
        server.Step();
        var (inputs, morning) = (fighter.Battle!.pastPIAQueue.Count, server.Now.AddHours(8));

        server.Step(TimeSpan.FromHours(8));
        server.Wait(5);
        Assert.Equal(inputs, fighter.Battle.pastPIAQueue.Count);
        // The tolerance of 6 seconds covers the 5 just waited.
        Assert.Equal(morning, server.Server.Now, TimeSpan.FromSeconds(6));

        var turnTime = fighter.Battle.pastPIAQueue.OfType<PlayerStartTurnPIAction>().Last().turnTime;
        // With those 5 seconds this makes turnTime + 3, so the turn must now end.
        server.Wait(turnTime - 2);
        Assert.True(fighter.Battle.pastPIAQueue.Count > inputs);
    }
}
