/*
 * Keeps one view per recorded turn and reuses the views when it is set up again with the same
 * pattern. Init must come before RefreshArrow, which only reaches views that exist.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>All recorded turns in a row, each with a mark for every player's part.</summary>
public class ReplayPanelTimeLine : Component
{
    [Part] public ReplayTurnObject turnPattern = null!;

    /// <summary>For battles of more than two.</summary>
    [Part] public ReplayTurnObject partyPattern = null!;

    [NotCopied] protected readonly List<ReplayTurnObject> turnObjectList = [];

    [NotCopied] private ReplayTurnObject? shownPattern;

    public virtual void Init(ReplayTurnIndex turns, IReadOnlyList<PlayerBase> players, Action<int, int> jump)
    {
        var pattern = players.Count > 2 ? partyPattern : turnPattern;
        // Views made from the other pattern can't be reused, so they are destroyed and the list is
        // emptied before Fill.
        if (pattern != shownPattern)
        {
            foreach (var view in turnObjectList) Destroy(view.Object);
            turnObjectList.Clear();
            shownPattern = pattern;
        }
        // A maximum of 8 gives turns 1 to 8; 0 gives none.
        turnObjectList.Fill(pattern, [.. Enumerable.Range(1, turns.maxTurnPlayer0)], (view, turn) => view.Init(turn, turns, jump));
    }

    public void RefreshArrow(int turn, int slot)
    {
        foreach (var view in turnObjectList) view.RefreshArrow(turn, slot);
    }
}
