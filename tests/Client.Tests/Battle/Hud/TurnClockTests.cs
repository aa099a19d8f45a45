/*
 * Runs the turn timer in simulated time and records what it reports. The constructor builds the
 * clock from its template under a bare canvas and connects both delegates to heard, so a test only
 * starts the countdown and lets the host wait.
 */
using Engine;

namespace ZarnGame;

public sealed class TurnClockTests : IDisposable
{
    private readonly HeadlessHost host = new();
    private readonly TurnTimerObject clock;
    private readonly List<string> heard = [];

    public TurnClockTests()
    {
        var canvas = new SceneObject("Canvas", rect: true).AddComponent<Canvas>();
        clock = StaticDataGetter.Templates.Instantiate(nameof(TurnTimerObject), canvas.Transform)!.GetComponent<TurnTimerObject>()!;
        // The text is read at the moment of the call, which ties each report to the time
        // displayed.
        clock.Del_AfterTimeThreshold1 = () => heard.Add($"idle at {clock.turnTimeText.Content}");
        clock.Del_WhenTimesUp = () => heard.Add("over");
        clock.DisplayClock(true);
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void ItTellsWhoeverWaitsAndThatTheTimeIsOver()
    {
        clock.StartCountdown(30);
        Assert.Equal("30", clock.turnTimeText.Content);
        host.Wait(31);
        // Reports come after a little more than 10 and 20 seconds, when just under 20 and 10 are
        // left and the display has already dropped to 19 and 09.
        Assert.Equal(["idle at 19", "idle at 09", "over"], heard);
        Assert.Equal("00", clock.turnTimeText.Content);
    }

    [Fact]
    public void TheLastFiveSecondsTick()
    {
        // The odd start keeps the samples away from full seconds: they fall at 5.95, 4.95 and so
        // on down to 0.95, then past the end. Five of them lie between 5 and 0.
        clock.StartCountdown(7.05f);
        host.Wait(0.1);
        // Select is lazy, so the waiting happens while the assertion goes through the sequence.
        var ticks = Enumerable.Range(0, 8).Select(_ =>
        {
            host.Wait(1);
            return AudioManager.Instance.Object.GetComponentsInChildren<AudioSource>().Count;
        });
        Assert.Equal([0, 1, 1, 1, 1, 1, 0, 0], ticks);
    }

    [Fact]
    public void AnActionStartsTheWaitAnew()
    {
        clock.StartCountdown(16);
        host.Wait(8);
        clock.ResetActionTime();
        // Fifteen seconds pass in all, but only 7 since the reset. Without it the first report
        // would have come after about 10.
        host.Wait(7);
        Assert.Empty(heard);
    }

    [Fact]
    public void WithoutTimeItStandsStill()
    {
        clock.StartCountdown(0);
        host.Wait(1);
        clock.StartCountdown(5);
        clock.StopCountdown();
        host.Wait(6);
        Assert.Empty(heard);
    }
}
