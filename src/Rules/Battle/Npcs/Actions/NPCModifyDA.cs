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

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();
}
