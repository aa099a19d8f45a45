/*
 * Takes an NPC off its slot and keeps a clone, which Undo puts back.
 */
namespace ZarnGame;

public class NPCRemoveDA : DisplayActionBase
{
    public int x;
    public int y;
    public int npcId;
    public ENPCRemoveMethod removeMehtod = ENPCRemoveMethod.Clear;
    public NPCBase? removeNPC;

    public NPCRemoveDA(int x, int y, int npcId, ENPCRemoveMethod removeMethod)
    {
        this.x = x;
        this.y = y;
        this.npcId = npcId;
        removeMehtod = removeMethod;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var slot = model.mapData.getSlot(x, y) ?? throw new DAExecuteExcetion(this, "No Slot");
        // An empty slot is caught here too, since a null ID never equals npcId.
        if (slot.slotNPC?.npcID != npcId)
            throw new DAExecuteExcetion(this, $"NPC ID error,ToRemoveNPC:{npcId},SlotNPC:{slot.slotNPC?.npcID},ModelType:{model.modelType}");
        removeNPC = slot.slotNPC.Clone();
        slot.slotNPC = null;
    }

    public override void Undo(BattleModel model)
    {
        // The clone may have been taken with the flag already set, as BombExplode sets it before
        // its removal action runs. Without the reset, a restored bomb would skip its own blast.
        removeNPC!.hasRemoved = false;
        model.mapData.getSlot(x, y)!.slotNPC = removeNPC;
    }

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => base.GetDALog() + $"[npcId = {npcId}, x ={x}, y ={y}]";
}
