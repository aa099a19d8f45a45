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
            var heard = Task.Run(() =>
            {
                if (!SpinWait.SpinUntil(() => File.Exists(call), TimeSpan.FromSeconds(10))) return "";
                var given = File.ReadAllText(call);
                File.Delete(call);
                return given;
            });

            string[] arguments = ["--data", folder.FullName, "--server", "localhost", Link];
            Assert.Equal(0, typeof(KillRun).Assembly.EntryPoint!.Invoke(null, [arguments]));
            Assert.Equal($"localhost {Link}", await heard);
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }
}
