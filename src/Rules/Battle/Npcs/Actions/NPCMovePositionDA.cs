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

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();
}
