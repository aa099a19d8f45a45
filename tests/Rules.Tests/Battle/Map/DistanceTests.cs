/// <summary>
/// Checks which slots a distance rule reaches, and in which order. Expected results are written as
/// text by Boards, so a wrong order fails like a wrong slot. Rules by area, walks along the track,
/// searches for kinds of tiles and the search for a free slot each have their own tests. Walks over
/// forks are compared with WalkPlainly, a slow search that serves as the measure.
/// </summary>
public class DistanceTests
{
    /// <summary>
    /// Holes are left out: the rectangle of range 1 would hold (1,1), but no slot is there. Front
    /// walks turn with the track, so four steps end on (3,1) after the corner (3,0). Range 99 goes
    /// round the ring and still lists each of the eleven other slots once.
    /// </summary>
    [Theory]
    [InlineData(EDistanceRule.RectangleDistance, 1, "0,0 0,1 1,0")]
    [InlineData(EDistanceRule.Cross, 2, "0,0 0,1 0,2 1,0 2,0")]
    [InlineData(EDistanceRule.Diamond, 3, "0,0 0,1 0,2 0,3 1,0 2,0 3,0")]
    [InlineData(EDistanceRule.FullMap, 0, "0,0 0,1 0,2 0,3 1,0 1,3 2,0 2,3 3,0 3,1 3,2 3,3")]
    [InlineData(EDistanceRule.NoDistance, 9, "0,0")]
    [InlineData(EDistanceRule.Front, 0, "0,0")]
    [InlineData(EDistanceRule.Front, 4, "0,0 1,0 2,0 3,0 3,1")]
    [InlineData(EDistanceRule.Front_NoSelf, 2, "1,0 2,0")]
    [InlineData(EDistanceRule.Rear, 2, "0,0 0,1 0,2")]
    [InlineData(EDistanceRule.Rear_NoSelf, 2, "0,1 0,2")]
    [InlineData(EDistanceRule.FrontAndRear, 1, "0,0 1,0 0,1")]
    [InlineData(EDistanceRule.FrontAndRear_NoSelf, 99, "1,0 2,0 3,0 3,1 3,2 3,3 2,3 1,3 0,3 0,2 0,1")]
    [InlineData(EDistanceRule.Wonders, 9, "")]
    [InlineData(EDistanceRule.NearestWonder, 9, "")]
    public void ReachFromACornerFacingRight(EDistanceRule rule, int range, string expected)
    {
        var map = Boards.Ring();
        var start = new MapSlotCoordinate(0, 0);
        var distance = new DistanceStruct(rule, range);
        var reached = MapDistanceComputer.GetAllowPosition(map, start, EDirection.Right, distance);
        Assert.Equal(expected, reached.Text());

        // The single check must agree with the list, also for holes and for places outside the
        // board, where getSlot gives null. Wonders is the exception: its list is empty here, yet
        // each place passes.
        for (var x = -1; x < 5; x++)
            for (var y = -1; y < 5; y++)
                Assert.Equal(rule == EDistanceRule.Wonders || reached.Contains(map.getSlot(x, y)!),
                    MapDistanceComputer.isViablePosition(map, start, EDirection.Right, distance, new(x, y)));
    }

    [Fact]
    public void WithoutASlotOrAFacing()
    {
        var map = Boards.Ring();
        // Without a slot at the start even FullMap reaches nothing.
        Assert.Empty(MapDistanceComputer.GetAllowPosition(map, new(1, 1), EDirection.Right, new(EDistanceRule.FullMap, 1)));
        // Facing Middle there is no way ahead, so the front is the start alone, while the rear
        // takes in both neighbours.
        Assert.Equal("0,0", MapDistanceComputer.GetAllowPosition(map, new(0, 0), EDirection.Middle, new(EDistanceRule.Front, 3)).Text());
        Assert.Equal("0,0 1,0 0,1", MapDistanceComputer.GetAllowPosition(map, new(0, 0), EDirection.Middle, new(EDistanceRule.Rear, 1)).Text());
    }

    /// <summary>Follows every way there is, however often it meets a slot: slow, but plain.</summary>
    private static List<MapGridSlot> WalkPlainly(MapGridSlot start, EDirection facing, int range)
    {
        var met = new List<MapGridSlot> { start };
        void Follow(MapGridSlot slot, EDirection direction, int steps)
        {
            // Only the remaining steps end the search. Slots already met are walked again, because
            // a second way may arrive with more steps left and so reach further.
            if (steps == 0 || !slot.neighborSlot.TryGetValue(direction, out var next)) return;
            if (!met.Contains(next)) met.Add(next);
            // Turning back is ruled out, and the order of the neighbour keys decides which branch
            // is listed first.
            foreach (var onward in next.neighborSlot.Keys)
                if (onward != direction.GetOppositeDirection()) Follow(next, onward, steps - 1);
        }
        Follow(start, facing, range);
        return met;
    }

    [Fact]
    public void WalksOverForksMeetSlotsInTheOrderOfAPlainSearch()
    {
        // Many small loops make ways of different lengths meet, which is where a faster search
        // could miss slots or change their order.
        var map = Boards.Draw(
            "#######",
            "# # # #",
            "#######",
            "#  ## #",
            "#######");
        foreach (var start in map)
            foreach (var facing in start.neighborSlot.Keys)
                for (var range = 0; range <= 14; range++)
                    Assert.Equal(WalkPlainly(start, facing, range).Text(), MapDistanceComputer.GetAllowPosition_Front(
                        map, start.GetCoordinate(), facing, new(EDistanceRule.FullMap, range), true).Text());
    }

    [Theory]
    [InlineData(0, "")]
    [InlineData(1, "1,0")]
    [InlineData(2, "2,0")]
    [InlineData(4, "3,1")]
    public void TheSlotSomeStepsAhead(int range, string expected)
    {
        // The fork at (3,0) leads up first, then right: the last way counts, unless it is too short.
        var map = Boards.Draw("#  #   ", "#  #   ", "####   ");
        // The range counts the start as one: 1 gives (1,0) itself, 4 gives (3,1) by way of (2,0)
        // and (3,0), and 0 gives nothing.
        Assert.Equal(expected, MapDistanceComputer.GetAllowPosition_Step(map, new(1, 0), EDirection.Right, new(default, range)).Text());
        var forked = Boards.Eight();
        // The third slot lies one past the fork at (3,0), where both (3,1) and (4,0) could follow;
        // a single slot is returned.
        Assert.Equal("3,1", MapDistanceComputer.GetAllowPosition_Step(forked, new(2, 0), EDirection.Right, new(default, 3)).Text());
    }

    [Fact]
    public void TilesOfAKindByStepsAlongTheTrack()
    {
        var map = Boards.DrawWith(new()
        {
            ['w'] = () => new MapSlotEffect_Wonder(),
            ['m'] = () => new MapSlotEffect_WonderMulti(),
            ['p'] = () => new MapSlotEffect_PreEffect { realEffect = new MapSlotEffect_Portal() },
        },
            "##w#",
            "m  p",
            "#  #",
            "s#mw");
        var start = new MapSlotCoordinate(0, 0);
        // Both tiles lie two steps away, one each way round, and count as wonders though they are
        // of the multi kind.
        Assert.Equal("2,0 0,2", MapDistanceComputer.GetNearestSpecificTile<MapSlotEffect_Wonder>(map, start).Text());
        // Distance is the shorter way round: (2,3) is five steps away upwards and seven to the
        // right.
        Assert.Equal("2,3", MapDistanceComputer.GetFarthestSpecificTile<MapSlotEffect_Wonder>(map, start).Text());
        // The sorted list leaves out the multi tiles and gives the others by distance, three steps
        // and then five.
        Assert.Equal("3,0 2,3", MapDistanceComputer.GetNearestSpecificTileSort<MapSlotEffect_Wonder>(map, start).Text());
        // A drawn tile counts as its real effect, so the portal inside is found.
        Assert.Equal("3,2", MapDistanceComputer.GetNearestSpecificTile<MapSlotEffect_Portal>(map, start).Text());
        Assert.Empty(MapDistanceComputer.GetNearestSpecificTile<MapSlotEffect_GoodEvent>(map, start));
    }

    [Fact]
    public void TheFirstFreeSlotAlongTheTrack()
    {
        var map = Boards.DrawWith(new() { ['p'] = () => new MapSlotEffect_Portal() }, "###", "# p", "###");
        map.getSlot(2, 0)!.slotNPC = new Obstacle();
        // Slot (2,0) is occupied and (2,1) is a portal, which is passed over although nobody
        // stands there.
        Assert.Equal("2,2", Boards.Text([MapDistanceComputer.GetAllowPositionWithoutNPC(map, new(1, 0), EDirection.Right)]));
        Assert.Null(MapDistanceComputer.GetAllowPositionWithoutNPC(map, new(1, 0), EDirection.Up));
        foreach (var slot in map) slot.slotNPC = new Obstacle();
        // With all slots taken the search must end after one round instead of circling for ever.
        Assert.Null(MapDistanceComputer.GetAllowPositionWithoutNPC(map, new(1, 0), EDirection.Right));
    }

    private sealed class Obstacle : NPCBase;
}
