/*
 * Hands out ids and puts NPCs and buildings on map slots. Both Add methods refuse a missing or
 * occupied slot before they change anything, so a refused placement uses up no id.
 */
namespace ZarnGame;

public partial class BattleModel
{
    public int getNextNPCID()
    {
        // Returns the value before the increment, so with the counter at 0 the first NPC gets 0
        // and the next 1; the lock keeps two threads from drawing the same id.
        lock (npcIDLock) return nextNPCID++;
    }

    public int getNextBuildingID() => nextBuildingID++;

    public GameOPResultCode AddNewNPC(int x, int y, NPCBase npc)
    {
        if (mapData.getSlot(x, y) is not { } slot) return GameOPResultCode.Battle_NoSlot;
        if (slot.slotNPC != null) return GameOPResultCode.Battle_SlotHasNPC;
        npc.npcID = getNextNPCID();
        npc.modelType = modelType;
        slot.slotNPC = npc;
        return GameOPResultCode.Success;
    }

    public GameOPResultCode AddNewBuilding(int x, int y, BuildingBase building)
    {
        if (mapData.getSlot(x, y) is not { } slot) return GameOPResultCode.Battle_NoSlot;
        if (slot.building != null) return GameOPResultCode.Battle_SlotHasBuilding;
        building.npcID = getNextBuildingID();
        building.modelType = modelType;
        slot.building = building;
        return GameOPResultCode.Success;
    }
}
