namespace ZarnGame;

public class FlyToPosDA : DisplayActionBase
{
    public int playerIndex;
    public MapSlotCoordinate startSlot;
    public MapSlotCoordinate targetSlot;
    public EDirection finalDirection;
    public float flySpeed;
    public MapSlotCoordinate storedSlot;
    public EDirection storedDirection;

    public FlyToPosDA(
        int playerIndex, MapSlotCoordinate startSlot, MapSlotCoordinate targetSlot, EDirection finalDirection,
        float flySpeed)
    {
        this.playerIndex = playerIndex;
        this.startSlot = startSlot;
        this.targetSlot = targetSlot;
        this.finalDirection = finalDirection;
        this.flySpeed = flySpeed;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var player = this.FindPlayer(model, playerIndex);
        var target = this.FindSlot(model, targetSlot);
        (storedSlot, storedDirection) = (player.Place, player.currentDirection);
        player.StandOn(target, finalDirection);
    }

    public override void Undo(BattleModel model)
    {
        var player = model.players[playerIndex];
        (player.currentSlot, player.currentDirection) = (model.mapData.getSlot(storedSlot), storedDirection);
    }
}
