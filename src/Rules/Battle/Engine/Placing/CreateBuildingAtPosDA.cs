/*
 * Puts a building on a map slot as an undoable action. Execute clones the given building, sets the
 * clone up and lets the model place it; a failed check or result code throws DAExecuteExcetion.
 * Undo sets the slot's building to null.
 */
namespace ZarnGame;

public class CreateBuildingAtPosDA : DisplayActionBase
{
    public MapSlotCoordinate slotCoord;
    public int ownerIndex = -1;
    public BuildingBase originBuilding;
    public int level;
    public BuildingBase? realBuilding;
    public MapGridSlot? computeSlot;

    public CreateBuildingAtPosDA(MapSlotCoordinate slot, BuildingBase building, int ownerIndex, int level)
    {
        slotCoord = slot;
        originBuilding = building;
        this.ownerIndex = ownerIndex;
        this.level = level;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        if (originBuilding == null) throw new DAExecuteExcetion(this, "OriginBuilding is null");
        computeSlot = model.mapData.getSlot(slotCoord) ?? throw new DAExecuteExcetion(this, "OriginSlot is null");
        // Portal slots take no building, just as NpcCreator keeps gods off them.
        if (computeSlot.SlotEffect is MapSlotEffect_Portal) throw new DAExecuteExcetion(this, "OriginSlot is portal");
        realBuilding = (BuildingBase)originBuilding.Clone();
        realBuilding.ownerPlayer = model.getPlayer(ownerIndex);
        realBuilding.level = level;
        // Owner and level are set first, so that init and AddNewBuilding can already read them.
        realBuilding.init();
        var result = model.AddNewBuilding(slotCoord.x, slotCoord.y, realBuilding);
        if (!result.IsGeneralSuccsess()) throw new DAExecuteExcetion(this, $"ResultCode = {result}");
    }

    public override void Undo(BattleModel model) => model.mapData.getSlot(slotCoord)!.building = null;
}
