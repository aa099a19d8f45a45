namespace ZarnGame.Client;

/// <summary>Where the turns, and each player's part of them, lie among a record's inputs.</summary>
public sealed class ReplayTurnIndex
{
    /// <summary>One for each input. Turn 0 is the set-up; a turn's own start belongs to slot 0.</summary>
    private readonly List<(int Turn, int Slot)> places = [];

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
            if (slot == 0) maxTurnPlayer0 = turn;
            else maxTurnPlayer1 = turn;
        }
    }

    public int maxTurnPlayer0 { get; }

    /// <summary>The last turn of any player but the first.</summary>
    public int maxTurnPlayer1 { get; }

    public int LastTurnOf(int slot) => slot == 0 ? maxTurnPlayer0 : maxTurnPlayer1;

    /// <summary>How many inputs come before this player's part of a turn.</summary>
    public int InputsBefore(int turn, int slot) => places.TakeWhile(place => place.CompareTo((turn, slot)) < 0).Count();
}
