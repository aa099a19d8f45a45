/*
 * Checks that each way of moving a player sets slot and facing and can be undone. The player
 * starts at (0,0) facing right, and `Place` gives "(x,y) Facing", with nothing before the space
 * for somebody off the board. Further tests cover players who have died, positions and players
 * that don't exist, and the lists of steps that a push or a pull is made of.
 */
namespace ZarnGame;

public class PositionTests() : BoardFixture(0, 1)
{
    public static TheoryData<DisplayActionBase, string> Moves => new()
    {
        { new MoveOneStepDA(0, EDirection.Right, new(0, 0, null, 0), new(1, 0, null, 0)), "(1,0) Right" },
        { new SetDirectionDA(0, EDirection.Up, false, isClockwise: true), "(0,0) Up" },
        { new SlideToPosDA(0, new(0, 0), new(2, 0), EDirection.Left, EDirection.Right), "(2,0) Left" },
        { new FlyToPosDA(0, new(0, 0), new(3, 3), EDirection.Down, 1), "(3,3) Down" },
        { new TeleportToPosDA(0, 3, 0, EDirection.Up, false, true, "", true, true), "(3,0) Up" },
        { new TeleportToPosAndHideDA(0, TeleportToPosAndHideDA.Nowhere, TeleportToPosAndHideDA.Nowhere, EDirection.Clockwise), " Clockwise" },
        { new ShowToPosDA(0, 0, 3, EDirection.Right, false, true, ""), "(0,3) Right" },
        { new DisapearDA(0, 0, 0, 0, 0, EDirection.Down, false, false, ""), "(0,0) Down" },
        { new PlayerMoveOneStep_NewDA(0, 0, 0, 0, 1, EDirection.Up, EMoveType.Jump, 0.2f), "(0,1) Up" },
    };

    /// <summary>
    /// The rows are actions that a test runner can't be counted on to serialise, so they are built
    /// when the test runs and not at discovery.
    /// </summary>
    [Theory]
    [MemberData(nameof(Moves), DisableDiscoveryEnumeration = true)]
    public void AMoveSetsPlaceAndFacingAndCanBeTakenBack(DisplayActionBase move, string place)
    {
        var sense = Player(0).currentClockDirection;
        move.ExcuteOutside(Model);
        Assert.Equal(place, Place(0));
        move.UndoOutside(Model);
        // The turning sense and the remaining steps must come back as well; a move that restores
        // just the slot would distort the next one.
        Assert.Equal(("(0,0) Right", sense, 0), (Place(0), Player(0).currentClockDirection, Player(0).remainStep));
    }

    [Fact]
    public void WhoeverDiedOnTheWayStaysOffTheBoard()
    {
        // Having no slot marks the player as dead. Moves still queued for him may turn him but
        // must not put him back on the board.
        Player(0).currentSlot = null;
        List<DisplayActionBase> moves =
        [
            new PlayerMoveOneStep_NewDA(0, 0, 0, 0, 1, EDirection.Up, EMoveType.Jump, 0.2f),
            new ShowToPosDA(0, 0, 3, EDirection.Right, false, true, ""),
            new TeleportToPosDA(0, 3, 0, EDirection.Up, false, true, "", true, true),
        ];
        foreach (var move in moves) move.ExcuteOutside(Model);
        Assert.Null(Player(0).currentSlot);
        // Undone last to first, so each step finds what it left behind. The static call is needed
        // because the list's own `Reverse` works in place and returns nothing.
        foreach (var move in Enumerable.Reverse(moves)) move.UndoOutside(Model);
        Assert.Equal(" Right", Place(0));
    }

    [Fact]
    public void MovesRefuseWhatTheBoardDoesNotHave()
    {
        Assert.Contains("Position is Null",
            Assert.Throws<DAExecuteExcetion>(() => new FlyToPosDA(0, new(0, 0), new(1, 1), EDirection.Up, 1).Execute(Model)).Message);
        Assert.Contains("PlayerIndex Not exist", Assert.Throws<DAExecuteExcetion>(() => new ModifyStepDA(5, 1, true).Execute(Model)).Message);
    }

    [Fact]
    public void APushGoesAwayFromTheCasterAlongTheTrackAndAPullTowardsHim()
    {
        // From (2,0) two steps away from the caster lead over the corner (3,0) to (3,1), so the
        // push follows the track and not a straight line.
        Put(1, 2, 0, EDirection.Left);
        var push = PlayerMoveOneStep_NewDA.GetPushEnemyPlayerDAList(Model, Player(0), Player(1), 2, 2, out var target);
        Assert.Equal(new MapSlotCoordinate(3, 1), target);
        foreach (var action in push) action.ExcuteOutside(Model);
        Assert.StartsWith("(3,1)", Place(1));
        Assert.IsType<RemoveEffectOnSlotDA>(push[^1]);

        // The push has moved the player, so he is put back before the pull, which ends on the
        // caster's own slot.
        Put(1, 2, 0, EDirection.Left);
        var pull = PlayerMoveOneStep_NewDA.GetAttractEnemyPlayerDAList(Model, Player(0), Player(1), 3, 2, out target)!;
        Assert.Equal(new MapSlotCoordinate(0, 0), target);
        foreach (var action in pull) action.ExcuteOutside(Model);
        Assert.StartsWith("(0,0)", Place(1));
        // With 0 as the last number there is no pull, and the answer is null and not an empty
        // list. Callers have to check for it.
        Assert.Null(PlayerMoveOneStep_NewDA.GetAttractEnemyPlayerDAList(Model, Player(0), Player(1), 3, 0, out target));
    }
}
