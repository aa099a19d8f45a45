using System.Diagnostics;

namespace ZarnGame;

/// <summary>Which battles to simulate.</summary>
/// <param name="Battles">None goes on until everything has acted that can.</param>
/// <param name="Ai">With it two kinds of computer players fight each other.</param>
public sealed record SimulateOptions(
    int? Battles = null, int Seed = 0, int? Board = null, int? Players = null, string? Ai = null, string Against = "Random");

/// <summary>"simulate": plays whole battles of random legal play and says what happened in them.</summary>
internal static class SimulateCommand
{
    private const int BattlesAtOnce = 500;
    private const int BattlesOfAContest = 200;
    private const int NamesInALine = 8;

    private static readonly TimeSpan ProgressEvery = TimeSpan.FromSeconds(5);

    /// <returns>The program's exit code</returns>
    public static int Run(SimulateOptions options)
    {
        GameContent.Load();
        // What goes wrong is told once, at the end.
        MorviaLogger.m_errorLogger = static _ => { };
        var setup = new RandomSetup(options.Board, options.Players);
        Try(setup);
        if (options.Ai != null) return RunContest(setup, options);
        var batch = new SimulationBatch(setup);
        var report = ProgressOf(batch, showsUnseen: options.Battles == null);
        if (options.Battles is { } count) batch.Run(options.Seed, count, report);
        else
            for (int seed = options.Seed; batch.Fault == null && SimulationGoal.Unseen(batch.Tally).Count > 0; seed += BattlesAtOnce)
                batch.Run(seed, BattlesAtOnce, report);

        Console.WriteLine(batch.Summary());
        if (batch.Fault is not { } fault) return 0;
        Console.Error.WriteLine($"\n{fault}\n\nTo repeat it: ./run simulate --battles 1 --seed {fault.Seed}{SetupOf(options)}");
        return 1;
    }

    private static int RunContest(RandomSetup setup, SimulateOptions options)
    {
        var contest = new Contest(setup, Find(options.Ai!), Find(options.Against));
        contest.Run(options.Seed, options.Battles ?? BattlesOfAContest);
        Console.WriteLine(contest.Summary());
        return 0;
    }

    private static Contestant Find(string name)
    {
        try { return new Contestant(name); }
        catch (ArgumentException reason) { throw new FormatException(reason.Message); }
    }

    private static void Try(RandomSetup setup)
    {
        try { setup.Make(); }
        catch (ArgumentException reason) { throw new FormatException(reason.Message); }
    }

    private static Action ProgressOf(SimulationBatch batch, bool showsUnseen)
    {
        var time = Stopwatch.StartNew();
        var next = ProgressEvery;
        return () =>
        {
            if (time.Elapsed < next) return;
            next += ProgressEvery;
            var unseen = showsUnseen ? SimulationGoal.Unseen(batch.Tally) : [];
            Console.Error.WriteLine(
                $"{batch.Battles} battles, {batch.Battles / time.Elapsed.TotalSeconds:0} a second" +
                (unseen.Count == 0 ? "" : $"; {unseen.Count} still to act, such as {string.Join(", ", unseen.Take(NamesInALine))}"));
        };
    }

    private static string SetupOf(SimulateOptions options) =>
        (options.Board is { } board ? $" --board {board}" : "") + (options.Players is { } players ? $" --players {players}" : "");
}
