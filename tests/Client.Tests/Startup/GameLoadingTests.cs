/*
 * Opens the game with a table task that has already failed and checks how the reason is reported.
 * The host's FailsOnErrors is off because an error is expected here.
 */
using Engine;
using Files;

namespace ZarnGame;

public class GameLoadingTests
{
    [Fact]
    public void BrokenContentIsNamedOnceInTheLogAndOnTheScreen()
    {
        using var host = new HeadlessHost(960, 540) { FailsOnErrors = false };
        GameStart.Open(Task.FromException<TableSet>(new FormatException("Shop.csv:12: there is no card 4711")));

        host.WaitUntilQuiet();

        // The log gets one line, while the screen breaks the same reason onto a second line.
        Assert.Equal("The game can't start: Shop.csv:12: there is no card 4711", Assert.Single(host.TakeErrors()));
        host.FindText("The game can't start.\nShop.csv:12: there is no card 4711");
    }

    [Fact]
    public void WhyTheGameCantStartIsToldInThePlayersLanguage()
    {
        using var host = new HeadlessHost(960, 540) { FailsOnErrors = false };
        GameLanguage.Preset("zh");
        // The exception carries a Chinese text beside its English message, and the preset language
        // selects it.
        GameStart.Open(Task.FromException<TableSet>(new IOException("The disk is full").InChinese("磁碟已滿")));

        host.WaitUntilQuiet();

        host.TakeErrors();
        host.FindText("遊戲無法啟動。\n磁碟已滿");
    }
}
