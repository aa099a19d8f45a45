namespace ZarnGame;

/// <summary>One side of a chest: who visits both sides wins what is in it.</summary>
public abstract class MapSlotEffectChestBase(MapSlotChestType side) : MapSlotEffectBase
{
    public readonly MapSlotChestType chestType = side;
}

public enum MapSlotChestType
{
    ChestLeft = 0,
    ChestRight = 1,
}
