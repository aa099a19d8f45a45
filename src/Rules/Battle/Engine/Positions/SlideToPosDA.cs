/*
 * Slides a player to a slot in a single action, where PlayerMoveOneStep_NewDA needs one action per
 * slot. The static methods work out the end slot from the track, and PlacePlayerDA later executes
 * or undoes the move. A pull reverses the track direction one step before the player, which is the
 * stretch that leads to them, and is capped by the distance: at distance 2, a pull of 4 slides 2
 * steps.
 */
namespace ZarnGame;

public class SlideToPosDA : PlacePlayerDA
{
    public MapSlotCoordinate nowSlot;
    public MapSlotCoordinate targetSlot;
    public EDirection finalDirection;
    public EDirection slideDirection;

    public SlideToPosDA(
        int playerIndex, MapSlotCoordinate nowSlot, MapSlotCoordinate targetSlot, EDirection finalDirection,
        EDirection slideDirection)
    {
        this.playerIndex = playerIndex;
        this.nowSlot = nowSlot;
        this.targetSlot = targetSlot;
        this.finalDirection = finalDirection;
        this.slideDirection = slideDirection;
    }

    protected override (MapSlotCoordinate slot, EDirection facing) Destination => (targetSlot, finalDirection);

    /// <summary>
    /// Reads the player's slot, so they must stand on one when the action is created.
    /// </summary>
    public static SlideToPosDA GetSlideToPosDA(BattleModel model, PlayerBase player, EDirection slideDirection, int steps)
    {
        // True only for a slide straight ahead; the map needs it to work out the facing at the
        // end.
        var keepsFacing = slideDirection == player.currentDirection;
        var end = model.mapData.GetMoveNStepsSlot(steps, slideDirection, player.currentSlot!, keepsFacing, out var facing);
        return new SlideToPosDA(player.playerIndex, player.currentSlot!.GetCoordinate(), end.GetCoordinate(), facing, slideDirection);
    }

    /// <param name="distance">Steps along the track from the caster to the moved player.</param>
    public static SlideToPosDA GetPushEnemyPlayerDA(
        BattleModel model, PlayerBase caster, PlayerBase player, int pushStepNum, int distance) =>
        GetSlideToPosDA(model, player, TrackMoves.DirectionAt(model, caster, distance), pushStepNum);

    /// <returns>null for a player on the caster's own slot.</returns>
    public static SlideToPosDA? GetPullEnemyPlayerDA(
        BattleModel model, PlayerBase caster, PlayerBase player, int pullStepNum, int distance) => distance < 1
        ? null
        : GetSlideToPosDA(
            model, player, TrackMoves.DirectionAt(model, caster, distance - 1).GetOppositeDirection(), Math.Min(distance, pullStepNum));
}
