namespace ZarnGame;

public class CreateNPCAtPosDA : DisplayActionBase
{
    public MapSlotCoordinate slotCoord;
    public int ownerIndex = -1;
    public NPCBase originNPC;
    public int level;
    public NPCBase? realNPC;
    public MapGridSlot? computeSlot;

    public CreateNPCAtPosDA(MapSlotCoordinate slotCoord, NPCBase npc, int ownerIndex, int level)
    {
        this.slotCoord = slotCoord;
        originNPC = npc;
        this.ownerIndex = ownerIndex;
        this.level = level;
    }

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => base.GetDALog() + $"[slot = ({slotCoord.x},{slotCoord.y}), npc = {originNPC}]";

    public override List<BattleHistory> GetDAHistorys() =>
    [
        new BattleHistory
        {
            receiverIndex = ownerIndex, slot_x = slotCoord.x, slot_y = slotCoord.y, showSlot = true,
            DAname = GetType().Name,
        },
    ];
}
