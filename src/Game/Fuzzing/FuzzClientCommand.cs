/*
 * Runs many ClientFuzzer clients at once, each with its own seed, and passes their findings to
 * FuzzCommand.Report, which prints them and gives the exit code.
 */
using System.CommandLine;

namespace ZarnGame.Game;

internal sealed class FuzzClientCommand()
    : GameCommand("fuzz-client", "Gives clients damaged messages, links, replays and files to read, and says what went wrong.")
{
    private readonly Option<int> runs = new("--runs") { Description = "How many clients", DefaultValueFactory = _ => 100 };
    private readonly Option<int> rounds = new("--rounds") { Description = "Messages, links, replays and files in turn", DefaultValueFactory = _ => 40 };
    private readonly Option<int> firstSeed = new("--seed") { Description = "Starts with the run of that number" };
    private readonly Option<int> threads = new("--threads") { Description = "How many run at once", DefaultValueFactory = _ => Environment.ProcessorCount };

    protected override int Run(ParseResult arguments)
    {
        // Has to come first, because each run creates its context from GameContent.Tables.
        GameContent.Load();
        Engine.Log.ConsoleLevel = null;
        // For a single finding, --runs 1 with its seed and rounds repeats just that client.
        var findings = SeededRuns.Run(arguments.GetValue(firstSeed), arguments.GetValue(runs), arguments.GetValue(threads),
            seed => ClientFuzzer.Run(seed, arguments.GetValue(rounds)));
        return FuzzCommand.Report(findings);
    }
}
