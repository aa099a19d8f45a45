using System.CommandLine;
using Engine;

namespace ZarnGame;

internal sealed class EndureCommand() : GameCommand("endure", "Lets an explorer play for hours without a restart, and says whether the game keeps growing.")
{
    private const int LobbyVisitsInARow = 5;

    /// <summary>The last quarter may hold this much more than the second one, in which screens were still opened for the first time.</summary>
    private const double MostGrowth = 1.15;

    private readonly Option<int> steps = new("--steps") { Description = "Eight hours are about 32,000", DefaultValueFactory = _ => 32_000 };
    private readonly Option<int> seed = new("--seed") { Description = "Another player" };

    protected override int Run(ParseResult arguments)
    {
        GameContent.Load();
        Log.ConsoleLevel = null;
        List<(double Hours, int Objects, long Megabytes)> sizes = [];
        var finding = Explorer.Run(arguments.GetValue(seed), arguments.GetValue(steps), new ExplorerCoverage(), world =>
        {
            int objects = world.AllObjects(includeInactive: true).Count();
            sizes.Add((world.Clock.RealTime / 3600, objects, GC.GetTotalMemory(forceFullCollection: true) >> 20));
            if (sizes.Count % LobbyVisitsInARow == 1) Console.WriteLine($"{sizes[^1].Hours:0.0} hours: {objects} objects, {sizes[^1].Megabytes} MB");
        });
        if (finding is not null) Console.WriteLine(finding);
        bool levelsOff = LevelsOff(sizes.ConvertAll(static size => (long)size.Objects))
            && LevelsOff(sizes.ConvertAll(static size => size.Megabytes));
        string repeat = $"./run endure --seed {arguments.GetValue(seed)} --steps {arguments.GetValue(steps)}";
        if (!levelsOff) Console.WriteLine($"The game keeps growing. To repeat it: {repeat}");
        return levelsOff && finding is null ? 0 : 1;
    }

    private static bool LevelsOff(List<long> sizes)
    {
        int quarter = sizes.Count / 4;
        return quarter == 0 || sizes.TakeLast(quarter).Min() <= MostGrowth * sizes.Skip(quarter).Take(quarter).Min();
    }
}
