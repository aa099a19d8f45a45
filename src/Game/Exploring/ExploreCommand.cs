/*
 * Plays a batch of seeded runs on several threads and prints each finding as soon as its run ends.
 * All runs report to one coverage object, which afterwards names the screens and requests that
 * none of them reached. The findings are then grouped by summary, and the exit code is 0 only if
 * there are none.
 */
using System.CommandLine;

namespace ZarnGame.Game;

internal sealed class ExploreCommand() : GameCommand("explore", "Lets players who know no screen click through the game, and says what went wrong.")
{
    private readonly Option<int> runs = new("--runs") { Description = "How many players", DefaultValueFactory = _ => 100 };
    private readonly Option<int> steps = new("--steps") { Description = "The steps of each", DefaultValueFactory = _ => 500 };
    private readonly Option<int> firstSeed = new("--seed") { Description = "Starts with the run of that number" };
    private readonly Option<int> threads = new("--threads") { Description = "How many run at once", DefaultValueFactory = _ => Environment.ProcessorCount };

    protected override int Run(ParseResult arguments)
    {
        var (count, stepCount) = (arguments.GetValue(runs), arguments.GetValue(steps));
        if (stepCount < 1) throw new FormatException("The numbers must be positive");
        GameContent.Load();
        Engine.Log.ConsoleLevel = null;

        var coverage = new ExplorerCoverage();
        var done = 0;
        var findings = SeededRuns.Run(arguments.GetValue(firstSeed), count, arguments.GetValue(threads), seed =>
        {
            var finding = Explorer.Run(seed, stepCount, coverage);
            // At once, because a long batch needn't end before the first fault is looked at.
            if (finding is not null) Console.WriteLine($"\n\n--- {finding}");
            // Runs end on different threads, where a plain increment could lose counts.
            Interlocked.Increment(ref done);
            return finding;
        });
        // OfType drops the nulls of runs that found nothing. Three runs with the same summary
        // become one entry with the value 3, so the sum below counts runs, while the number of
        // entries counts kinds.
        var kinds = findings.OfType<ExplorerFinding>().CountBy(static finding => finding.Summary).ToList();
        Console.WriteLine($"\n\nScreens never seen: {string.Join(", ", coverage.UnseenScreens)}");
        Console.WriteLine($"\nRequests never sent: {string.Join(", ", coverage.UnsentRequests)}");
        Console.WriteLine($"\n{done} runs, {kinds.Sum(static kind => kind.Value)} with a finding");
        foreach (var (summary, runs) in kinds) Console.WriteLine($"{runs} x {summary}");
        return kinds.Count == 0 ? 0 : 1;
    }
}
