/*
 * Builds the action lists that knock a player back from a caster or pull them towards the caster.
 * Each builder gets a path from TrackMoves, whose first entry is the moved player's own slot, and
 * turns each neighbouring pair into one step. The real versions take the player off their slot
 * before the steps; the simulation versions move a dummy by its Guid instead. Nothing moves while
 * a list is built, and target tells the caller the landing slot beforehand.
 */
namespace ZarnGame;

// The lists of knock-backs and pulls, for the players themselves and for the dummies of a preview.
public partial class PlayerMoveOneStep_NewDA
{
    /// <param name="distance">Steps along the track from the caster to the moved player.</param>
    /// <param name="target">Where the moved player ends.</param>
    public static List<DisplayActionBase> GetPushEnemyPlayerDAList(
        BattleModel model, PlayerBase caster, PlayerBase pushedPlayer, int pushStepNum, int distance, out MapSlotCoordinate target)
    {
        // The push follows the direction the track has at this distance from the caster, so bends
        // count. With pushStepNum 2 and enough track the path has three slots: own, next and
        // landing.
        var path = TrackMoves.Path(model, pushedPlayer, TrackMoves.DirectionAt(model, caster, distance), pushStepNum);
        var end = path[^1];
        target = end.GetCoordinate();
        var actions = new List<DisplayActionBase>
        {
            new New_PlayerLeaveSlotDA(pushedPlayer.playerIndex), KnockBack(path[0]), Marker(end, pushedPlayer),
        };
        // Starts at 1 because a step needs the slot before it. A path of one slot, as at a dead
        // end, adds no step and leaves target on the player's own slot.
        for (var i = 1; i < path.Count; i++)
        {
            actions.Add(Step(model, pushedPlayer, path[i - 1], path[i], EMoveType.Jump, GameDefinitions.Instance.PUSH_ONE_SLOT_TIME));
            actions.Add(new PerformanceDA("KnockBackStep", [path[i]], useFirstOneAsTrigger: false, waitAnimFinish: false, 0));
        }
        // Comes after the steps, so the marker stays until the last of them.
        actions.Add(NoMarker(pushedPlayer));
        return actions;
    }

    /// <returns>null for a player on the caster's own slot.</returns>
    public static List<DisplayActionBase>? GetAttractEnemyPlayerDAList(
        BattleModel model, PlayerBase caster, PlayerBase attractedPlayer, int attractStepNum, int distance, out MapSlotCoordinate target)
    {
        if (PullPath(model, caster, attractedPlayer, attractStepNum, distance, out target) is not { } path) return null;
        var actions = new List<DisplayActionBase>
        {
            new New_PlayerLeaveSlotDA(attractedPlayer.playerIndex), Attraction(path[0]), Marker(path[^1], attractedPlayer),
        };
        for (var i = 1; i < path.Count; i++)
            actions.Add(Step(model, attractedPlayer, path[i - 1], path[i], EMoveType.Slide, GameDefinitions.Instance.ATTRACT_ONE_SLOT_TIME));
        actions.Add(NoMarker(attractedPlayer));
        return actions;
    }

    /// <summary>The push of a preview, which moves the dummy of that id and no player.</summary>
    public static List<DisplayActionBase> GetSimulationPushEnemyPlayerDAList(
        Guid uid, BattleModel model, PlayerBase caster, PlayerBase pushedPlayer, int pushStepNum, int distance, out MapSlotCoordinate target)
    {
        var path = TrackMoves.Path(model, pushedPlayer, TrackMoves.DirectionAt(model, caster, distance), pushStepNum);
        var end = path[^1];
        target = end.GetCoordinate();
        var actions = new List<DisplayActionBase>
        {
            KnockBack(path[0]),
            new PutEffectOnSlotDA(end.x, end.y, GameDefinitions.Instance.MoveTargetEnemy, null, TeamType.Opponent, pushedPlayer.playerIndex),
        };
        for (var i = 1; i < path.Count; i++)
        {
            var (from, to) = (path[i - 1], path[i]);
            // The facing comes from the real player's clock direction, so the preview turns as the
            // real push does.
            actions.Add(new JumpMovePlayerCharacterDummyDA(uid, from.x, from.y, to.x, to.y, TrackMoves.FacingOn(model, to, pushedPlayer)));
        }
        actions.Add(NoMarker(pushedPlayer));
        return actions;
    }

    public static List<DisplayActionBase>? GetSimulationAttractEnemyPlayerDAList(
        Guid uid, BattleModel model, PlayerBase caster, PlayerBase attractedPlayer, int attractStepNum, int distance, out MapSlotCoordinate target)
    {
        if (PullPath(model, caster, attractedPlayer, attractStepNum, distance, out target) is not { } path) return null;
        // This preview places no target marker, so it has none to remove at the end.
        var actions = new List<DisplayActionBase> { Attraction(path[0]) };
        for (var i = 1; i < path.Count; i++)
        {
            var (from, to) = (path[i - 1], path[i]);
            actions.Add(new MovePlayerCharacterDummyDA(uid, from.x, from.y, to.x, to.y, TrackMoves.FacingOn(model, to, attractedPlayer)));
        }
        return actions;
    }

    /// <summary>
    /// Shared by the real pull and its preview, so both cross the same slots.
    /// </summary>
    private static List<MapGridSlot>? PullPath(
        BattleModel model, PlayerBase caster, PlayerBase pulled, int steps, int distance, out MapSlotCoordinate target)
    {
        // Set before the early return, because an out value is needed even when there is no path.
        target = caster.currentSlot!.GetCoordinate();
        if (distance < 1) return null;
        // The smaller number keeps a pull from going past the caster: at distance 3 a pull of 5
        // moves 3 steps, while a pull of 2 stops one step short.
        var path = TrackMoves.Path(model, pulled, TrackMoves.DirectionBackFrom(model, caster, distance), Math.Min(distance, steps));
        target = path[^1].GetCoordinate();
        return path;
    }

    private static PerformanceDA KnockBack(MapGridSlot slot) => new("KnockBackFx", [slot], useFirstOneAsTrigger: false, waitAnimFinish: false, 5);

    private static PerformanceDA Attraction(MapGridSlot slot) => new("HeartBoom", [slot], useFirstOneAsTrigger: false, waitAnimFinish: true, 0);

    private static PutEffectOnSlotDA Marker(MapGridSlot end, PlayerBase player) =>
        new(end.x, end.y, GameDefinitions.Instance.MoveTargetEnemy, null, player.playerIndex);

    /// <summary>
    /// Finds the marker by the same effect and player index that Marker used; change both together.
    /// </summary>
    private static RemoveEffectOnSlotDA NoMarker(PlayerBase player) => new(GameDefinitions.Instance.MoveTargetEnemy, player.playerIndex);

    /// <summary>
    /// The facing follows the player's own clock direction as it is when the list is built, not the
    /// direction of the push or pull.
    /// </summary>
    private static PlayerMoveOneStep_NewDA Step(
        BattleModel model, PlayerBase player, MapGridSlot from, MapGridSlot to, EMoveType type, float seconds) =>
        new(player.playerIndex, from.x, from.y, to.x, to.y, TrackMoves.FacingOn(model, to, player), type, seconds);
}
