/*
 * Moves a player to the Destination that a subclass supplies, and can take the move back. Execute
 * stores the old place and facing for Undo, so Undo is only meaningful after Execute.
 */
namespace ZarnGame;

/// <summary>Puts a player on another slot.</summary>
public abstract class PlacePlayerDA : DisplayActionBase
{
    public int playerIndex = -1;
    private MapSlotCoordinate storedPlace;
    private EDirection storedDirection;

    protected abstract (MapSlotCoordinate slot, EDirection facing) Destination { get; }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var player = this.FindPlayer(model, playerIndex);
        var target = this.FindSlot(model, Destination.slot);
        // Has to be read before StandOn, which replaces the values.
        storedPlace = player.Place;
        storedDirection = player.currentDirection;
        player.StandOn(target, Destination.facing);
    }

    public override void Undo(BattleModel model)
    {
        var player = model.players[playerIndex];
        player.currentSlot = model.mapData.getSlot(storedPlace);
        player.currentDirection = storedDirection;
    }
}
