/*
 * Runs a BattleTimeControl on a clock that the tests move by hand, so no real time passes. The
 * tests step the clock and call CheckForceAction to have the deadline examined, and both callbacks
 * write to one log, which shows their order too.
 */
namespace ZarnGame;

public class BattleTimeControlTests
{
    private readonly BattleClock clock = new();
    private readonly List<string> log = [];

    private BattleTimeControl Start(float seconds, params string[] players) => new(
        clock, 1, seconds, players, () => log.Add("go on"), late => log.Add($"late: {string.Join(',', late)}"), EAckType.StartTurn);

    [Fact]
    public void APauseMovesTheDeadline()
    {
        var timer = Start(10);
        clock.Step(4);
        timer.Pause();
        clock.Step(100);
        timer.CheckForceAction();
        // 4 of the 10 seconds are used up, and the 100 during the pause don't count. After 5 more,
        // 1 is left.
        Assert.Equal(6, timer.GetActionTime());
        timer.Resume();
        clock.Step(5);
        timer.CheckForceAction();
        Assert.Empty(log);

        clock.Step(1);
        timer.CheckForceAction();
        // A second check after the deadline must not let the battle go on twice.
        timer.CheckForceAction();
        Assert.Equal(["late: ", "go on"], log);
    }

    [Fact]
    public void TheBattleGoesOnWhenEverybodyHasAcknowledged()
    {
        var timer = Start(10, "a", "b");
        timer.PlayerAcked("a", EAckType.StartTurn);
        timer.PlayerAcked("a", EAckType.StartTurn);
        // An acknowledgement of another type doesn't count, nor does a repeated one from a.
        timer.PlayerAcked("b", EAckType.EndTurn);
        Assert.Empty(log);
        timer.PlayerAcked("b", EAckType.StartTurn);
        clock.Step(20);
        timer.CheckForceAction();
        Assert.Equal(["go on"], log);
    }

    [Fact]
    public void AtTheDeadlineTheLateOnesAreNamed()
    {
        var timer = Start(10, "a", "b");
        timer.PlayerAcked("a", EAckType.StartTurn);
        clock.Step(10);
        timer.CheckForceAction();
        Assert.Equal(["late: b", "go on"], log);
    }
}
