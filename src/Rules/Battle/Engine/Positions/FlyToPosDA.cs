/*
 * Flies a player to a target slot, with PlacePlayerDA doing the placing from Destination.
 */
namespace ZarnGame;

public class FlyToPosDA : PlacePlayerDA
{
    /// <summary>
    /// Plays no part in Destination, so a different start alters the description of the flight but
    /// not where the player lands.
    /// </summary>
    public MapSlotCoordinate startSlot;
    public MapSlotCoordinate targetSlot;
    public EDirection finalDirection;
    public float flySpeed;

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

    protected override (MapSlotCoordinate slot, EDirection facing) Destination => (targetSlot, finalDirection);
}
