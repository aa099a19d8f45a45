/*
 * Turns the course of seeded battles into short hashes that can be compared between two runs. The
 * public Print chooses the groups of battles, Fight builds and plays one between two named
 * players, and the private Print hashes the Describe text of each battle and then all those hashes
 * together. A line stays the same only if each battle gets the same inputs, actions and final
 * state, so whatever is random has to come from the seed.
 */
using System.Security.Cryptography;
using System.Text;
using Morvia.Game.Entity;
using ZarnGame;

/// <summary>
/// Hashes what happens in many battles of fixed seeds. A change that should only make the rules faster must leave every line as it was: run it before
/// and after.
/// </summary>
internal static class Fingerprints
{
    private const string Usual = nameof(AIDecisionMakerBaseV2);

    public static void Print()
    {
        var mixed = new RandomSetup { FavoursForks = true };
        Print("random battles", 2000, seed => RandomBattle.Play(seed, mixed.Make, static _ => { }));
        Print(Usual, 150, seed => Fight(seed, mixed, Usual, Usual));
        // Sorted by ordinal name, so that the lines come in the same order in each run and under
        // any culture. Types without a public parameterless constructor are left out.
        foreach (var type in typeof(AbstractAIDecisionMakerBaseClass).Assembly.GetTypes().OrderBy(static type => type.Name, StringComparer.Ordinal))
            if (!type.IsAbstract && type.IsSubclassOf(typeof(AbstractAIDecisionMakerBaseClass)) && type.GetConstructor([]) != null)
                Print(type.Name, 6, seed => Fight(seed, mixed, type.Name, Usual));
        var ladder = AI_PersonalityExcelManager.Instance.GetLadder();
        // Pairs the ladder from both ends: of 10 players, seed 0 sets the first against the last
        // and seed 9 the last against the first. With an odd count the middle one meets itself.
        Print("the ladder's players", ladder.Count, seed => Fight(seed, mixed, ladder[seed].personalityID, ladder[^(seed + 1)].personalityID));
    }

    private static ContestBattle Fight(int seed, RandomSetup setup, string first, string second)
    {
        // Assigned inside the delegate, so RunWith has to have run it by the time it returns.
        ContestBattle battle = null!;
        // The players of the tables draw their decks.
        RandomGenerator.RunWith(new SeededRandom(seed), () => battle = new ContestBattle(seed, setup.MakeWithoutBlessings, new(first), new(second)));
        battle.Play(seed, static (_, _) => { });
        return battle;
    }

    private static void Print(string name, int count, Func<int, HeadlessBattleController> play)
    {
        var hashes = new string[count];
        // Battles run on several threads, so play must not change anything it shares with other
        // seeds. Each hash goes to its seed's own slot, which keeps the joined text independent of
        // which battle ends first.
        Parallel.For(0, count, seed => hashes[seed] = Hash(Describe(play(seed))));
        Console.WriteLine($"{Hash(string.Concat(hashes))[..16]} {name}, {count} battles");
    }

    private static string Hash(string text) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text)));

    private static string Describe(HeadlessBattleController battle)
    {
        var text = new StringBuilder();
        foreach (var input in battle.pastPIAQueue)
        {
            var record = input.getRecord();
            text.AppendLine($"{record.className} {record.turn} {record.intParam1} {record.intParam2} {record.intParam3} {record.intParam4} " +
                $"{record.otherParam1} {record.otherParam2}");
        }
        foreach (var model in (ReadOnlySpan<BattleModel>)[battle.dataModel, battle.runtimeModel])
        {
            // The class name is part of the hash, so renaming an action's class changes the
            // fingerprint even if the rules stay the same.
            foreach (var action in model.allPastDA) text.AppendLine($"{action.turn} {action.GetType().Name} {action.GetDALog()}");
            foreach (var player in model.players)
                text.AppendLine($"{player} {player.currentDirection} {player.GetPlayerHandsString()} {player.GetPlayerBuffString()}");
            text.AppendLine(model.mapData.GetNPCLog());
        }
        return text.ToString();
    }
}
