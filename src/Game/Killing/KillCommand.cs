/*
 * Plays two parts, told apart by the hidden option. Without it, each seed goes through SeededRuns
 * to KillRun, and the witnesses that come back are added up; one fault among them makes the exit
 * code 1. KillRun starts this same command with the option, and that process plays as a KillVictim
 * on the given folder.
 */
using System.CommandLine;

namespace ZarnGame.Game;

internal sealed class KillCommand() : GameCommand("kill", "Kills servers of its own in the middle of purchases, chests and battles, and says what was lost.")
{
    private readonly Option<int> runs = new("--runs") { Description = "How many data folders", DefaultValueFactory = _ => 20 };
    private readonly Option<int> kills = new("--kills") { Description = "How often the server of each is killed", DefaultValueFactory = _ => 10 };
    private readonly Option<int> firstSeed = new("--seed") { Description = "Starts with the run of that number" };
    private readonly Option<int> threads = new("--threads") { Description = "How many run at once", DefaultValueFactory = _ => Environment.ProcessorCount };

    /// <summary>For the processes that this command starts.</summary>
    private readonly Option<string> victim = new(KillRun.VictimOption) { Hidden = true };

    protected override int Run(ParseResult arguments)
    {
        // Here the seed stands for one start of a run, since KillRun passes seed * 1000 + start:
        // the third start of run 3 gets 3002.
        if (arguments.GetValue(victim) is { } folder)
        {
            new KillVictim(folder, arguments.GetValue(firstSeed)).PlayUntilKilled();
            return 0;
        }
        var count = arguments.GetValue(kills);
        if (count < 1) throw new FormatException("The numbers must be positive");
        var results = SeededRuns.Run(arguments.GetValue(firstSeed), arguments.GetValue(runs), arguments.GetValue(threads), seed => KillRun.Run(seed, count));
        Console.WriteLine($"\n{results.Sum(static result => result.Kills)} kills; {results.Sum(static result => result.Purchases)} purchases, " +
            $"{results.Sum(static result => result.Chests)} chests and {results.Sum(static result => result.Battles)} battles were finished between them, " +
            $"{results.Sum(static result => result.Resumed)} battles resumed");
        // OfType drops the null of each run without a fault, so an empty list means success.
        var faults = results.Select(static result => result.Fault).OfType<string>().ToList();
        faults.ForEach(static fault => Console.WriteLine($"\n{fault}"));
        return faults.Count == 0 ? 0 : 1;
    }
}
