using Engine;

namespace ZarnGame.Client;

// The tabs' hints, for their own buttons and summed up for the lobby.
public partial class UnionPanel
{
    /// <param name="forceRefreshAll">Includes the tab that is shown.</param>
    public void UpdateAllTabRedHint(bool forceRefreshAll)
    {
        foreach (var (type, panel) in panelTables)
        {
            if (forceRefreshAll || !panel.isShow) UpdateSingleTabRedHint(type);
        }
    }

    public void UpdateSingleTabRedHint(EUnionSubType type)
    {
        (bool isShown, string text, Sprite? sprite) = (false, "", null);
        if (panelTables.TryGetValue(type, out var panel)) panel.UpdateOwnHint(out isShown, out text, out sprite, out _);
        if (tabTable.TryGetValue(type, out var tab)) tab.UpdateRedHint(isShown, sprite, text);
    }

    /// <param name="totalNumber">The sum of the hints that are numbers.</param>
    /// <param name="spriteToShowMain">That of the first hint with the highest priority.</param>
    public bool AnyHintHasShow(out int totalNumber, out Sprite? spriteToShowMain)
    {
        totalNumber = 0;
        spriteToShowMain = null;
        int? highest = null;
        foreach (var panel in panelTables.Values)
        {
            panel.UpdateOwnHint(out bool isShown, out string text, out var sprite, out int priority);
            if (!isShown) continue;
            if (int.TryParse(text, out int number)) totalNumber += number;
            if (highest is null || priority > highest)
            {
                highest = priority;
                spriteToShowMain = sprite;
            }
        }
        return highest is not null;
    }
}
