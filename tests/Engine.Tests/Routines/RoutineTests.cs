using System.Collections;
using Engine;

public class RoutineTests : WorldFixture
{
    [Fact]
    public void TheFirstStepRunsInsideTheCallAndWaitsFollowTheClocks()
    {
        var a = Make("a");
        var routine = a.StartRoutine(Steps());
        Assert.Contains("first", Calls);
        Step();
        Assert.Contains("second", Calls);
        World.Clock.TimeScale = 0.5f;
        Step(10, 0.05);
        Assert.DoesNotContain("third", Calls);
        Step(2, 0.05);
        Assert.Contains("third", Calls);
        Assert.Equal(RoutineState.Done, routine.State);

        IEnumerator Steps()
        {
            Calls.Add("first");
            yield return null;
            Calls.Add("second");
            yield return Wait.Seconds(0.29f);
            Calls.Add("third");
        }
    }

    [Fact]
    public void AWaiterGoesOnHoweverTheOtherEndedAndFinallyBlocksRun()
    {
        var a = Make("a");
        var b = Make("b");
        a.StartRoutine(Outer(b.StartRoutine(Endless()), "stopped"));
        a.StartRoutine(Outer(b.StartRoutine(Broken()), "failed"));
        Step();
        Assert.Contains("broken", TakeError());
        b.Object.SetActive(false);
        Step();
        Assert.Equal(["cleaned", "failed", "stopped"], Calls.Where(call => !call.Contains('.')).Order());

        IEnumerator Outer(Routine other, string note)
        {
            yield return other;
            Calls.Add(note);
        }

        IEnumerator Endless()
        {
            try
            {
                while (true) yield return Wait.FixedStep;
            }
            finally
            {
                Calls.Add("cleaned");
            }
        }

        static IEnumerator Broken()
        {
            yield return null;
            throw new InvalidOperationException("broken");
        }
    }

    [Fact]
    public void RoutinesEndWithTheirObjectsActivityButNotWithTheComponentsFlag()
    {
        var a = Make("a");
        var routine = a.StartRoutine(Forever());
        a.Enabled = false;
        Step();
        Assert.True(routine.IsRunning);
        a.Object.SetActive(false);
        Assert.Equal(RoutineState.Stopped, routine.State);
        a.Object.SetActive(true);
        Step();
        Assert.False(routine.IsRunning);

        static IEnumerator Forever()
        {
            while (true) yield return null;
        }
    }

    [Fact]
    public void TasksContinueOnTheMainThreadInTheNextFrame()
    {
        var home = Thread.CurrentThread;
        var frames = new List<long>();
        Run().Forget();
        Step(3);
        Assert.Equal([0, 1, 2], frames);
        Assert.True(World.IsIdle);

        async Task Run()
        {
            frames.Add(Clock.FrameCount);
            await Delay.NextFrame();
            frames.Add(Clock.FrameCount);
            await Delay.NextFrame();
            Assert.Same(home, Thread.CurrentThread);
            frames.Add(Clock.FrameCount);
        }
    }
}
