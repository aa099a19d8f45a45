/*
 * Checks how a link given to a second start reaches the game that is already open. The first test
 * runs the program's real entry point and plays the running game itself, by picking up the call
 * file; the second feeds described calls to SecondStart.Answer and looks at what the open game
 * does.
 */
using Engine;

namespace ZarnGame;

public sealed class SecondStartTests
{
    [Fact]
    public async Task ALinkOpensInTheGameThatIsRunningAlsoOnAnotherServer()
    {
        const string Link = "tolvanefight://?func=replay";
        var folder = Directory.CreateTempSubdirectory("second-start-");
        try
        {
            using var first = RunningGame.Begin(folder.FullName);
            var call = Path.Combine(folder.FullName, "game.call");
            // Has to wait in the background, because the entry point below runs on the test's own
            // thread. After ten seconds it gives up, so a missing call fails the comparison
            // instead of hanging the test.
            var heard = Task.Run(() =>
            {
                if (!SpinWait.SpinUntil(() => File.Exists(call), TimeSpan.FromSeconds(10))) return "";
                var given = File.ReadAllText(call);
                File.Delete(call);
                return given;
            });

            string[] arguments = ["--data", folder.FullName, "--server", "localhost", Link];
            // The outer array is the parameter list, whose one element is the whole array of
            // arguments.
            Assert.Equal(0, typeof(KillRun).Assembly.EntryPoint!.Invoke(null, [arguments]));
            Assert.Equal($"localhost {Link}", await heard);
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    [Fact]
    public void TheOpenGameTakesLinksForItsOwnServerOnlyAndIsCalledAtAnyTime()
    {
        const string Link = "tolvanefight://?func=inviteToGuild&key=1&inviter=1&m=";
        using var game = new TestGame();
        var ann = game.AddPlayer();
        // A call that comes before the game is launched must not disturb the start.
        SecondStart.Answer(SecondStart.Describe("other", Link), "here");
        ann.Launch();
        ann.WaitFor<NewPlayerEnterNameV2Panel>();

        Call("other", Link);
        Assert.Equal("To play on other, close the game first.", ann.WaitFor<OneButtonPopUpPanel>().showText.Content);
        // A call without a link is accepted and leaves the game's link as it was.
        Call("here", null);
        Assert.Equal("", LinkInGame());
        Call("here", Link);
        Assert.Equal(Link, LinkInGame());

        void Call(string? server, string? link) => ann.Do(() => SecondStart.Answer(SecondStart.Describe(server, link), "here"));
        string LinkInGame() => ann.Read(static () => OskraDeeplinks.Instance.deepLinkStr);
    }
}
