/*
 * Checks that a client returns to the server's time after either clock has jumped, without a new
 * login by the test.
 */
namespace ZarnGame;

public sealed class HostClockTests
{
    [Fact]
    public void WhoeverPlaysWhileTheHostsClockIsPutRightGetsTheNewTimeByThemselves()
    {
        using var game = new TestGame();
        var ann = game.LogIn(AccountStage.WeekOld);
        game.MoveDate(TimeSpan.FromDays(365));
        ann.Host.Wait(1);

        // The year forward has let the client store times that now lie in the future. The mission
        // check time must not stay there.
        game.MoveDate(TimeSpan.FromDays(-365));
        game.Server.Step(TimeSpan.FromMinutes(10));
        ann.Host.Wait(1);
        ann.WaitUntilOnline();

        Assert.Equal(game.Server.Now, ann.Read(TimeControl.GetNowTime), TimeSpan.FromSeconds(1));
        Assert.True(ann.Data.playerDBEntity!.missionCheckTime <= game.Server.Now);
    }

    [Fact]
    public void WhoseOwnClockIsSetLearnsTheServersTimeAgain()
    {
        using var game = new TestGame();
        var ann = game.LogIn(AccountStage.WeekOld);

        // Steps the client's world alone, which puts it a day ahead of the server.
        ann.Host.World.Step(TimeSpan.FromDays(1).TotalSeconds);
        ann.Host.Wait(1);
        ann.WaitUntilOnline();

        Assert.Equal(game.Server.Now, ann.Read(TimeControl.GetNowTime), TimeSpan.FromSeconds(1));
    }
}
