/*
 * Marks a slot's right chest; AbstractChestBuff gets the side from the override.
 */
namespace ZarnGame;

public class ChestRightBuff : AbstractChestBuff
{
    public override MapSlotChestType mapSlotChestType => MapSlotChestType.ChestRight;
}
