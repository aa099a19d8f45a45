/*
 * Checks that the game's rules take their time from the world's clock until a server date replaces
 * it.
 */
using Engine;

namespace ZarnGame;

public class GameWorldTests
{
    [Fact]
    public void RulesReadTheDateOfTheWorldWhichTheServerMayCorrect()
    {
        using var host = new HeadlessHost();
        GameWorld.Enter();
        host.Wait(90);
        Assert.Equal(host.World.Clock.Now, TimeControl.GetNowTime());

        var server = new DateTime(2031, 5, 6, 7, 8, 9);
        TimeControl.SetServerDatetime(server);
        // Sixty steps make one second, so the corrected time must keep running from the server's
        // date.
        host.Step(60);
        Assert.Equal(1, (TimeControl.GetNowTime() - server).TotalSeconds, 3);
    }
}
