using System.CommandLine;
using Engine;

namespace ZarnGame;

internal sealed class EndureCommand() : GameCommand("endure", "Lets an explorer play for hours without a restart, and says whether the game keeps growing.")
{
    private const int LobbyVisitsInARow = 5;

    // How much more the last quarter of the run may hold than the one before. Now and then, something rare is still used for the first time and
    // then stays loaded: messages and texts, which are small, and a few screens of many hundred objects.
    private const double MostMemoryGrowth = 1.05;
    private const double MostObjectGrowth = 1.25;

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
        bool levelsOff = LevelsOff("objects", sizes.ConvertAll(static size => (long)size.Objects), MostObjectGrowth)
            & LevelsOff("MB", sizes.ConvertAll(static size => size.Megabytes), MostMemoryGrowth);
        string repeat = $"./run endure --seed {arguments.GetValue(seed)} --steps {arguments.GetValue(steps)}";
        if (!levelsOff) Console.WriteLine($"The game keeps growing. To repeat it: {repeat}");
        return levelsOff && finding is null ? 0 : 1;
    }

    /// <summary>Compares the smallest sizes, which hold the least that will be freed again.</summary>
    private static bool LevelsOff(string unit, List<long> sizes, double mostGrowth)
    {
        int quarter = sizes.Count / 4;
        if (quarter == 0) return true;
        var (before, last) = (sizes.SkipLast(quarter).TakeLast(quarter).Min(), sizes.TakeLast(quarter).Min());
        Console.WriteLine($"At least {before} {unit} in the third quarter, {last} in the last");
        return last <= mostGrowth * before;
    }
}
