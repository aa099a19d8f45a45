/*
 * Checks the rules that NPCs on the map share: how they age, leave, return on undo, start with a
 * map and stand on portals. Two empty subclasses, Stone and Dog, stand for a still and a moving
 * NPC, so that nothing but the behaviour of their base classes is tested. NPCs get onto the board
 * through CreateNPCAtPosDA, and hooks such as OnTurnStart return actions that a test has to run
 * with ExcuteOutside before the board changes.
 */
namespace ZarnGame;

public class NpcTests() : BoardFixture(0, 1)
{
    private sealed class Stone : NPCBase;

    private sealed class Dog : MovingNPCBase;

    private MapGridSlot Slot(int x, int y) => Model.mapData.getSlot(x, y)!;

    /// <summary>
    /// Returns what the slot holds after the action has run, so that the tests work with the NPC
    /// that is on the board.
    /// </summary>
    private Stone Place(int x, int y, int owner, int turns)
    {
        new CreateNPCAtPosDA(new(x, y), new Stone { aliveTurns = turns }, owner, 1).ExcuteOutside(Model);
        return (Stone)Slot(x, y).slotNPC!;
    }

    /// <summary>
    /// An NPC with an owner ages only at that owner's turn: owner 1 loses one of 3 turns when
    /// whoseTurn is 1, and none at 0 or -1. One without an owner, -1, ages when whoseTurn is -1,
    /// which stands for the round.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 2)]
    [InlineData(1, 0, 3)]
    [InlineData(1, -1, 3)]
    [InlineData(-1, -1, 2)]
    [InlineData(-1, 0, 3)]
    public void AnNpcGrowsOlderWithItsOwnersTurnsOrWithTheRounds(int owner, int whoseTurn, int left)
    {
        var stone = Place(3, 0, owner, turns: 3);
        foreach (var action in stone.OnTurnStart(Slot(3, 0), Model, whoseTurn)!) action.ExcuteOutside(Model);
        Assert.Equal(left, stone.aliveTurns);
    }

    [Fact]
    public void AnNpcLeavesOnceAndComesBackWithItsId()
    {
        // This other stone takes the first ID, so the tested one has ID 1, and an undo has to
        // bring back just that.
        Place(3, 0, 0, 1);
        var stone = Place(3, 3, 0, 1);
        var removal = Assert.Single(stone.OnNPCExplosion(Slot(3, 3), Model)!);
        // The explosion has already marked the stone as removed, though its action hasn't run yet.
        // A second cause in the same moment must therefore return no second removal, which would
        // throw as below.
        Assert.Empty(stone.OnNPCClear(Slot(3, 3), Model)!);
        removal.ExcuteOutside(Model);
        Assert.Null(Slot(3, 3).slotNPC);
        Assert.Contains("NPC ID error", Assert.Throws<DAExecuteExcetion>(() => removal.ExcuteOutside(Model)).Message);
        removal.UndoOutside(Model);
        Assert.Equal((1, false), (Slot(3, 3).slotNPC!.npcID, Slot(3, 3).slotNPC!.hasRemoved));
    }

    [Theory]
    [InlineData("Banana", true)]
    [InlineData("Angel", true)]
    [InlineData("Spring", false)]
    [InlineData("SecurityRobot", false)]
    public void AMapCanStartOnlyWithNpcsThatNeedNoOwner(string id, bool canStart)
    {
        ShippedContent.Load();
        Assert.Equal(canStart, NPCExcelManager.Instance.GetDataByID(id)!.CanStartOnMap);
        // The entry has to be in originNPCs before InitMapDA runs, since that is what puts it on
        // the board.
        Model.mapData.originNPCs.Add(new StartNPCData(3, 0, id, 1));
        var start = new InitMapDA(Model.mapData);
        if (canStart) start.ExcuteOutside(Model);
        else Assert.Contains("No Such Type", Assert.Throws<DAExecuteExcetion>(() => start.ExcuteOutside(Model)).Message);
        Assert.Equal(canStart, Slot(3, 0).slotNPC != null);
    }

    [Fact]
    public void EveryKindOfNpcHasADescription()
    {
        ShippedContent.Load();
        ENPCType[] without = [ENPCType.Other, ENPCType.God, ENPCType.Building];
        var described = NPCExcelManager.Instance.GetList().Where(static row => row.npcDesc != "").Select(static row => row.npcID);
        // What is left are the kinds, apart from the three excepted ones, whose name is not the
        // npcID of a row with a text. A new enum value thus fails here until the table describes
        // it.
        Assert.Empty(Enum.GetValues<ENPCType>().Except(without).Select(static type => $"{type}").Except(described));
    }

    [Fact]
    public void OnlyMovingNpcsStandOnPortalsAndMove()
    {
        Slot(0, 3).slotEffect = new MapSlotEffect_Portal();
        Assert.Contains("OriginSlot is portal", Assert.Throws<DAExecuteExcetion>(() => Place(0, 3, 0, 1)).Message);
        new CreateNPCAtPosDA(new(0, 3), new Dog(), 0, 1).ExcuteOutside(Model);
        var walk = new NPCMovePositionDA(0, 3, 1, 3, EDirection.Right, 0);
        walk.ExcuteOutside(Model);
        Assert.IsType<Dog>(Slot(1, 3).slotNPC);
        walk.UndoOutside(Model);
        Assert.IsType<Dog>(Slot(0, 3).slotNPC);
        // The undo above has put the dog back on its slot, so a second NPC is refused there.
        Assert.Contains("Battle_SlotHasNPC", Assert.Throws<DAExecuteExcetion>(() => new CreateNPCAtPosDA(new(0, 3), new Dog(), 0, 1).Execute(Model)).Message);
    }
}
