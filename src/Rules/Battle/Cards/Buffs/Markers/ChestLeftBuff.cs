/*
 * Marks a slot's left chest; AbstractChestBuff gets the side from the override.
 */
namespace ZarnGame;

public class ChestLeftBuff : AbstractChestBuff
{
    public override MapSlotChestType mapSlotChestType => MapSlotChestType.ChestLeft;
}
