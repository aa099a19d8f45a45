/*
 * Draws a season's bracket onto nodes that the template has already placed. InitOnce has to run
 * first, as it collects the nodes by tier and index and wires their clicks; SetData then fills
 * entrants, matches and the player's own mark. Redraw updates a single match and leaves the own
 * mark where it is.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A season's bracket. Its template places the nodes; clicks on them are handled in the other part of this class.</summary>
[NeedsRect]
public partial class KO_ScheduleObject : Component
{
    public KO_SingleImageData normalImageData = new();

    [Part] private KO_Schedule_YourObject youObject = null!;

    /// <summary>By tier and index.</summary>
    [NotCopied] private readonly SortedDictionary<(int Tier, int Index), KO_SingleScheduleObject> objTable = [];

    [NotCopied] private KnockoutForClientData clientData = new();

    public void InitOnce()
    {
        // A filled table means that the nodes are wired, so the call can be repeated on each
        // opening.
        if (objTable.Count > 0) return;
        foreach (var node in Object.GetComponentsInChildren<KO_SingleScheduleObject>(includeInactive: true))
        {
            // A negative tier or index keeps a node out of the table, and so without data or
            // clicks.
            if (node.tier < 0 || node.battleIndex < 0) continue;
            objTable[(node.tier, node.battleIndex)] = node;
            node.OnClickDelgate = OnClick_OneObject;
            node.imageDisplayData = normalImageData;
        }
        youObject.Object.Active = false;
    }

    public void SetData(KnockoutForClientData data)
    {
        clientData = data;
        foreach (var (position, participant) in data.participateTable)
        {
            if (GetObject(0, position) is { } node) node.SetPlayer(participant, closeShining: true);
        }
        data.GetAllFights().ForEach(fight => Redraw(fight, data));
        // Comes last because the mark copies the node's current rect, and the final's node
        // switches to another rect once its champion is drawn.
        RefreshPositionOfYourObject_ByPlayerKey(KnockoutUI.OwnKey);
    }

    public void Redraw(KnockoutFightDBEntity fight, KnockoutForClientData data)
    {
        // The parent match is passed along so that a winner who lost the next one can be shown as
        // beaten. Matches without a node are skipped.
        if (GetObject(fight.tier, fight.gameIndex) is { } node) node.SetMatch(fight, data.GetParentFight(fight.tier, fight.gameIndex), data);
    }

    public KO_SingleScheduleObject? GetObject(int tier, int index) => objTable.GetValueOrDefault((tier, index));

    public List<KO_SingleScheduleObject> GetAllObject() => [.. objTable.Values];

    /// <summary>How far the node's box stands above the bracket's middle.</summary>
    public float GetYPositionOfObject(KO_SingleScheduleObject node) =>
        Transform.InverseTransformPoint(node.GetItemPosition()).Y - Object.Rect.LocalRect.Min.Y - Object.Rect.Height / 2;

    /// <summary>Marks the highest match that the player has won, or else their place among the entrants.</summary>
    public void RefreshPositionOfYourObject_ByPlayerKey(string playerKey)
    {
        // The table is sorted by tier, then index, so the last hit is the highest one. A player
        // who won at tiers 1 and 2 but lost at tier 3 is marked at tier 2; one without a win is
        // found at tier 0, and a stranger to the season gets no mark.
        var node = GetAllObject().FindLast(node => playerKey == (node.tier == 0
            ? clientData.participateTable.GetValueOrDefault(node.battleIndex)?.playerKey
            : clientData.getFight(node.tier, node.battleIndex)?.GetWinnerKey()));
        youObject.Object.Active = node is not null;
        if (node is not null) youObject.TraceOnTargetRect(node.GetPlayerRectTransform());
    }
}
