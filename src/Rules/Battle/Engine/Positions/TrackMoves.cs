namespace ZarnGame;

/// <summary>Where pushes and pulls along the track lead.</summary>
internal static class TrackMoves
{
    /// <summary>The direction of the track at the given distance ahead of the caster.</summary>
    public static EDirection DirectionAt(BattleModel model, PlayerBase caster, int distance)
    {
        if (distance < 1) return caster.currentDirection;
        model.mapData.GetMoveNStepsSlot(distance, caster.currentDirection, caster.currentSlot!, true, out var direction);
        return direction;
    }

    /// <summary>The direction back to the caster from the slot at the given distance.</summary>
    public static EDirection DirectionBackFrom(BattleModel model, PlayerBase caster, int distance)
    {
        model.mapData.GetMoveNStepsSlot(distance, caster.currentDirection, caster.currentSlot!, false, out var direction);
        return direction;
    }

    /// <summary>The slots that a player crosses, from their own to the one they land on.</summary>
    public static List<MapGridSlot> Path(BattleModel model, PlayerBase player, EDirection direction, int steps)
    {
        var ahead = MapDistanceComputer.GetAllowPosition(
            model.mapData, player.currentSlot!.GetCoordinate(), direction, new DistanceStruct(EDistanceRule.Front, steps + 1));
        // The last slot only gives the final direction; at a dead end there is no such extra slot.
        return ahead.Count > 1 ? ahead[..^1] : ahead;
    }

    /// <summary>The facing of a player who arrives on a slot, following their direction round the ring.</summary>
    public static EDirection FacingOn(BattleModel model, MapGridSlot slot, PlayerBase player) =>
        model.mapData.GetTargetDirection_WithClockwise(slot, player.currentClockDirection);
}
