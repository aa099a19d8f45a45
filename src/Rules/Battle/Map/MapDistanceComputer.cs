namespace ZarnGame;

/// <summary>
/// Which slots lie in reach of a slot. Rectangles, crosses and diamonds read no facing and come in slot order; the
/// rules ahead and behind follow the track. A start without slot reaches nothing.
/// </summary>
public static class MapDistanceComputer
{
    public static List<MapGridSlot> GetAllowPosition(FullMapData map, MapSlotCoordinate start, EDirection facing, DistanceStruct distance) =>
        GetPlaces(map.Track, start, facing, distance).ConvertAll(map.SlotAt);

    /// <summary>The places of the allowed positions on their board.</summary>
    internal static List<int> GetPlaces(BoardTrack track, MapSlotCoordinate start, EDirection facing, DistanceStruct distance)
    {
        var place = track.PlaceAt(start);
        if (place < 0) return [];
        if (WalkOf(distance.rule) is var (walk, includeSelf)) return [.. track.PlacesOf(walk, place, facing, distance.range)[(includeSelf ? 0 : 1)..]];
        if (distance.rule == EDistanceRule.NoDistance) return [place];

        var places = new List<int>();
        for (var other = 0; other < track.Count; other++)
            if (track.CellOf(other) is var cell && IsInArea(distance, cell.x - start.x, cell.y - start.y)) places.Add(other);
        return places;
    }

    /// <summary>Whether the target is among the allowed positions; always true for the rule Wonders.</summary>
    public static bool isViablePosition(
        FullMapData map, MapSlotCoordinate start, EDirection facing, DistanceStruct distance, MapSlotCoordinate target)
    {
        if (distance.rule == EDistanceRule.Wonders) return true;
        int from = map.Track.PlaceAt(start), to = map.Track.PlaceAt(target);
        if (from < 0 || to < 0) return false;
        if (WalkOf(distance.rule) is var (walk, includeSelf))
            return (includeSelf || from != to) && map.Track.PlacesOf(walk, from, facing, distance.range).Contains(to);
        return distance.rule == EDistanceRule.NoDistance
            ? from == to
            : IsInArea(distance, target.x - start.x, target.y - start.y);
    }

    /// <summary>The slots up to that many steps ahead, whatever the distance's rule.</summary>
    public static List<MapGridSlot> GetAllowPosition_Front(
        FullMapData map, MapSlotCoordinate start, EDirection facing, DistanceStruct distance, bool includeSelf) =>
        Walk(map, start, facing, distance.range, EWalk.Front, includeSelf);

    /// <summary>The slots up to that many steps in all directions but the facing, whatever the distance's rule.</summary>
    public static List<MapGridSlot> GetAllowPosition_Rear(
        FullMapData map, MapSlotCoordinate start, EDirection facing, DistanceStruct distance, bool includeSelf) =>
        Walk(map, start, facing, distance.range, EWalk.Rear, includeSelf);

    /// <summary>The one slot range - 1 steps ahead.</summary>
    public static List<MapGridSlot> GetAllowPosition_Step(FullMapData map, MapSlotCoordinate start, EDirection facing, DistanceStruct distance) =>
        distance.range < 1 ? [] : Walk(map, start, facing, distance.range - 1, EWalk.End, includeSelf: true);

    public static List<MapGridSlot> GetAllowPosition_FullMap(FullMapData map, MapSlotCoordinate start, EDirection facing, DistanceStruct distance) =>
        map.GetAllSlots();

    /// <summary>The first slot that way along the track that holds no NPC and takes cards.</summary>
    public static MapGridSlot? GetAllowPositionWithoutNPC(FullMapData map, MapSlotCoordinate start, EDirection direction)
    {
        if (map.getSlot(start) is not { } slot) return null;
        for (var steps = 1; steps < map.Slots.Length; steps++)
        {
            if (!slot.neighborSlot.TryGetValue(direction, out slot)) return null;
            if (slot.slotNPC == null && slot.AllowsCards) return slot;
            direction = slot.FirstDirectionExcept(direction.GetOppositeDirection());
        }
        return null;
    }

    /// <summary>All slots whose effect is of that class or derived from it, at the smallest number of steps.</summary>
    public static List<MapGridSlot> GetNearestSpecificTile<TEffect>(FullMapData map, MapSlotCoordinate start)
        where TEffect : MapSlotEffectBase => TilesAt<TEffect>(map, start, farthest: false);

    /// <summary>The same at the largest number of steps.</summary>
    public static List<MapGridSlot> GetFarthestSpecificTile<TEffect>(FullMapData map, MapSlotCoordinate start)
        where TEffect : MapSlotEffectBase => TilesAt<TEffect>(map, start, farthest: true);

    /// <summary>All slots whose effect is of exactly that class, nearest first.</summary>
    public static List<MapGridSlot> GetNearestSpecificTileSort<TEffect>(FullMapData map, MapSlotCoordinate start)
        where TEffect : MapSlotEffectBase
    {
        var found = new List<MapGridSlot>();
        var place = map.Track.PlaceAt(start);
        if (place < 0) return found;
        foreach (var (reached, _) in map.Track.Search(place))
            if (map.SlotAt(reached) is var slot && slot.SlotEffect?.GetType() == typeof(TEffect)) found.Add(slot);
        return found;
    }

    public static int GetDistanceSquare(MapGridSlot a, MapGridSlot b) =>
        (a.x - b.x) * (a.x - b.x) + (a.y - b.y) * (a.y - b.y);

    private static bool IsInArea(DistanceStruct distance, int dx, int dy)
    {
        dx = Math.Abs(dx);
        dy = Math.Abs(dy);
        return distance.rule switch
        {
            EDistanceRule.RectangleDistance => dx <= distance.range && dy <= distance.range,
            EDistanceRule.Cross => (dx == 0 || dy == 0) && dx + dy <= distance.range,
            EDistanceRule.Diamond => dx + dy <= distance.range,
            EDistanceRule.FullMap => true,
            _ => false,
        };
    }

    private static (EWalk walk, bool includeSelf)? WalkOf(EDistanceRule rule) => rule switch
    {
        EDistanceRule.Front => (EWalk.Front, true),
        EDistanceRule.Rear => (EWalk.Rear, true),
        EDistanceRule.FrontAndRear => (EWalk.FrontAndRear, true),
        EDistanceRule.Front_NoSelf => (EWalk.Front, false),
        EDistanceRule.Rear_NoSelf => (EWalk.Rear, false),
        EDistanceRule.FrontAndRear_NoSelf => (EWalk.FrontAndRear, false),
        _ => null,
    };

    private static List<MapGridSlot> Walk(FullMapData map, MapSlotCoordinate start, EDirection facing, int range, EWalk walk, bool includeSelf)
    {
        var place = map.Track.PlaceAt(start);
        return place < 0 ? [] : SlotsOf(map, map.Track.PlacesOf(walk, place, facing, range), includeSelf);
    }

    /// <param name="includeSelf">Whether the first place, from which the walk starts, counts.</param>
    private static List<MapGridSlot> SlotsOf(FullMapData map, ReadOnlySpan<int> places, bool includeSelf)
    {
        if (!includeSelf) places = places[1..];
        var slots = new List<MapGridSlot>(places.Length);
        foreach (var place in places) slots.Add(map.SlotAt(place));
        return slots;
    }

    private static List<MapGridSlot> TilesAt<TEffect>(FullMapData map, MapSlotCoordinate start, bool farthest)
    {
        var found = new List<MapGridSlot>();
        var place = map.Track.PlaceAt(start);
        if (place < 0) return found;
        var stepsOfFound = 0;
        foreach (var (reached, steps) in map.Track.Search(place))
        {
            if (map.SlotAt(reached) is not { SlotEffect: TEffect } slot) continue;
            if (found.Count > 0 && steps != stepsOfFound)
            {
                if (!farthest) break;
                found.Clear();
            }
            stepsOfFound = steps;
            found.Add(slot);
        }
        return found;
    }
}
