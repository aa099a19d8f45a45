/*
 * Carries which player passed a chest slot, its chest type and its position, adding no model
 * change of its own.
 */
namespace ZarnGame;

public class PassChestSlotDA : DisplayActionBase
{
    public int playerIndex;
    public MapSlotChestType chestType;
    public MapSlotCoordinate chestSlotPos;

    public PassChestSlotDA(int playerIndex, MapSlotChestType chestType, MapSlotCoordinate chestSlotPos)
    {
        this.playerIndex = playerIndex;
        this.chestType = chestType;
        this.chestSlotPos = chestSlotPos;
    }
}
