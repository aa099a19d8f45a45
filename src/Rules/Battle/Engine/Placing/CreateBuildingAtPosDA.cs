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

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();
}
