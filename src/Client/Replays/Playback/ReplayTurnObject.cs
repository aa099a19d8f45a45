using Engine;

namespace ZarnGame.Client;

/// <summary>One turn of the timeline or of the turn list, with a button for each player.</summary>
public class ReplayTurnObject : Component
{
    [Part] public Text turnText = null!;
    /// <summary>By player index.</summary>
    [Part] public List<ReplaySideButton> sides = [];

    [NotCopied] private int turnIndex = -1;
    [NotCopied] private ReplayTurnIndex turns = null!;
    [NotCopied] private Action<int, int>? jump;

    /// <param name="onJump">Called with turn and player slot.</param>
    public void Init(int turn, ReplayTurnIndex recorded, Action<int, int> onJump)
    {
        turnIndex = turn;
        turns = recorded;
        jump = onJump;
        Object.Name = $"Turn{turn}";
        turnText.Content = $"{turn}";
    }

    public void RefreshArrow(int turn, int slot)
    {
        foreach (var (side, button) in sides.Index()) button.SetState(turnIndex <= turns.LastTurnOf(side), turn == turnIndex && side == slot);
    }

    public void OnClick_Side(int slot) => jump?.Invoke(turnIndex, slot);
}
