/*
 * A click empties the cell by setting null; mere reselection changes nothing.
 */
namespace ZarnGame.Client;

public sealed class MapEditorTab_ClearSlot : MapEditorTabBase
{
    public override void OnClick_MapGridSlot(MapSlotBehavior view, bool shouldExecuteFunction)
    {
        if (shouldExecuteFunction) Editor.SetSlot(view, null);
    }
}
