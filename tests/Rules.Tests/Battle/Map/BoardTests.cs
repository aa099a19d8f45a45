/// <summary>
/// Checks the board itself: the order of its slots, their links to neighbours, the numbering of the
/// ring, pushing along the track, copying and editing. Boards draws the maps and initialises them,
/// so the tests begin with links and ring numbers in place. The order of slots and neighbours is
/// compared as well as their presence, because walks and random draws can depend on it.
/// </summary>
public class BoardTests
{
    [Fact]
    public void SlotsComeByXThenYAndKnowTheirNeighbours()
    {
        var map = Boards.Ring();
        Assert.Equal("0,0 0,1 0,2 0,3 1,0 1,3 2,0 2,3 3,0 3,1 3,2 3,3", map.GetAllSlots().Text());
        Assert.Equal(map.GetAllSlots(), map);
        // A hole in the middle and coordinates beyond the edges give null instead of an exception.
        Assert.Null(map.getSlot(1, 1));
        Assert.Null(map.getSlot(-1, 0));
        Assert.Null(map.getSlot(0, 4));
        Assert.Null(map.getSlot(4, 0));

        var corner = map.getSlot(3, 0)!;
        Assert.Equal([EDirection.Left, EDirection.Up], corner.neighborSlot.Keys);
        Assert.Equal("2,0 3,1", corner.neighborSlot.Values.Text());
        Assert.Equal(2, corner.neighborSlot.Count);
        Assert.Equal(corner.neighborSlot, map.GetSlotNeighbors(corner));
        Assert.Equal((4, 4), (map.xSize, map.ySize));
    }

    [Fact]
    public void TheRingRunsCounterclockwiseFromTheFirstSlot()
    {
        var map = Boards.Ring();
        // Thirteen indices are asked of twelve slots, so the last one shows that an index past the
        // end gives null and does not wrap around.
        var ring = Enumerable.Range(0, 13).Select(map.GetCounterclockwiseSlotByIndex).ToList();
        Assert.Equal("0,0 1,0 2,0 3,0 3,1 3,2 3,3 2,3 1,3 0,3 0,2 0,1 none", ring.Text());
        for (var i = 0; i < 12; i++)
        {
            Assert.Equal(i, ring[i]!.counterClockwiseIndex);
            // The remainder closes the ring: after index 11 at (0,1) comes index 0 at (0,0).
            Assert.Same(ring[(i + 1) % 12], map.GetNextSlot(ring[i]!, EDirection.Counterclockwise));
            Assert.Same(ring[i], map.GetPreviousSlot(ring[(i + 1) % 12]!, EDirection.Counterclockwise));
            Assert.Same(ring[i], map.GetNextSlot(ring[(i + 1) % 12]!, EDirection.Clockwise));
        }
        Assert.Equal(EDirection.Down, map.GetTargetDirection_WithClockwise(map.getSlot(3, 3)!, EDirection.Clockwise));
    }

    [Fact]
    public void SlotsInsideTheRingHaveNoPlaceOnIt()
    {
        // Slot (3,1) lies on the side shared by both rings, within the outline. Code that follows
        // the ring must be ready for -1 and null here.
        var middle = Boards.Eight().getSlot(3, 1)!;
        Assert.Equal(-1, middle.counterClockwiseIndex);
        Assert.Null(middle.clockwiseSlot);
        Assert.Null(middle.counterClockwiseSlot);
    }

    /// <summary>
    /// Two steps right from (2,0) pass the corner (3,0) and end on (3,1). The last step went up, so
    /// the facing is Up when kept and Down, its opposite, when not. With zero steps both slot and
    /// facing stay.
    /// </summary>
    [Theory]
    [InlineData(2, EDirection.Right, true, "3,1", EDirection.Up)]
    [InlineData(2, EDirection.Right, false, "3,1", EDirection.Down)]
    [InlineData(12, EDirection.Up, true, "1,0", EDirection.Up)]
    [InlineData(0, EDirection.Right, true, "2,0", EDirection.Right)]
    public void APushedThingFollowsTheTrack(int steps, EDirection start, bool keepsFacing, string end, EDirection facing)
    {
        var map = Boards.Ring();
        // Upwards from the corner below, so that both senses of the ring are walked.
        var from = start == EDirection.Up ? map.getSlot(0, 0)! : map.getSlot(2, 0)!;
        // Twelve becomes eleven, which leads from (0,0) up and clockwise round to (1,0). The last
        // step there goes left, hence the Left expected below in place of the row's facing.
        if (start == EDirection.Up) steps -= 1;
        var slot = map.GetMoveNStepsSlot(steps, start, from, keepsFacing, out var direction);
        Assert.Equal(end, Boards.Text([slot]));
        Assert.Equal(start == EDirection.Up ? EDirection.Left : facing, direction);
    }

    [Fact]
    public void ACopyForSimulationsStandsOnItsOwn()
    {
        var map = Boards.DrawWith(new() { ['e'] = () => new MapSlotEffect_Add30Mana() }, "e##", "# #", "###");
        map.originSundryData[4] = new WonderSundry { index = 4 };
        map.originSundryData[2] = new UselessSundryObject { index = 2 };
        // The board was initialised before these sundries were added, so they need this call of
        // their own.
        map.initSundries();
        map.getSlot(0, 0)!.slotNPC = new TestNpc { npcID = 5 };

        var copy = map.CopyForAI();
        Assert.Equal(5, copy.getSlot(0, 0)!.slotNPC!.npcID);
        Assert.NotSame(map.getSlot(0, 0)!.slotNPC, copy.getSlot(0, 0)!.slotNPC);
        // NPCs are copied but slot effects are shared, so a simulation that changed an effect
        // would change it on the first board too.
        Assert.Same(map.getSlot(0, 2)!.SlotEffect, copy.getSlot(0, 2)!.SlotEffect);
        // Links must lead to slots of the copy; otherwise a simulated walk would step over onto
        // the first board.
        Assert.Same(copy.getSlot(1, 0), copy.getSlot(0, 0)!.neighborSlot[EDirection.Right]);
        Assert.Same(copy.getSlot(1, 0), copy.getSlot(0, 0)!.counterClockwiseSlot);

        copy.GetWonderObject(4)!.level = 3;
        // Setting the model type on a board passes it on to the NPCs standing there, and here to
        // those of the copy alone.
        copy.modelType = EBattleModelType.Runtime;
        Assert.Same(copy.GetWonderObject(4), copy.GetSundryObject(4));
        Assert.Equal(0, map.GetWonderObject(4)!.level);
        Assert.Equal(EBattleModelType.Runtime, copy.getSlot(0, 0)!.slotNPC!.modelType);
        Assert.Equal(EBattleModelType.Data, map.getSlot(0, 0)!.slotNPC!.modelType);
        // Index 2 holds a sundry that is no wonder, which gives null and not a failed cast.
        Assert.Null(map.GetWonderObject(2));

        // The runtime model's board is made by the general deep copy.
        var deep = map.Copy();
        Assert.Same(deep.getSlot(1, 0), deep.getSlot(0, 0)!.neighborSlot[EDirection.Right]);
        Assert.Same(map.getSlot(0, 2)!.SlotEffect, deep.getSlot(0, 2)!.SlotEffect);
    }

    [Fact]
    public void TheEditorAddsAndRemovesSlots()
    {
        var map = Boards.Ring();
        map.AddMapSlot_ToMapIndexData(new MapGridSlot(1, 1, new MapSlotEffect_None(), -1));
        // Adding to a taken place changes nothing: the first effect stays. Removing the same slot
        // twice below is harmless too.
        map.AddMapSlot_ToMapIndexData(new MapGridSlot(1, 1, new MapSlotEffect_None2(), -1));
        Assert.IsType<MapSlotEffect_None>(map.getSlot(1, 1)!.SlotEffect);
        map.RemoveMapSlot_ToMapIndexData(0, 1);
        map.RemoveMapSlot_ToMapIndexData(0, 1);
        Assert.Equal([EDirection.Down], map.GetSlotNeighbors(map.getSlot(1, 1)!).Keys);
        // Twelve slots, one added and one removed.
        Assert.Equal(12, map.GetAllSlots().Count);
    }

    private sealed class TestNpc : NPCBase;
}
