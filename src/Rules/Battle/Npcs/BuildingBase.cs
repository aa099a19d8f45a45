namespace ZarnGame;

/// <summary>An NPC that stands in a slot's building place.</summary>
public class BuildingBase : NPCBase
{
    public EBuildingType buildingType;

    public override ENPCType npcType => ENPCType.Building;

    protected override DisplayActionBase Removal(MapGridSlot currentSlot, ENPCRemoveMethod method) =>
        new BuildingRemoveDA(currentSlot.x, currentSlot.y, npcID, method);
}

public enum EBuildingType
{
    None = 0,
}
