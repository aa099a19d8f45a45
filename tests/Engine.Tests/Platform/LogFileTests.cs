/*
 * Runs LogFile twice on one path in a temporary folder and reads both results after the files are
 * closed. Opening the second leaves the first run's text in game.previous.log, and a line logged
 * while none is open reaches neither.
 */
namespace Engine;

public sealed class LogFileTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("log").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void EachRunHasItsOwnFileAndThePreviousOneIsKept()
    {
        var file = Path.Combine(folder, "game.log");
        using (new LogFile(file)) Log.Info("first run");
        Log.Info("between the runs");
        using (new LogFile(file)) Log.Info("second run");

        var (previous, latest) = (File.ReadAllText(Path.Combine(folder, "game.previous.log")), File.ReadAllText(file));
        Assert.Contains("Info: first run", previous);
        Assert.Contains("Info: second run", latest);
        Assert.DoesNotContain("first run", latest);
        Assert.DoesNotContain("between the runs", previous + latest);
    }
}
