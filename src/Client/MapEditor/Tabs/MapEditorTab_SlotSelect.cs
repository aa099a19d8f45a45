/*
 * Shows the selected cell's effect in input fields and writes edits back into that effect.
 * Selecting a cell opens the panel that fits the effect's type, fills its fields and lists the
 * start points there. The input handlers go through Change, which checks the type, applies the
 * edit and shows the cell again. Edits go to the cell that is the editor's current one at that
 * moment.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The selected cell: the values of its effect. <c>.Starts</c> has the players who start on it.</summary>
public sealed partial class MapEditorTab_SlotSelect : MapEditorTabBase
{
    [Part] public Text slotInfo = null!;
    [Part] public SceneObject WonderSettingPanel = null!;
    [Part] public InputField inputWonderIndex = null!;
    [Part] public SceneObject PortalSettingPanel = null!;
    [Part] public InputField inputPortalXpos = null!;
    [Part] public InputField inputPortalYpos = null!;
    [Part] public SceneObject PreEffectGroupSettingPanel = null!;
    [Part] public Dropdown dropDownMainGroup = null!;
    [Part] public InputField inputSubGroup = null!;

    /// <summary>
    /// Null both if no cell is selected and if the selected cell has no slot.
    /// </summary>
    private MapGridSlot? Slot => Editor.currentSlot is { } view ? view.SlotData : null;

    public override void OnTabOpen()
    {
        base.OnTabOpen();
        // Closing the tab destroys the markers, so each opening builds them again. The group names
        // are read anew, too, because another tab can change them meanwhile.
        refreshStartPoints();
        dropDownMainGroup.SetOptions([.. Map.effectByGroup.Keys]);
    }

    public override void OnTabClose() => CleanAllStartPoints();

    /// <summary>
    /// Ignores shouldExecuteFunction: this tab only displays the cell, so a repeated selection
    /// serves to refresh the fields.
    /// </summary>
    public override void OnClick_MapGridSlot(MapSlotBehavior view, bool shouldExecuteFunction)
    {
        var effect = view.SlotData?.slotEffect;
        slotInfo.Content = $"({view.x}, {view.y})" + (effect == null ? "" : $" Effect : {effect.GetType().Name}");
        // A cell without slot or effect gives null, which fits none of the types and hides all
        // three panels.
        WonderSettingPanel.Active = effect is MapSlotEffect_Wonder;
        PortalSettingPanel.Active = effect is MapSlotEffect_Portal;
        PreEffectGroupSettingPanel.Active = effect is MapSlotEffect_PreEffect;
        switch (effect)
        {
            case MapSlotEffect_Wonder wonder: inputWonderIndex.Value = $"{wonder.linkWonderId}"; break;
            case MapSlotEffect_Portal portal:
                inputPortalXpos.Value = $"{portal.targetSlotX}";
                inputPortalYpos.Value = $"{portal.targetSlotY}";
                break;
            case MapSlotEffect_PreEffect drawn:
                dropDownMainGroup.Selected = drawn.mainGroupName;
                inputSubGroup.Value = drawn.subGroupName;
                break;
        }
        // Runs for cells without an effect as well, so starts of the cell selected before don't
        // stay listed.
        ListStartPoints(chooseLast: false);
    }

    /// <summary>
    /// The effect's field is passed by reference, so the typed number lands in the effect itself.
    /// The cell is shown again even if the text was no number.
    /// </summary>
    public void OnValueChange_WonderPanelIndex() => Change<MapSlotEffect_Wonder>(wonder => ReadInto(ref wonder.linkWonderId, inputWonderIndex));

    public void OnValueChange_PortalXPos() => Change<MapSlotEffect_Portal>(portal => ReadInto(ref portal.targetSlotX, inputPortalXpos));

    public void OnValueChange_PortalYPos() => Change<MapSlotEffect_Portal>(portal => ReadInto(ref portal.targetSlotY, inputPortalYpos));

    public void OnValueChange_PreEffectMainGroup() => Change<MapSlotEffect_PreEffect>(drawn => drawn.mainGroupName = dropDownMainGroup.Selected);

    public void OnValueChange_PreEffectSubGroup()
    {
        // Selecting a cell fills the field, too, and must not draw anew.
        if (Slot?.slotEffect is MapSlotEffect_PreEffect shown && shown.subGroupName == inputSubGroup.Value) return;
        Change<MapSlotEffect_PreEffect>(drawn => drawn.subGroupName = inputSubGroup.Value);
    }

    /// <summary>
    /// Needed only once, as the panel stays the same; it sends chosen directions to the start point
    /// selected at that time.
    /// </summary>
    protected override void init() => directionPanel.onChangeDirectionDelegate = OnClick_DirectionPanel_Direction;

    /// <summary>A text that is no integer leaves the value as it is.</summary>
    private static void ReadInto(ref int value, InputField input)
    {
        if (int.TryParse(input.Value, out var typed)) value = typed;
    }

    /// <summary>
    /// Does nothing unless the current cell's effect is a T, so a handler that runs while another
    /// kind of cell, or none, is selected changes nothing.
    /// </summary>
    private void Change<T>(Action<T> change) where T : MapSlotEffectBase
    {
        if (Slot?.slotEffect is not T effect) return;

        change(effect);
        // The group names decide what a drawn slot gets, so the draw is repeated after the edit
        // and before the cell is shown.
        if (effect is MapSlotEffect_PreEffect) Map.initPreSlot(null);
        // The current slot can't be null here, because the effect was read through it.
        Editor.ShowCell(Editor.currentSlot!);
    }
}
