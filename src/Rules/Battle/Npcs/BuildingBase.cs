namespace ZarnGame;

/// <summary>An NPC that stands in a slot's building place.</summary>
public class BuildingBase : NPCBase
{
    public EBuildingType buildingType;

    public override ENPCType npcType => ENPCType.Building;

    public override List<DisplayActionBase>? OnNPCClear(MapGridSlot currentSlot, BattleModel model) =>
        throw new NotImplementedException();
}

public enum EBuildingType
{
    None = 0,
}
