/*
 * Puts a new NPC on a slot as an action that can be undone. Execute checks the template and the
 * slot, prepares a clone of originNPC as realNPC and hands it to the model; any failure throws.
 * The template itself is not placed, so the action can run on several models.
 */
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

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        if (originNPC == null) throw new DAExecuteExcetion(this, "OriginNPC is null");
        computeSlot = model.mapData.getSlot(slotCoord) ?? throw new DAExecuteExcetion(this, "OriginSlot is null");
        // Only moving NPCs may be created on a portal.
        if (originNPC is not MovingNPCBase && computeSlot.SlotEffect is MapSlotEffect_Portal) throw new DAExecuteExcetion(this, "OriginSlot is portal");

        // Each model gets an NPC of its own.
        var owner = model.getPlayer(ownerIndex);
        realNPC = originNPC.Clone();
        realNPC.ownerPlayer = owner;
        realNPC.level = level;
        // Owner and level are set before init, and the owner's buffs adjust the NPC after it; all
        // of this precedes its entry into the model.
        realNPC.init();
        owner?.buffCarrier.checkAndModifyNPCByBuff(realNPC);
        var result = model.AddNewNPC(slotCoord.x, slotCoord.y, realNPC);
        if (!result.IsGeneralSuccsess())
            throw new DAExecuteExcetion(this, $"ResultCode = {result}, x = {slotCoord.x}, y= {slotCoord.y}, npc = {realNPC.GetType()}");
        // An ownerIndex of -1 stands for no owner, and such a placement is not logged.
        if (ownerIndex >= 0) model.Log(ELogType.Placement, ownerIndex, 1);
    }

    /// <summary>
    /// Empties the slot without restoring an earlier occupant.
    /// </summary>
    public override void Undo(BattleModel model) => model.mapData.getSlot(slotCoord)!.slotNPC = null;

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
