using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Puts the board on the stage: slots in random order, a few at a time, then what stands on and beside them.</summary>
public static class BoardBuilder
{
    private const int SlotsAtOnce = 4;
    private const float Pause = 0.05f;

    /// <param name="setData">Gives a new view its slot.</param>
    public static IEnumerator Build(
        ClientBattleControllerBase controller, InitMapDA action, Action<MapSlotBehavior, MapGridSlot> setData, string slotTemplate = "MapSlot")
    {
        controller.ClearMap();
        // Drawing from the rules' random source would make a watched battle differ from an unwatched one with the same seed.
        var random = World.Current.Random;
        var slots = controller.runtimeModel.mapData.GetAllSlots().OrderBy(_ => random.Next()).ToList();
        var template = StaticDataGetter.LoadSlotPrefab(slotTemplate);
        foreach (var (index, slot) in slots.Index())
        {
            AddSlot(controller, template, slot, setData);
            // Nobody sees them come behind the versus screen, whose players wait for the board.
            if (index % SlotsAtOnce == SlotsAtOnce - 1 && controller.Intro == null) yield return Wait.Seconds(Pause);
        }
        controller.ClearSundry();
        foreach (var thing in action.mapData.originSundryData.Values) controller.createSundry(thing);
        yield return null;
        controller.decoManager?.ForceReshowDeco();
        foreach (var ((x, y), npc) in action.newNpcs) controller.createNPC(x, y, npc);
        yield return null;
    }

    internal static void AddSlot(ClientBattleControllerBase controller, SceneObject template, MapGridSlot slot, Action<MapSlotBehavior, MapGridSlot> setData)
    {
        var view = SceneObject.Instantiate(template, controller.transMapSlots).GetComponent<MapSlotBehavior>()!;
        view.SetRotation(EDirection.Up);
        view.SetToZarnGamePosition(slot.x, slot.y);
        setData(view, slot);
        view.Object.SetLayerRecursively_Morvia((int)LayerIndex.BattleMapSlot);
        if (!controller.slotBehaTable.TryGetValue(slot.x, out var column)) controller.slotBehaTable[slot.x] = column = [];
        column[slot.y] = view;
    }
}
