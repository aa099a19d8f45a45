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

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => base.GetDALog() + $"[npcId = {npcId}, x ={x}, y ={y}]";
}
