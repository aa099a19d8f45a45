/*
 * Turns the program's arguments into one immutable record that tells the caller what to do;
 * nothing is carried out here. Read goes through the arguments from left to right and replaces the
 * record with a changed copy for each option, so a repeated option overrides the earlier one.
 * Wrong input ends in a FormatException whose message is meant to be shown. Different tasks aren't
 * checked against each other, so several can be set at once.
 */
namespace ZarnGame;

/// <summary>What the player or developer asks the program to do.</summary>
public sealed record CommandLine
{
    /// <summary>
    /// Kept by hand beside the switch in Read: an option added there has to be described here too,
    /// since the message for unknown options sends people to this text.
    /// </summary>
    public const string Help = """
        ./run                              plays the game
        ./run --data FOLDER                keeps this player's files there: two players fit on one machine
        ./run --scene                      lists the scenes: single screens with made-up data
        ./run --scene NAME                 opens one; Page Down does its next step
        ./run --scene NAME --picture FILE  writes it as a PNG file, without a window
                      --step STEP          goes through the scene's steps up to this one first
        ./run check                        looks for mistakes in all of the content
        ./run simulate                     plays random battles until everything has acted in one
                      --battles N          plays that many
                      --seed N             starts with the battle of that number
                      --board N            plays on that row of the arena setting table
                      --players N          with 2 or 4 players
                      --ai NAME            lets that kind of computer player fight
                      --against NAME       this one, and says who wins how often
        """;

    /// <summary>
    /// Reading goes on after --help, so a wrong argument behind it still throws.
    /// </summary>
    public bool WantsHelp { get; private init; }

    public bool ChecksContent { get; private init; }

    /// <summary>None unless battles are simulated.</summary>
    public SimulateOptions? Simulates { get; private init; }

    /// <summary>None means the usual folder of this user.</summary>
    public string? DataFolder { get; private init; }

    /// <summary>
    /// Set by --scene without a name; Scene then stays null.
    /// </summary>
    public bool ListsScenes { get; private init; }

    public string? Scene { get; private init; }

    public string? Step { get; private init; }

    public string? Picture { get; private init; }

    /// <exception cref="FormatException">Says what is wrong, for the player.</exception>
    public static CommandLine Read(IReadOnlyList<string> arguments)
    {
        var read = new CommandLine();
        for (var i = 0; i < arguments.Count; i++)
        {
            var option = arguments[i];
            // The next argument is the value unless it starts with "-" or there is none. In
            // "simulate --seed 7", simulate therefore gets null and --seed gets "7", while a
            // negative number is never taken as a value.
            var value = i + 1 < arguments.Count && !arguments[i + 1].StartsWith('-') ? arguments[i + 1] : null;
            if (value is not null) i++;
            // The options of a simulation match only once "simulate" has been read, because they
            // change the Simulates that it creates; a second "simulate" starts again from the
            // defaults. What fits no case, such as --players 3 or "check" with a value, ends in
            // the last one and is reported by the option's name.
            read = (option, value) switch
            {
                ("--help" or "-h", null) => read with { WantsHelp = true },
                ("check", null) => read with { ChecksContent = true },
                ("simulate", null) => read with { Simulates = new() },
                ("--battles", not null) when read.Simulates is { } options => read with { Simulates = options with { Battles = Number(option, value) } },
                ("--seed", not null) when read.Simulates is { } options => read with { Simulates = options with { Seed = Number(option, value) } },
                ("--board", not null) when read.Simulates is { } options => read with { Simulates = options with { Board = Number(option, value) } },
                ("--players", "2" or "4") when read.Simulates is { } options => read with { Simulates = options with { Players = Number(option, value) } },
                ("--ai", not null) when read.Simulates is { } options => read with { Simulates = options with { Ai = value } },
                ("--against", not null) when read.Simulates is { } options => read with { Simulates = options with { Against = value } },
                ("--data", not null) => read with { DataFolder = value },
                ("--scene", null) => read with { ListsScenes = true },
                ("--scene", _) => read with { Scene = value },
                ("--step", not null) => read with { Step = value },
                ("--picture", not null) => read with { Picture = value },
                ("--data" or "--step" or "--picture", null) => throw new FormatException($"{option} needs a value"),
                _ => throw new FormatException($"'{option}' is not known. ./run --help lists what is."),
            };
        }
        // Checked after the loop, so that --step and --picture may stand before --scene. A --scene
        // without a name isn't enough.
        if (read.Scene is null && (read.Step ?? read.Picture) is not null) throw new FormatException("--step and --picture need a --scene");
        return read;
    }

    /// <summary>
    /// Zero passes; text, fractions and numbers too large for an int throw.
    /// </summary>
    private static int Number(string option, string value) =>
        int.TryParse(value, out var number) && number >= 0 ? number : throw new FormatException($"{option} needs a number");
}
