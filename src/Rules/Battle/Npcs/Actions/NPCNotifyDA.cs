/*
 * Carries a notification about an NPC as plain data; it overrides neither Execute nor Undo and so
 * adds no change to the model itself.
 */
namespace ZarnGame;

public class NPCNotifyDA : DisplayActionBase
{
    public int npcId;
    public NPCBase npcData;
    public ENPCNotifyType notifyType;
    public bool withTrigger;

    public NPCNotifyDA(int npcId, NPCBase npcData, ENPCNotifyType notifyType, bool withTrigger)
    {
        this.npcId = npcId;
        this.npcData = npcData;
        this.notifyType = notifyType;
        this.withTrigger = withTrigger;
    }

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => base.GetDALog() + $"[npc = {npcData}]";
}
