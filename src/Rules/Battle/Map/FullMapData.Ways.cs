namespace ZarnGame;

/// <summary>Navigation from slot to slot.</summary>
public partial class FullMapData
{
    /// <summary>The next slot clockwise or counterclockwise on the ring, or the neighbour in a compass direction.</summary>
    public MapGridSlot? GetNextSlot(MapGridSlot slot, EDirection direction) => direction switch
    {
        EDirection.Clockwise => slot.clockwiseSlot,
        EDirection.Counterclockwise => slot.counterClockwiseSlot,
        _ => slot.neighborSlot.GetValueOrDefault(direction),
    };

    /// <summary>
    /// The previous slot for a clockwise or counterclockwise direction. A compass direction gives the neighbour in that direction, not behind it.
    /// </summary>
    public MapGridSlot? GetPreviousSlot(MapGridSlot slot, EDirection direction) => GetNextSlot(slot, direction switch
    {
        EDirection.Clockwise => EDirection.Counterclockwise,
        EDirection.Counterclockwise => EDirection.Clockwise,
        _ => direction,
    });

    /// <summary>The direction in which the other slot neighbours this one, or Middle.</summary>
    public EDirection GetNeighborDirection(MapGridSlot slot, MapGridSlot? other)
    {
        if (other != null)
            foreach (var (direction, neighbor) in slot.neighborSlot)
                if (neighbor.x == other.x && neighbor.y == other.y) return direction;
        return EDirection.Middle;
    }

    /// <summary>The facing that follows the ring clockwise or counterclockwise.</summary>
    public EDirection GetTargetDirection_WithClockwise(MapGridSlot slot, EDirection sense) =>
        GetNeighborDirection(slot, GetNextSlot(slot, sense));

    /// <summary>Where an object lands that is pushed along the track, and its facing there.</summary>
    /// <param name="isFaceDirectionSameWithFlyDirection">Whether it faces the way it flies or backwards.</param>
    public MapGridSlot GetMoveNStepsSlot(
        int steps, EDirection startDirection, MapGridSlot startSlot, bool isFaceDirectionSameWithFlyDirection,
        out EDirection direction)
    {
        var slot = startSlot;
        direction = startDirection;
        for (var i = 0; i < steps; i++)
        {
            if (!slot.neighborSlot.TryGetValue(direction, out var next)) throw new InvalidOperationException($"Slot {slot} has no neighbour {direction}");
            slot = next;
            direction = slot.FirstDirectionExcept(direction.GetOppositeDirection(), otherwise: direction);
        }
        if (!isFaceDirectionSameWithFlyDirection) direction = slot.FirstDirectionExcept(direction, otherwise: direction);
        return slot;
    }

    public MapGridSlot GetMoveNStepsSlot(
        int steps, EDirection startDirection, MapSlotCoordinate start, bool isFaceDirectionSameWithFlyDirection,
        out EDirection direction) => GetMoveNStepsSlot(
            steps, startDirection, getSlot(start) ?? throw new ArgumentException($"No slot at {start}", nameof(start)),
            isFaceDirectionSameWithFlyDirection, out direction);

    /// <summary>The neighbours by cell, in the order Down, Left, Right, Up.</summary>
    public Dictionary<EDirection, MapGridSlot> GetSlotNeighbors(MapGridSlot slot)
    {
        var neighbors = new Dictionary<EDirection, MapGridSlot>();
        foreach (var direction in BoardTrack.Compass)
            if (getSlot(direction.From(slot.GetCoordinate())) is { } neighbor) neighbors.Add(direction, neighbor);
        return neighbors;
    }
}
