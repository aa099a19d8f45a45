/*
 * Steps a BattleClock by hand and checks that callbacks run by due time, with ties in the order of
 * asking.
 */
namespace ZarnGame;

public class BattleClockTests
{
    [Fact]
    public void WaitsEndInOrderOfTimeAndThenOfAsking()
    {
        var clock = new BattleClock();
        var log = new List<string>();
        clock.After(2, () => log.Add($"late {clock.Now}"));
        clock.After(1, () =>
        {
            log.Add("first");
            clock.After(0.5, () => log.Add($"asked meanwhile {clock.Now}"));
        });
        clock.After(1, () => log.Add("second"));

        // One step also runs what is asked for on the way: 0.5 asked for at 1 is due at 1.5, and
        // Now reads 1.5 then, not 1.75.
        clock.Step(1.75);
        Assert.Equal(["first", "second", "asked meanwhile 1.5"], log);

        clock.Step(1);
        Assert.Equal("late 2", log[^1]);
        Assert.Equal(2.75, clock.Now);
    }
}
