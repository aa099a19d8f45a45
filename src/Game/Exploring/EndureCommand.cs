/*
 * Plays one long seeded run and takes the size of the world through the callback handed to
 * Explorer.Run. The exit code is 0 only if the growth levels off and the run ends without a
 * finding.
 */
using System.CommandLine;
using Engine;

namespace ZarnGame.Game;

internal sealed class EndureCommand() : GameCommand("endure", "Lets an explorer play for hours without a restart, and says whether the game keeps growing.")
{
    private const int LobbyVisitsInARow = 5;

    private readonly Option<int> steps = new("--steps") { Description = "Eight hours are about 32,000", DefaultValueFactory = _ => 32_000 };
    private readonly Option<int> seed = new("--seed") { Description = "Another player" };

    protected override int Run(ParseResult arguments)
    {
        GameContent.Load();
        Log.ConsoleLevel = null;
        var growth = new GrowthLog();
        // Called from ReturnToLobby, once popups and the panel history are cleared, so sizes
        // compare like with like. Having a callback also makes TakeStep leave out its random date
        // jumps and restarts.
        var finding = Explorer.Run(arguments.GetValue(seed), arguments.GetValue(steps), new ExplorerCoverage(), world =>
        {
            var size = GameSize.Measure(world);
            growth.Add(size);
            // A remainder of 1 prints at counts 1, 6, 11 and so on.
            if (growth.Count % LobbyVisitsInARow == 1) Console.WriteLine($"{size.Hours:0.0} hours: {size.Objects} objects, {size.Megabytes:0.0} MB");
        });
        if (finding is not null) Console.WriteLine(finding);
        Console.WriteLine($"In the second half, the game grew by {growth.ObjectsPerHour:0} objects and {growth.MegabytesPerHour:0.00} MB an hour");
        if (!growth.LevelsOff)
            Console.WriteLine($"It keeps growing. To repeat it: ./run endure --seed {arguments.GetValue(seed)} --steps {arguments.GetValue(steps)}");
        return growth.LevelsOff && finding is null ? 0 : 1;
    }
}
