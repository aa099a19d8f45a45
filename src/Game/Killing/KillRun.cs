using System.Diagnostics;

namespace ZarnGame.Game;

/// <summary>Starts a <see cref="KillVictim"/> on one data folder again and again, and kills it at random moments.</summary>
public static class KillRun
{
    internal const string VictimOption = "--victim";

    /// <summary>About half a battle, with the purchases and chests between its turns.</summary>
    private const int MostLinesHeard = 200;

    /// <summary>About the time from one line to the next.</summary>
    private const int MostMillisecondsAfterALine = 20;

    /// <summary>One in so many is killed while it still starts.</summary>
    private const int StartsBetweenEarlyKills = 5;

    private const int MostMillisecondsOfAStart = 4000;

    public static KillWitness Run(int seed, int kills)
    {
        var folder = Directory.CreateTempSubdirectory("tolvane-kill-");
        var (witness, random) = (new KillWitness(), new SeededRandom(seed));
        try
        {
            // The last start is only there to look at what the last kill has left.
            for (var start = 0; start <= kills; start++)
            {
                var isEarly = start % StartsBetweenEarlyKills == StartsBetweenEarlyKills - 1 && start < kills;
                using var victim = Start(folder.FullName, seed * 1000 + start);
                if (isEarly) KillAfter(victim, random.Next(MostMillisecondsOfAStart));
                Listen(victim, witness, start < kills ? random.Next(MostLinesHeard) : 0, random.Next(MostMillisecondsAfterALine), isEarly);
                if (start < kills) witness.Kills++;
            }
        }
        catch (TestFault fault)
        {
            var lastWords = string.Join('\n', witness.LastWords);
            witness.Fault = $"{fault.Message}\nIts last words:\n{lastWords}\nTo repeat it: ./run kill --runs 1 --seed {seed} --kills {kills}";
        }
        finally
        {
            folder.Delete(recursive: true);
        }
        return witness;
    }

    /// <summary>Kills the victim some time after it has told that many lines beyond its start.</summary>
    private static void Listen(Process victim, KillWitness witness, int lines, int milliseconds, bool mayEndEarly)
    {
        var errors = victim.StandardError.ReadToEndAsync();
        var isReady = false;
        witness.BeginStart();
        try
        {
            while (victim.StandardOutput.ReadLine() is { } line)
            {
                witness.Hear(line);
                isReady |= line.StartsWith(KillVictim.Ready, StringComparison.Ordinal);
                if (isReady && lines-- == 0) KillAfter(victim, milliseconds);
            }
        }
        finally
        {
            victim.Kill();
            victim.WaitForExit();
        }
        var complaint = errors.GetAwaiter().GetResult();
        if (complaint != "" || (!isReady && !mayEndEarly)) throw new TestFault($"The server's process ended by itself: {complaint}");
    }

    private static void KillAfter(Process victim, int milliseconds) => Task.Run(async () =>
    {
        await Task.Delay(milliseconds);
        try
        {
            victim.Kill();
        }
        catch (InvalidOperationException)
        {
            // It has been killed already.
        }
    });

    private static Process Start(string folder, int seed)
    {
        var (program, game) = (Environment.ProcessPath!, typeof(KillRun).Assembly);
        var isGame = Path.GetFileNameWithoutExtension(program) == game.GetName().Name;
        var start = new ProcessStartInfo(isGame ? program : "dotnet") { RedirectStandardOutput = true, RedirectStandardError = true };
        // Started by the runtime or by the tests, the game runs as an argument of the runtime.
        if (!isGame) start.ArgumentList.Add(game.Location);
        foreach (var argument in (string[])["kill", VictimOption, folder, "--seed", $"{seed}"]) start.ArgumentList.Add(argument);
        // A killed process can't clear up, so its temporary files must lie where this one deletes them.
        start.Environment["TMPDIR"] = folder;
        return Process.Start(start)!;
    }
}
