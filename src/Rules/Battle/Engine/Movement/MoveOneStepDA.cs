/*
 * Moves a player by one slot and uses up one of their steps. Execute also makes the mover the
 * current player; Undo reverses all three changes and relies on the index that Execute stored. The
 * direction is carried along, but the move itself follows the slots.
 */
namespace ZarnGame;

public class MoveOneStepDA : DisplayActionBase
{
    public int playerIndex;
    public EDirection direction = EDirection.Middle;
    public MapGridSlot fromSlot;
    public MapGridSlot toSlot;
    public int storedPlayerIndex;

    public MoveOneStepDA(int playerIndex, EDirection direction, MapGridSlot fromSlot, MapGridSlot toSlot)
    {
        this.playerIndex = playerIndex;
        this.direction = direction;
        this.fromSlot = fromSlot;
        this.toSlot = toSlot;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var player = this.FindPlayer(model, playerIndex);
        storedPlayerIndex = model.currentPlayerIndex;
        model.currentPlayerIndex = playerIndex;
        // Looked up by coordinates in the map of the model at hand, so the player ends up on that
        // model's own slot even if toSlot was taken from another model's map.
        player.currentSlot = model.mapData.getSlot(toSlot.x, toSlot.y);
        player.remainStep--;
        model.Log(ELogType.MovedStep, playerIndex, 1);
    }

    public override void Undo(BattleModel model)
    {
        var player = model.players[playerIndex];
        player.currentSlot = model.mapData.getSlot(fromSlot.x, fromSlot.y);
        player.remainStep++;
        model.currentPlayerIndex = storedPlayerIndex;
    }

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, From {fromSlot} to {toSlot}]";
}
