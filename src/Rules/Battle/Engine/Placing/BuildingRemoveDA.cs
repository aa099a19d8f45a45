namespace ZarnGame;

public class BuildingRemoveDA : DisplayActionBase
{
    public int x;
    public int y;
    public int npcId;
    public ENPCRemoveMethod removeMehtod = ENPCRemoveMethod.Clear;
    public BuildingBase? storedBuilding;

    public BuildingRemoveDA(int x, int y, int npcId, ENPCRemoveMethod removeMethod)
    {
        this.x = x;
        this.y = y;
        this.npcId = npcId;
        removeMehtod = removeMethod;
    }

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();
}
