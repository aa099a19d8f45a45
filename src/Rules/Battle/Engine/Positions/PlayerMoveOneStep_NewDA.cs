/*
 * Moves a player by one slot, with a move type and a duration for the display. PlacePlayerDA does
 * the work with the end slot and final direction; the start coordinates play no part in it, as
 * Undo uses the place stored by Execute.
 */
namespace ZarnGame;

public partial class PlayerMoveOneStep_NewDA : PlacePlayerDA
{
    public int startX;
    public int startY;
    public int endX;
    public int endY;
    public EDirection finalDirection;
    public EMoveType moveType;
    public float move_time;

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

    protected override (MapSlotCoordinate slot, EDirection facing) Destination => (new(endX, endY), finalDirection);
}
