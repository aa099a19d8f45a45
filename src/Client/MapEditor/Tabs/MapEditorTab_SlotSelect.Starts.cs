/*
 * Edits the map's start points through markers on the board. The markers are rebuilt from the
 * map's list after an addition or removal, so a marker's index is also its place in that list. The
 * dropdown offers the indices found on the selected cell, and its choice decides which marker is
 * highlighted and which start point the direction panel and the delete button change.
 */
using Engine;

namespace ZarnGame.Client;

public sealed partial class MapEditorTab_SlotSelect
{
    [Part] public Dropdown startPointsDropdown = null!;
    [Part] public Editor_DirectionPanel directionPanel = null!;

    /// <summary>A marker for each of the map's start points, in the same order, while this tab is open.</summary>
    [NotCopied] private readonly List<Editor_StartPointBeha> startPointsList = [];
    /// <summary>
    /// Null if no start point is chosen; it is reset with the markers, as it would otherwise refer
    /// to a destroyed one.
    /// </summary>
    [NotCopied] private Editor_StartPointBeha? currentSelect_StartPoint;

    public void OnDropDown_StartPointChange()
    {
        // The option's text is the index in the whole list, not the position in the dropdown. With
        // starts 1 and 3 on the cell, choosing "3" takes startPointsList[3]; a text that is no
        // number chooses none.
        currentSelect_StartPoint = int.TryParse(startPointsDropdown.Selected, out var index) ? startPointsList[index] : null;
        foreach (var marker in startPointsList) marker.SetHighlight(marker == currentSelect_StartPoint);

        var start = currentSelect_StartPoint != null ? currentSelect_StartPoint.data : null;
        // Must run before the highlighting below, since it clears the highlight of the buttons.
        // Only directions with a neighbouring slot are enabled, and null disables them all.
        directionPanel.ShowDirections(start != null && Slot is { } slot ? Map.GetSlotNeighbors(slot).Keys : null);
        directionPanel.highlightDirection(start?.startDirection ?? EDirection.Middle);
    }

    public void OnClick_AddNewStartPoint()
    {
        // A start needs a way to set off, so the first neighbour's direction is the default. A
        // cell may hold several starts.
        if (Slot is { } slot && Map.GetSlotNeighbors(slot) is { Count: > 0 } neighbors) Map.startPoints.Add(new(slot.x, slot.y, neighbors.Keys.First()));
        else Editor.Update_StateText(MapEditor.TextOf("NoNeighbour"));
        // The markers must be rebuilt first, because the dropdown is filled from them.
        refreshStartPoints();
        ListStartPoints(chooseLast: true);
    }

    public void OnClick_DeleteStartPoint()
    {
        if (currentSelect_StartPoint != null) Map.startPoints.Remove(currentSelect_StartPoint.data);
        refreshStartPoints();
        ListStartPoints(chooseLast: true);
    }

    private void OnClick_DirectionPanel_Direction(EDirection direction)
    {
        if (currentSelect_StartPoint == null) return;

        // The marker holds the same object as the map's list, so this changes the map as well.
        currentSelect_StartPoint.data.startDirection = direction;
        currentSelect_StartPoint.SetRotation(direction);
    }

    private void ListStartPoints(bool chooseLast)
    {
        var cell = Editor.currentSlot;
        var here = startPointsList.FindAll(marker => cell != null && (marker.data.x, marker.data.y) == (cell.x, cell.y));
        startPointsDropdown.SetOptions(here.ConvertAll(static marker => $"{marker.index}"));
        // New starts go to the end of the map's list, so the last option is the one just added.
        if (chooseLast && here.Count > 0) startPointsDropdown.Selected = startPointsDropdown.Options[^1];
        // Called directly, so that highlight and panel match the new options even if no choice was
        // made.
        OnDropDown_StartPointChange();
    }

    private void refreshStartPoints()
    {
        CleanAllStartPoints();
        Map.startPoints.ForEach(CreateOneStartPointBeha);
    }

    private void CleanAllStartPoints()
    {
        startPointsList.ForEach(static marker => Destroy(marker.Object));
        startPointsList.Clear();
        currentSelect_StartPoint = null;
    }

    private void CreateOneStartPointBeha(StartPointData start)
    {
        var marker = StaticDataGetter.Templates.Instantiate(nameof(Editor_StartPointBeha), Editor.stage)!.GetComponent<Editor_StartPointBeha>()!;
        // The count before adding is the place that this marker is about to take: 0 for the first
        // one.
        marker.SetData(startPointsList.Count, start);
        startPointsList.Add(marker);
    }
}
