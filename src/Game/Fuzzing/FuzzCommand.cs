/*
 * Runs many RequestFuzzer servers at once, each with its own seed, then prints which request types
 * none of them accepted and what went wrong. Report is shared with the client fuzzer's command.
 */
using System.Collections.Concurrent;
using System.CommandLine;

namespace ZarnGame.Game;

internal sealed class FuzzCommand() : GameCommand("fuzz", "Sends servers of its own made-up and damaged requests, and says what went wrong.")
{
    private readonly Option<int> runs = new("--runs") { Description = "How many servers", DefaultValueFactory = _ => 200 };
    private readonly Option<int> messages = new("--messages") { Description = "The messages for each", DefaultValueFactory = _ => 5000 };
    private readonly Option<int> firstSeed = new("--seed") { Description = "Starts with the run of that number" };
    private readonly Option<int> threads = new("--threads") { Description = "How many run at once", DefaultValueFactory = _ => Environment.ProcessorCount };

    protected override int Run(ParseResult arguments)
    {
        GameContent.Load();
        // Serves as a set that several threads fill at once; the values aren't read.
        var accepted = new ConcurrentDictionary<Type, bool>();
        var findings = SeededRuns.Run(arguments.GetValue(firstSeed), arguments.GetValue(runs), arguments.GetValue(threads),
            seed => RequestFuzzer.Run(seed, arguments.GetValue(messages), type => accepted[type] = true));

        Console.WriteLine($"\n\nNever accepted: {string.Join(", ", RequestFuzzer.RequestTypes.Except(accepted.Keys).Select(static type => type.Name))}");
        return Report(findings);
    }

    /// <returns>The program's exit code.</returns>
    public static int Report(string?[] findings)
    {
        // Findings with the same text before their first colon count as one kind, and only the
        // first is shown in full. "A: x" and "A: y" give one entry with a count of 2. Runs without
        // a finding are null, which OfType drops.
        foreach (var kind in findings.OfType<string>().GroupBy(static finding => finding.Split(':')[0]))
            Console.WriteLine($"\n--- in {kind.Count()} of the runs ---\n{kind.First()}");
        var found = findings.Count(static finding => finding is not null);
        Console.WriteLine($"\n{findings.Length} runs, {found} with a finding");
        return found == 0 ? 0 : 1;
    }
}
