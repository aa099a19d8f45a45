namespace ZarnGame;

public partial class PlayerMoveOneStep_NewDA : DisplayActionBase
{
    public int startX;
    public int startY;
    public int endX;
    public int endY;
    public int playerIndex;
    public EDirection finalDirection;
    public EMoveType moveType;
    public float move_time;
    public MapGridSlot? storedSlot;
    public EDirection storedDirection;

    public PlayerMoveOneStep_NewDA(
        int playerIndex, int startX, int startY, int endX, int endY, EDirection finalDirection, EMoveType moveType,
        float move_time)
    {
        this.playerIndex = playerIndex;
        this.startX = startX;
        this.startY = startY;
        this.endX = endX;
        this.endY = endY;
        this.finalDirection = finalDirection;
        this.moveType = moveType;
        this.move_time = move_time;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var player = this.FindPlayer(model, playerIndex);
        var target = this.FindSlot(model, endX, endY);
        (storedSlot, storedDirection) = (player.currentSlot, player.currentDirection);
        player.StandOn(target, finalDirection);
    }

    public override void Undo(BattleModel model)
    {
        var player = model.players[playerIndex];
        player.currentSlot = storedSlot == null ? null : model.mapData.getSlot(storedSlot.x, storedSlot.y);
        player.currentDirection = storedDirection;
    }
}
