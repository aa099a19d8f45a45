/*
 * Plays many random battles without a picture and reports on them. The command line is packed into
 * a SimulateOptions, and Run picks one of four modes from it: a survey, a census of unused skills,
 * a contest between two computer players, or a plain batch that looks for faults. The modes are
 * tried in that order, so --survey wins over --skills, and --skills over --ai. Each mode has its
 * own number of battles when --battles is missing. Results go to standard output, progress and
 * faults to standard error, and some modes report through the exit code.
 */
using System.CommandLine;
using System.Diagnostics;

namespace ZarnGame.Game;

internal sealed class SimulateCommand() : GameCommand("simulate", "Plays whole battles of random legal play and says what happened in them.")
{
    /// <summary>
    /// The size of one round when no number is given; after each round Run looks whether anything
    /// is still to act.
    /// </summary>
    private const int BattlesAtOnce = 500;
    private const int BattlesOfAContest = 200;
    private const int BattlesOfASurvey = 2000;
    private const int BattlesOfALadder = 6000;
    private const int BattlesOfAClimb = 12000;
    private const int BattlesOfAllCards = 40000;
    private const int BattlesOfAllHeroes = 8000;
    private const int DuelsOfASwap = 4000;
    private const int MostBattlesOfABoard = 4000;
    private const int BattlesOfEachParty = 200;
    private const int BattlesOfEachFight = 100;
    private const int BattlesForASkill = 40;
    private const int NamesInALine = 8;

    private static readonly TimeSpan ProgressEvery = TimeSpan.FromSeconds(5);

    /// <summary>
    /// Null is kept apart from a number, because without --battles each mode chooses its own amount
    /// and the plain batch has no fixed end.
    /// </summary>
    private readonly Option<int?> battles = Number("--battles", "Plays that many; without it, until everything has acted in one");
    private readonly Option<int?> firstSeed = Number("--seed", "Starts with the battle of that number");
    private readonly Option<int?> board = Number("--board", "Plays on that row of the arena setting table");
    private readonly Option<int?> players = new Option<int?>("--players")
    {
        Description = "How many play; with --survey decks, searches only for their decks",
    }.AcceptOnlyFromAmong("2", "4");

    /// <summary>
    /// Its presence alone turns a plain run into a contest; --against matters only then.
    /// </summary>
    private readonly Option<string> ai = new("--ai")
    {
        Description = "Lets that kind of computer player fight, and says who wins how often; with --survey decks or starter, it plays the decks",
    };

    private readonly Option<string> against = new("--against") { Description = "Its opponent", DefaultValueFactory = _ => "Random" };
    private readonly Option<bool> skills = new("--skills") { Description = "Names the skills of heroes that the player of --ai never uses" };
    private readonly Option<string> survey = new Option<string>("--survey") { Description = "Plays duels like the ladder's and prints the figures for tuning" }
        .AcceptOnlyFromAmong(
            "endings", "heroes", "ladder", "climb", "blessings", "cards", "swaps", "decks", "boards", "parties", "deaths", "fights", "starter");
    private readonly Option<int[]> cards = new("--cards")
    {
        Description = "The ids of the cards that --survey cards or swaps measures, or of a whole deck for --survey decks or starter; a hero may come first",
        HelpName = "id", AllowMultipleArgumentsPerToken = true,
    };

    private readonly Option<string> fights = new("--fights")
    {
        Description = "A part of the names of the fights that --survey fights plays; without it, all", HelpName = "name", DefaultValueFactory = _ => "",
    };

    protected override int Run(ParseResult arguments) => Run(new SimulateOptions(
        arguments.GetValue(battles), arguments.GetValue(firstSeed) ?? 0, arguments.GetValue(board), arguments.GetValue(players),
        arguments.GetValue(ai), arguments.GetRequiredValue(against), arguments.GetValue(skills), arguments.GetValue(survey), arguments.GetValue(cards) ?? [],
        arguments.GetRequiredValue(fights)));

    /// <summary>
    /// Makes an option for a number that can't be negative. The validator looks at the typed text,
    /// so --seed -5 is answered with "--seed can't be negative".
    /// </summary>
    private static Option<int?> Number(string name, string description)
    {
        var option = new Option<int?>(name) { Description = description, HelpName = "n" };
        option.Validators.Add(result =>
        {
            if (result.Tokens.Any(token => token.Value.StartsWith('-'))) result.AddError($"{name} can't be negative");
        });
        return option;
    }

    /// <summary>
    /// The content has to be loaded before the setup is made. Surveys leave before the setup is
    /// tried; the other three modes share it.
    /// </summary>
    private static int Run(SimulateOptions options)
    {
        GameContent.Load();
        // What goes wrong is told once, at the end.
        MorviaLogger.m_errorLogger = static _ => { };
        var setup = new RandomSetup(options.Board, options.Players) { FavoursForks = true };
        if (options.Survey != null) return RunSurvey(options);
        // Makes one setup and drops it, so that a wrong board or number of players is reported
        // before any battle starts.
        Try(setup);
        // Comes before the test for --ai, as the census needs --ai too and would otherwise be
        // taken for a contest.
        if (options.CountsSkills) return RunSkillCensus(setup, options);
        if (options.Ai != null) return RunContest(setup, options);
        var batch = new SimulationBatch(setup);
        var report = ProgressOf(batch, showsUnseen: options.Battles == null);
        // With --battles, one call plays them all. Otherwise rounds of 500 follow each other with
        // seeds that don't overlap, such as 0, 500 and 1000, until a round finds a fault or
        // nothing is left unseen.
        if (options.Battles is { } count) batch.Run(options.Seed, count, report);
        else
            for (var seed = options.Seed; batch.Fault == null && SimulationGoal.Unseen(batch.Tally).Count > 0; seed += BattlesAtOnce)
                batch.Run(seed, BattlesAtOnce, report);

        // Printed even after a fault, so the battles played so far still count for something.
        Console.WriteLine(batch.Summary());
        if (batch.Fault is not { } fault) return 0;
        // Seeds number the battles, so the faulty one can be played alone: its seed, one battle,
        // and the same board and players.
        Console.Error.WriteLine($"\n{fault}\n\nTo repeat it: ./run simulate --battles 1 --seed {fault.Seed}{SetupOf(options)}");
        return 1;
    }

    /// <summary>
    /// Both names are looked up before the first battle, so a wrong one costs no time.
    /// </summary>
    private static int RunContest(RandomSetup setup, SimulateOptions options)
    {
        var contest = new Contest(setup, Find(options.Ai!), Find(options.Against));
        contest.Run(options.Seed, options.Battles ?? BattlesOfAContest);
        Console.WriteLine(contest.Summary());
        return 0;
    }

    /// <summary>
    /// Turns the name of a survey into lines of text. The variable count serves the surveys that
    /// share the common default; the others bring their own. Only "decks" receives --battles as it
    /// is, null included.
    /// </summary>
    private static int RunSurvey(SimulateOptions options)
    {
        var count = options.Battles ?? BattlesOfASurvey;
        // The parser lets through only the listed names, so the last arm stands for "endings".
        // Surveys that return a single text are wrapped in a list to fit the loop below.
        IEnumerable<string> lines = options.Survey switch
        {
            "heroes" => HeroSurvey.Run(options.Seed, options.Battles ?? BattlesOfAllHeroes),
            "ladder" => [LadderSurvey.Run(options.Seed, options.Battles ?? BattlesOfALadder)],
            "blessings" => BlessingSurvey.Run(options.Seed, count),
            "cards" => CardSurvey.Run(options.Seed, options.Battles ?? BattlesOfAllCards, options.Cards),
            "swaps" => CardSurvey.RunDirectly(options.Seed, options.Battles ?? DuelsOfASwap, options.Cards),
            "decks" => DeckSurvey.Run(options.Seed, options.Battles, options.Players, options.Ai, options.Cards),
            "boards" => BoardSurvey.Run(options.Seed, options.Battles ?? MostBattlesOfABoard, options.Board),
            "climb" => [ClimbSurvey.Run(options.Seed, options.Battles ?? BattlesOfAClimb)],
            "deaths" => DeathSurvey.Run(options.Seed, count),
            "fights" => FightSurvey.Run(options.Fights, options.Seed, options.Battles ?? BattlesOfEachFight),
            "starter" => StarterSurvey.Run(options.Seed, count, options.Ai, options.Cards),
            "parties" => PartySurvey.Run(options.Seed, options.Battles ?? BattlesOfEachParty),
            _ => [BalanceSurvey.Endings(options.Seed, count)],
        };
        foreach (var line in lines) Console.WriteLine(line);
        return 0;
    }

    /// <summary>
    /// Names the skills that the player of --ai did not use. Exit code 1 means there are some, so a
    /// script can use this as a check.
    /// </summary>
    private static int RunSkillCensus(RandomSetup setup, SimulateOptions options)
    {
        // Find is called for its check as much as for the name: an unknown player ends here with a
        // message.
        var name = Find(options.Ai ?? throw new FormatException("--skills needs --ai")).Name;
        var unused = SkillCensus.FindUnused(name, setup, options.Seed, options.Battles ?? BattlesForASkill);
        Console.WriteLine(unused.Count == 0 ? $"{name} uses all {SkillCensus.Skills().Count} skills." : $"{name} never uses {string.Join(", ", unused)}");
        return unused.Count == 0 ? 0 : 1;
    }

    /// <summary>
    /// Program reports a FormatException as a plain message but does not catch an
    /// ArgumentException, so a mistyped name is translated here. Try does the same for the setup.
    /// </summary>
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

    /// <summary>
    /// Returns the report that the batch calls as it goes on. The closure keeps the clock and the
    /// time of the next line, so each batch needs a report of its own.
    /// </summary>
    private static Action ProgressOf(SimulationBatch batch, bool showsUnseen)
    {
        var time = Stopwatch.StartNew();
        var next = ProgressEvery;
        return () =>
        {
            if (time.Elapsed < next) return;
            // Moves on by a fixed step and not from the present moment: if the first call comes
            // after 12 seconds, next becomes 10, the following call prints again, and next becomes
            // 15.
            next += ProgressEvery;
            // With a fixed number of battles nothing waits for the unseen, so the list stays empty
            // and its part of the line is left out.
            var unseen = showsUnseen ? SimulationGoal.Unseen(batch.Tally) : [];
            Console.Error.WriteLine(
                $"{batch.Battles} battles, {batch.Battles / time.Elapsed.TotalSeconds:0} a second" +
                (unseen.Count == 0 ? "" : $"; {unseen.Count} still to act, such as {string.Join(", ", unseen.Take(NamesInALine))}"));
        };
    }

    /// <summary>
    /// Gives back only the options that were set, each with a space in front: board 3 with 4
    /// players becomes " --board 3 --players 4", and neither gives nothing.
    /// </summary>
    private static string SetupOf(SimulateOptions options) =>
        (options.Board is { } board ? $" --board {board}" : "") + (options.Players is { } players ? $" --players {players}" : "");

    /// <summary>
    /// Null means that the option was not given. Seed, Against, Cards and Fights have their
    /// defaults filled in already; the number of battles is left to each mode.
    /// </summary>
    private sealed record SimulateOptions(
        int? Battles, int Seed, int? Board, int? Players, string? Ai, string Against, bool CountsSkills, string? Survey, int[] Cards, string Fights);
}
