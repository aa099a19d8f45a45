using Engine;

namespace ZarnGame;

public class GameLoadingTests
{
    [Fact]
    public void BrokenContentIsNamedOnceInTheLogAndOnTheScreen()
    {
        using var host = new HeadlessHost(960, 540) { FailsOnErrors = false };
        GameStart.Open(Task.FromException<TableSet>(new FormatException("Shop.csv:12: there is no card 4711")));

        host.WaitUntilQuiet();

        Assert.Equal("The game can't start: Shop.csv:12: there is no card 4711", Assert.Single(host.TakeErrors()));
        host.FindText("The game can't start.\nShop.csv:12: there is no card 4711");
    }
}
