/*
 * Removes the building from one map slot as an undoable action. Execute checks that the expected
 * building stands there, keeps a clone of it and empties the slot. Undo puts that clone back, so
 * it relies on an earlier Execute.
 */
namespace ZarnGame;

public class BuildingRemoveDA : DisplayActionBase
{
    public int x;
    public int y;
    public int npcId;
    public ENPCRemoveMethod removeMehtod = ENPCRemoveMethod.Clear;
    public BuildingBase? storedBuilding;

    public BuildingRemoveDA(int x, int y, int npcId, ENPCRemoveMethod removeMethod)
    {
        this.x = x;
        this.y = y;
        this.npcId = npcId;
        removeMehtod = removeMethod;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var slot = model.mapData.getSlot(x, y) ?? throw new DAExecuteExcetion(this, "No Slot");
        // An empty slot gives null here, which differs from any id, so it throws too.
        if (slot.building?.npcID != npcId) throw new DAExecuteExcetion(this, "Building ID error");
        storedBuilding = (BuildingBase)slot.building.Clone();
        slot.building = null;
    }

    public override void Undo(BattleModel model) => model.mapData.getSlot(x, y)!.building = storedBuilding;
}
