namespace ZarnGame.Client;

/// <summary>Where the turns, and each player's part of them, lie among a record's inputs.</summary>
public sealed class ReplayTurnIndex
{
    /// <summary>One for each input. Turn 0 is the set-up; a turn's own start belongs to slot 0.</summary>
    private readonly List<(int Turn, int Slot)> places = [];

    /// <summary>By slot.</summary>
    private readonly Dictionary<int, int> lastTurns = [];

    public ReplayTurnIndex(IEnumerable<PlayerInputActionBase> inputs)
    {
        var (turn, slot) = (0, 0);
        foreach (var input in inputs)
        {
            if (input is StartTurnPIAction)
            {
                turn = turn + 1;
                slot = 0;
            }
            else if (input is PlayerStartTurnPIAction) slot = input.playerIndex;
            places.Add((turn, slot));
            lastTurns[slot] = turn;
        }
    }

    /// <summary>The last turn of all, since each one's start counts as the first player's.</summary>
    public int maxTurnPlayer0 => LastTurnOf(0);

    /// <returns>0 if the player never had one.</returns>
    public int LastTurnOf(int slot) => lastTurns.GetValueOrDefault(slot);

    /// <summary>How many inputs come before this player's part of a turn.</summary>
    public int InputsBefore(int turn, int slot) => places.TakeWhile(place => place.CompareTo((turn, slot)) < 0).Count();
}
