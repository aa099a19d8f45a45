/*
 * Keeps three things in step: the map's list of starting NPCs, their figures in the editor's scene
 * and the rows shown here. Adding writes to the data, the scene and the rows in turn, while
 * deleting goes by coordinates and then rebuilds the rows from the map. This tab adds an NPC only
 * to a cell that has none.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The NPCs that stand on the board when a battle starts.</summary>
public sealed class MapEditorTab_NPCSetting : MapEditorTabBase
{
    [Part] public Dropdown newNPCDropDown = null!;
    [Part] public Editor_NPCObjectUI npcUIPrefab = null!;

    [NotCopied] private readonly List<Editor_NPCObjectUI> npcUITable = [];

    public override void OnTabOpen()
    {
        base.OnTabOpen();
        refreshAllNPCUI();
    }

    public void OnClick_NewNPC()
    {
        // Needs a selected cell that has slot data, because the new NPC takes its coordinates from
        // there.
        if (Editor.currentSlot is not { SlotData: { } slot }) Editor.Update_StateText(MapEditor.TextOf("NowTile"));
        else if (Map.originNPCs.Exists(start => start.x == slot.x && start.y == slot.y)) Editor.Update_StateText(MapEditor.TextOf("HasNPC"));
        else
        {
            var start = new StartNPCData(slot.x, slot.y, newNPCDropDown.Selected, LowestLevelOf(newNPCDropDown.Selected));
            Editor.Data_AddStartNPC(start);
            Editor.Scene_AddStartNPC(start);
            AddNPCUI(start);
        }
    }

    /// <summary>
    /// The options are the bare IDs, so the selected text serves directly as the key for the lookup
    /// and as the NPC's name.
    /// </summary>
    protected override void init() =>
        newNPCDropDown.SetOptions([.. NPCExcelManager.Instance.GetList().Where(static row => row.CanStartOnMap).Select(static row => row.ID)]);

    /// <summary>An NPC takes its numbers from a level row of its card, and no card has a level 0.</summary>
    private static int LowestLevelOf(string npcId) =>
        CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(NPCExcelManager.Instance.GetDataByID(npcId)!.cardID)?.cardLevel ?? 0;

    private void refreshAllNPCUI()
    {
        // The rows must be destroyed before the list is cleared, as the list holds the references
        // to them.
        npcUITable.ForEach(static entry => Destroy(entry.Object));
        npcUITable.Clear();
        Map.originNPCs.ForEach(AddNPCUI);
    }

    private void AddNPCUI(StartNPCData start)
    {
        var entry = SceneObject.Instantiate(npcUIPrefab, npcUIPrefab.Transform.Parent);
        // The copy sits beside its pattern and is switched on, so it shows even if the pattern is
        // hidden.
        entry.Object.Active = true;
        entry.SetData(start);
        entry.OnClickDeleteDelegate = OnClick_SingleNPCDelete;
        npcUITable.Add(entry);
    }

    private void OnClick_SingleNPCDelete(Editor_NPCObjectUI entry)
    {
        Editor.Scene_RemoveStartNPC(entry.data.x, entry.data.y);
        Editor.Data_RemoveStartNPC(entry.data.x, entry.data.y);
        refreshAllNPCUI();
    }
}
