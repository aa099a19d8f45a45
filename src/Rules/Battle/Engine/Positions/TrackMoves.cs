namespace ZarnGame;

/// <summary>Where pushes and pulls along the track lead.</summary>
internal static class TrackMoves
{
    /// <summary>The caster's way along the track, as it goes on so many steps ahead of him.</summary>
    public static EDirection DirectionAt(BattleModel model, PlayerBase caster, int distance)
    {
        if (distance < 1) return caster.currentDirection;
        model.mapData.GetMoveNStepsSlot(distance, caster.currentDirection, caster.currentSlot!, true, out var direction);
        return direction;
    }

    /// <summary>From the slot so many steps ahead of the caster, the way back to him.</summary>
    public static EDirection DirectionBackFrom(BattleModel model, PlayerBase caster, int distance)
    {
        model.mapData.GetMoveNStepsSlot(distance, caster.currentDirection, caster.currentSlot!, false, out var direction);
        return direction;
    }

    /// <summary>The slots that a player crosses, his own first and the one where he lands last.</summary>
    public static List<MapGridSlot> Path(BattleModel model, PlayerBase player, EDirection direction, int steps)
    {
        var ahead = MapDistanceComputer.GetAllowPosition(
            model.mapData, player.currentSlot!.GetCoordinate(), direction, new DistanceStruct(EDistanceRule.Front, steps + 1));
        // The last slot only tells how the track goes on; where the track ends there is none.
        return ahead.Count > 1 ? ahead[..^1] : ahead;
    }

    /// <summary>The facing of a player who arrives on a slot in his sense round the ring.</summary>
    public static EDirection FacingOn(BattleModel model, MapGridSlot slot, PlayerBase player) =>
        model.mapData.GetTargetDirection_WithClockwise(slot, player.currentClockDirection);
}
