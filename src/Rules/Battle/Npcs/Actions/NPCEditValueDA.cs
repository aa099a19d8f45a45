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

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override DisplayActionBase SelfCopy() => ShallowCopy();
}
