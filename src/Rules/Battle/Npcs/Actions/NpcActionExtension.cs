/*
 * Finds the NPC that an action works on, or throws with that action when the slot or its NPC is
 * missing, so callers need no null check.
 */
namespace ZarnGame;

internal static class NpcActionExtension
{
    public static NPCBase FindNpc(this DisplayActionBase action, BattleModel model, int x, int y)
    {
        var slot = model.mapData.getSlot(x, y) ?? throw new DAExecuteExcetion(action, "OriginSlot is null");
        return slot.slotNPC ?? throw new DAExecuteExcetion(action, "OriginNPC is null");
    }
}
