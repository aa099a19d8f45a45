/*
 * Moves a moving NPC from one slot to another and turns it to its final direction. Execute stores
 * the old direction, and Undo uses it to turn the NPC back on its way to the start slot.
 */
namespace ZarnGame;

public class NPCMovePositionDA : DisplayActionBase
{
    public int startX;
    public int startY;
    public int endX;
    public int endY;
    public EDirection finalDirection;
    public int npcId;
    public EDirection storedDirection;

    public NPCMovePositionDA(int startX, int startY, int endX, int endY, EDirection finalDirection, int npcId)
    {
        this.startX = startX;
        this.startY = startY;
        this.endX = endX;
        this.endY = endY;
        this.finalDirection = finalDirection;
        this.npcId = npcId;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var start = model.mapData.getSlot(startX, startY) ?? throw new DAExecuteExcetion(this, "No Slot");
        if (start.slotNPC is not MovingNPCBase npc) throw new DAExecuteExcetion(this, $"NPC is not movable: npc tpye = {start.slotNPC?.npcType}");
        var end = model.mapData.getSlot(endX, endY) ?? throw new DAExecuteExcetion(this, "No toSlot");
        // The checks that can throw come before this point, so a refused move leaves both slots
        // and the direction untouched.
        storedDirection = npc.currentDirection;
        npc.currentDirection = finalDirection;
        // Clearing the start first keeps the NPC when start and end are the same slot; the other
        // order would erase it. Undo clears before it sets for the same reason.
        start.slotNPC = null;
        end.slotNPC = npc;
    }

    public override void Undo(BattleModel model)
    {
        var (start, end) = (model.mapData.getSlot(startX, startY)!, model.mapData.getSlot(endX, endY)!);
        var npc = (MovingNPCBase)end.slotNPC!;
        npc.currentDirection = storedDirection;
        end.slotNPC = null;
        start.slotNPC = npc;
    }
}
