/*
 * Keeps the sundries and starting NPCs of the map in step with their views on the stage. The Scene
 * methods create or destroy views and the Data methods change the map, so adding or deleting a
 * thing for good takes both halves. ShowMap clears all views, and DrawBoard creates them again
 * from the map once the cells stand.
 */
using Engine;

namespace ZarnGame.Client;

public sealed partial class MapEditor
{
    /// <summary>
    /// The keys are those of originSundryData. A sundry without a usable template has no entry
    /// here.
    /// </summary>
    [NotCopied] public readonly Dictionary<int, SundryBehaviorBase> sundryBehaTable = [];
    [NotCopied] public readonly Dictionary<(int x, int y), SceneObject> npcObjects = [];

    [NotCopied] private Transform sundryTransform = null!;
    [NotCopied] private Transform npcTransform = null!;

    public void Scene_AddSundry(int index)
    {
        // Removing first lets the call serve as a refresh: a second call still leaves one view,
        // and an index without data ends with none.
        Scene_RemoveSundry(index);
        if (!mapData.originSundryData.TryGetValue(index, out var thing)) return;
        if (TemplateOf(thing) is not { } template)
        {
            Update_StateText(TextOf("NoTemplate", thing.GetPrefabName()));
            return;
        }

        var view = sundryBehaTable[index] = SceneObject.Instantiate(template, sundryTransform);
        view.Object.Name = $"Sundry_{index}";
        view.SetData(thing);
        view.Transform.LocalPosition = new(thing.x, thing.y, thing.z);
    }

    public void Scene_RemoveSundry(int index)
    {
        if (sundryBehaTable.Remove(index, out var view)) Destroy(view.Object);
    }

    public void Data_RemoveSundry(int index) => mapData.originSundryData.Remove(index);

    public void renewSundry_SceneToData(int index)
    {
        // Without a view there is no place to read, so the data keeps its last position.
        if (!sundryBehaTable.TryGetValue(index, out var view) || !mapData.originSundryData.TryGetValue(index, out var thing)) return;

        var place = view.Transform.LocalPosition;
        thing.x = place.X;
        thing.y = place.Y;
        thing.z = place.Z;
    }

    public void Scene_AddStartNPC(StartNPCData start)
    {
        // A cell holds one view, so another NPC on the same cell replaces the one shown.
        Scene_RemoveStartNPC(start.x, start.y);
        // An NPC with no table row or no prefab gets no view and no message; its entry in the map
        // stays.
        if (NPCExcelManager.Instance.GetDataByID(start.npcName) is not { } row
            || StaticDataGetter.FindAsset<SceneObject>("Prefab/NPC/", row.npcPrefabName) is not { } template) return;

        var view = npcObjects[(start.x, start.y)] = SceneObject.Instantiate(template, npcTransform);
        view.Transform.LocalPosition = BattleDisplayUtilities.getPositionByGridSlot(start.x, start.y);
        if (view.GetComponent<NPCBehaviourBase>() is { } npc) npc.SetLayer(start.x, start.y, SortingLayerExtension.SORTINGORDER_NPC);
        if (view.GetComponentInChildren<OwnerMark>() is { } mark) mark.Object.Active = false;
    }

    public void Scene_RemoveStartNPC(int x, int y)
    {
        if (npcObjects.Remove((x, y), out var view)) Destroy(view);
    }

    public void Data_AddStartNPC(StartNPCData start) => mapData.originNPCs.Add(start);

    /// <summary>
    /// Takes out all NPCs that start on the cell, and does nothing if there are none.
    /// </summary>
    public void Data_RemoveStartNPC(int x, int y) => mapData.originNPCs.RemoveAll(start => start.x == x && start.y == y);

    /// <summary>
    /// The prefab must exist, carry a sundry view and agree with the data on being a wonder. An
    /// ordinary sundry whose prefab has a WonderBehavior gives null, which also blocks saving.
    /// </summary>
    private static SundryBehaviorBase? TemplateOf(SundryObjectBase thing) =>
        StaticDataGetter.FindAsset<SceneObject>("Prefab/Sundry/", thing.GetPrefabName()) is { } template
        && template.GetComponent<SundryBehaviorBase>() is { } view && (view is WonderBehavior) == (thing is WonderSundry)
            ? view
            : null;

    private void renewAllSundryPos_FromWorldToData()
    {
        foreach (var index in sundryBehaTable.Keys) renewSundry_SceneToData(index);
    }

    private void CreateSundrys()
    {
        // Adding changes the table of views, not the dictionary that is being walked through here.
        foreach (var index in mapData.originSundryData.Keys) Scene_AddSundry(index);
    }

    private void ClearSundrys()
    {
        // Views and table are emptied together, or the table would keep entries for removed
        // objects.
        sundryTransform.RemoveAllChilds();
        sundryBehaTable.Clear();
    }

    private void CreateNPCs() => mapData.originNPCs.ForEach(Scene_AddStartNPC);

    private void ClearNPCs()
    {
        npcTransform.RemoveAllChilds();
        npcObjects.Clear();
    }
}
