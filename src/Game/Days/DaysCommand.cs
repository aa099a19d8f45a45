/*
 * Runs one or more simulated players and prints a report for each. Run loads the game's content
 * before any player starts, hands the seeds to SeededRuns, which calls DailyPlayer.Run for each,
 * and prints once all reports are in. The players share only the progress counter here.
 */
using System.CommandLine;

namespace ZarnGame.Game;

internal sealed class DaysCommand() : GameCommand("days", "Plays half an hour a day for months, and says what was gained, spent and met.")
{
    private readonly Option<int> days = new("--days") { Description = "How many days", DefaultValueFactory = _ => 90 };
    private readonly Option<DateTime> start = new("--from") { Description = "The first day", DefaultValueFactory = _ => TestServer.DefaultStart };
    private readonly Option<int> runs = new("--runs") { Description = "How many players", DefaultValueFactory = _ => 1 };
    private readonly Option<int> firstSeed = new("--seed") { Description = "Starts with the player of that number" };
    private readonly Option<int> ahead = new("--ahead") { Description = "How many days the clock is ahead on the second evening, or behind if negative" };
    private readonly Option<int> threads = new("--threads") { Description = "How many play at once", DefaultValueFactory = _ => Environment.ProcessorCount };

    protected override int Run(ParseResult arguments)
    {
        var (count, from, done) = (arguments.GetValue(days), arguments.GetValue(start), 0);
        if (count < 1) throw new FormatException("The numbers must be positive");
        GameContent.Load();
        // Serves the progress display only. A player stopped by a fault skips the remaining days,
        // so the count can end below it.
        var total = count * arguments.GetValue(runs);
        var reports = SeededRuns.Run(arguments.GetValue(firstSeed), arguments.GetValue(runs), arguments.GetValue(threads),
            seed => DailyPlayer.Run(seed, from, count, wrongDays: arguments.GetValue(ahead), onDay: ShowProgress));
        foreach (var report in reports) Console.WriteLine($"\n{report}");
        // The exit code is 1 if any player had a fault, so scripts can tell.
        return reports.All(static report => report.Faults.Count == 0) ? 0 : 1;

        // Players on several threads call this, hence the interlocked count. It writes to the
        // error stream, so redirected reports stay free of it, and \r overwrites the same line.
        void ShowProgress() => Console.Error.Write($"\r{Interlocked.Increment(ref done)} of {total} days ");
    }
}
