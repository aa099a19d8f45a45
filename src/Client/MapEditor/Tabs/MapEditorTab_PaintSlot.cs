/*
 * Puts the effect chosen in the dropdown on the clicked cell. The options' labels are built by the
 * same method that finds the effect again, so the selected text is enough to create it.
 */
using Engine;

namespace ZarnGame.Client;

public sealed class MapEditorTab_PaintSlot : MapEditorTabBase
{
    [Part] public Dropdown slotEffectDropdown = null!;

    /// <summary>A new instance of the chosen effect.</summary>
    public MapSlotEffectBase currentMapSlotType => SlotEffectLabels.Create(slotEffectDropdown.Selected);

    public override void OnClick_MapGridSlot(MapSlotBehavior view, bool shouldExecuteFunction)
    {
        // Each read of the property makes a new effect, so two painted cells don't share one.
        if (shouldExecuteFunction) Editor.SetSlot(view, currentMapSlotType);
    }

    protected override void init() => slotEffectDropdown.SetOptions([.. MapSlotEffectGetter.Instance.mapTypeEffectsTable.Values.Select(SlotEffectLabels.Of)]);

    protected override void OnFrame() => MapEditor.KBInput_Num(slotEffectDropdown);
}
