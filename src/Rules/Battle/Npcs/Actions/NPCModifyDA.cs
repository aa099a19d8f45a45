namespace ZarnGame;

/// <summary>Sets how long an NPC still lives.</summary>
public class NPCModifyDA : DisplayActionBase
{
    public int slotX;
    public int slotY;
    public int modifyTurn;
    public int storedTurn;

    public NPCModifyDA(int x, int y, int modifyTurn)
    {
        slotX = x;
        slotY = y;
        this.modifyTurn = modifyTurn;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var npc = this.FindNpc(model, slotX, slotY);
        if (!npc.liveLimitTurn) throw new DAExecuteExcetion(this, "NPC live forever");
        // The hook that created this action has already decremented the counter.
        storedTurn = npc.aliveTurns + 1;
        npc.aliveTurns = modifyTurn;
    }

    public override void Undo(BattleModel model)
    {
        if (model.mapData.getSlot(slotX, slotY)?.slotNPC is { } npc) npc.aliveTurns = storedTurn;
    }
}
