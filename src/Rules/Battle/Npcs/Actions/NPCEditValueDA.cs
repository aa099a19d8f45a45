/*
 * Changes the values of the NPC on a slot; Execute keeps a clone for Undo to put back.
 */
namespace ZarnGame;

public class NPCEditValueDA : DisplayActionBase
{
    public MapSlotCoordinate slotCoordinate { get; set; }
    public float[] values { get; set; }
    public NPCBase? storedNPC;

    public NPCEditValueDA(MapSlotCoordinate slotCoordinate, float[] values)
    {
        this.slotCoordinate = slotCoordinate;
        this.values = values;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var npc = this.FindNpc(model, slotCoordinate.x, slotCoordinate.y);
        if (values is not { Length: > 0 }) throw new DAExecuteExcetion(this, "Values is null or length is 0");
        // Must be cloned before EditValue, or Undo would restore the edited state.
        storedNPC = npc.Clone();
        npc.EditValue(values);
    }

    /// <summary>
    /// The clone replaces the edited object, so references to the earlier NPC no longer point to
    /// the one on the slot.
    /// </summary>
    public override void Undo(BattleModel model) => model.mapData.getSlot(slotCoordinate)!.slotNPC = storedNPC;

    public override DisplayActionBase SelfCopy() => ShallowCopy();
}
