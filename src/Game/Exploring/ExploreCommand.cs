using System.CommandLine;

namespace ZarnGame;

internal sealed class ExploreCommand() : GameCommand("explore", "Lets players who know no screen click through the game, and says what went wrong.")
{
    private readonly Option<int> runs = new("--runs") { Description = "How many players", DefaultValueFactory = _ => 100 };
    private readonly Option<int> steps = new("--steps") { Description = "The steps of each", DefaultValueFactory = _ => 500 };
    private readonly Option<int> firstSeed = new("--seed") { Description = "Starts with the run of that number" };
    private readonly Option<int> threads = new("--threads") { Description = "How many run at once", DefaultValueFactory = _ => Environment.ProcessorCount };

    protected override int Run(ParseResult arguments)
    {
        var (count, stepCount, seed, atOnce) = (arguments.GetValue(runs), arguments.GetValue(steps),
            arguments.GetValue(firstSeed), arguments.GetValue(threads));
        if (count < 1 || stepCount < 1 || atOnce < 1 || seed < 0) throw new FormatException("The numbers must be positive");
        GameContent.Load();
        Engine.Log.ConsoleLevel = null;

        var (coverage, findings, done) = (new ExplorerCoverage(), new ExplorerFinding?[count], 0);
        int next = -1;
        // Threads of their own: the games need the pool for their background work.
        var workers = Enumerable.Range(0, atOnce).Select(_ => new Thread(() =>
        {
            for (int run; (run = Interlocked.Increment(ref next)) < count;)
            {
                findings[run] = Explorer.Run(seed + run, stepCount, coverage);
                Console.Error.Write($"\r{Interlocked.Increment(ref done)} of {count} runs");
            }
        })).ToList();
        workers.ForEach(static worker => worker.Start());
        workers.ForEach(static worker => worker.Join());

        var kinds = findings.OfType<ExplorerFinding>().GroupBy(static finding => finding.Summary).ToList();
        Console.WriteLine($"\n\nScreens never seen: {string.Join(", ", coverage.UnseenScreens)}");
        Console.WriteLine($"\nRequests never sent: {string.Join(", ", coverage.UnsentRequests)}");
        foreach (var kind in kinds) Console.WriteLine($"\n--- in {kind.Count()} of the runs ---\n{kind.MinBy(static finding => finding.Step)}");
        Console.WriteLine($"\n{count} runs, {kinds.Sum(static kind => kind.Count())} with a finding");
        return kinds.Count == 0 ? 0 : 1;
    }
}
