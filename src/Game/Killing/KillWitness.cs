/*
 * Compares what successive processes on one data folder tell, line by line. KillRun calls
 * BeginStart before it reads a new process, then gives each line to Hear, which picks the check by
 * the first word and throws a TestFault on a contradiction. Wallet, battle count and inputs
 * outlast a restart, while the flags of the start are set anew. Until the ready line, the checks
 * also accept what a kill may have cut short.
 */
using System.Globalization;

namespace ZarnGame.Game;

/// <summary>
/// Remembers what a <see cref="KillVictim"/> has told before it was killed. After the restart all of it must be there, and an action that was cut
/// short is either done once or not at all.
/// </summary>
public sealed class KillWitness
{
    private const int WordsKept = 12;

    private readonly Dictionary<(int Room, int Index), string> inputs = [];
    private string? wallet;
    /// <summary>
    /// What the wallet must be after the announced action; the same as the last wallet when none is
    /// pending.
    /// </summary>
    private string? expected;
    private int room;
    private int battles;
    private bool isStarting;
    private bool isInRoom;

    public int Kills { get; internal set; }

    public int Purchases { get; private set; }

    public int Chests { get; private set; }

    public int Battles => battles;

    /// <summary>Battles that went on after a restart.</summary>
    public int Resumed { get; private set; }

    /// <summary><c>null</c> if nothing was lost.</summary>
    public string? Fault { get; internal set; }

    internal Queue<string> LastWords { get; } = new();

    internal void BeginStart()
    {
        isStarting = true;
        isInRoom = false;
    }

    internal void Hear(string line)
    {
        // Kept before it is checked, so that a line that causes a fault is among the last words.
        LastWords.Enqueue(line);
        if (LastWords.Count > WordsKept) LastWords.Dequeue();
        var words = line.Split(' ', 2);
        switch (words[0])
        {
            case "buy" or "find" or "open":
                expected = words[1];
                if (words[0] == "buy") Purchases++;
                if (words[0] == "open") Chests++;
                break;
            case "wallet":
                HearWallet(words[1]);
                break;
            case "resumed":
                HearResumed(Number(words[1].Split(' ')[0]), Number(words[1].Split(' ')[1]));
                break;
            case "input":
                HearInput(words[1].Split(' ', 3));
                break;
            case "battles":
                HearBattles(Number(words[1]));
                break;
            case KillVictim.Ready:
                isStarting = false;
                break;
            default:
                throw new TestFault($"The server's process has printed: {line}");
        }
    }

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    private void HearWallet(string now)
    {
        // Killed after "buy", a victim may return with the old wallet or the expected one. Once it
        // is ready, only the expected one will do. The very first wallet has nothing to be
        // compared with.
        var mayBeUndone = isStarting && now == wallet;
        if (wallet is not null && now != expected && !mayBeUndone)
            throw new TestFault($"The player had {wallet}, or {expected} after a last action, but has {now}");
        wallet = now;
        expected = now;
    }

    private void HearResumed(int resumedRoom, int count)
    {
        // More inputs than known are fine, since the kill may have come before they were told.
        var known = inputs.Keys.Count(key => key.Room == resumedRoom);
        if (count < known) throw new TestFault($"{known} inputs of the battle {resumedRoom} were told, but only {count} are left");
        isInRoom = true;
        Resumed = Resumed + 1;
    }

    private void HearInput(string[] words)
    {
        room = Number(words[0]);
        var key = (room, Number(words[1]));
        // A restarted victim tells a resumed battle from input 0 again, so known inputs return and
        // must be the same.
        if (inputs.TryGetValue(key, out string? before) && before != words[2]) throw new TestFault($"Input {key} was \"{before}\", but is \"{words[2]}\"");
        inputs[key] = words[2];
    }

    /// <summary>A battle may have ended before its player was told, but it counts once.</summary>
    private void HearBattles(int now)
    {
        // With 4 counted, a start may tell 4, or 5 if no battle was resumed; a ready victim must
        // tell 5.
        var hasEndedUnseen = isStarting && !isInRoom && now == battles + 1;
        if (now != battles + (isStarting ? 0 : 1) && !hasEndedUnseen) throw new TestFault($"{battles} battles were counted, but now {now}");
        battles = now;
    }
}
