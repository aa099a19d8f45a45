using Engine;

namespace ZarnGame.Client;

/// <summary>All recorded turns in a row: the left player's parts above, the right player's below.</summary>
public class ReplayPanelTimeLine : Component
{
    [Part] public ReplayTurnObject turnPattern = null!;

    [NotCopied] protected readonly List<ReplayTurnObject> turnObjectList = [];

    public void Init(ReplayTurnIndex turns, Action<int, int> jump) =>
        turnObjectList.Fill(turnPattern, [.. Enumerable.Range(1, turns.maxTurnPlayer0)], (view, turn) => view.Init(turn, turns, jump));

    public void RefreshArrow(int turn, int slot)
    {
        foreach (var view in turnObjectList) view.RefreshArrow(turn, slot);
    }
}
