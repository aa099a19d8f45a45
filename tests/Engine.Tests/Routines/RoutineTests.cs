/*
 * Drives routines and tasks by stepping the fixture's world by hand, so waits end after a known
 * number of frames. Components from Make start the routines, which leave notes in Calls, and the
 * asserts compare these notes with the steps taken so far. Calls also receives entries with a dot
 * in them, which the tests filter out where they compare the whole list. Errors that routines,
 * tasks or listeners throw don't reach the test but are logged, and TakeError fetches them.
 */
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
        // At half speed ten steps of 0.05 give 0.25 seconds of game time, short of 0.29. The two
        // after them make it 0.30.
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
        // Both waiters run on a and wait for routines of b, so switching b off ends what they wait
        // for but not the waiters themselves.
        a.StartRoutine(Outer(b.StartRoutine(Endless()), "stopped"));
        a.StartRoutine(Outer(b.StartRoutine(Broken()), "failed"));
        Step();
        Assert.Contains("broken", TakeError());
        b.Object.SetActive(false);
        Step();
        // Sorted, because only the presence of the notes counts here, not the order in which they
        // came.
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
        // Switching the object on again doesn't revive the routine; it has to be started anew.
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
        // The task runs up to its first await inside this call, before any step, which gives the 0
        // among the frames.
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
            // A failure here would end the task before it adds its last number, so the comparison
            // of the frames would fail as well.
            Assert.Same(home, Thread.CurrentThread);
            frames.Add(Clock.FrameCount);
        }
    }

    [Fact]
    public void WhatWaitsWithinAFrameGoesOnInTheNextOne()
    {
        var a = Make("a");
        // Starts both from within a running frame. Their waits must not end in that same frame,
        // even if it still has routines and tasks to continue.
        a.Then["Frame"] = () =>
        {
            a.StartRoutine(Steps());
            Run().Forget();
        };
        Step();
        Assert.DoesNotContain("routine", Calls);
        Assert.DoesNotContain("task", Calls);
        Step();
        Assert.Contains("routine", Calls);
        Assert.Contains("task", Calls);

        IEnumerator Steps()
        {
            yield return null;
            Calls.Add("routine");
        }

        async Task Run()
        {
            await Delay.NextFrame();
            Calls.Add("task");
        }
    }

    [Fact]
    public void DelaysCountRealTimeAndCanBeCancelledAndOnlyFailuresAreLogged()
    {
        using var cancel = new CancellationTokenSource();
        // With game time standing still, only real time can end the delays.
        World.Clock.TimeScale = 0;
        Run(CancellationToken.None).Forget();
        Run(cancel.Token).Forget();
        Step(3);
        cancel.Cancel();
        // Five steps of a sixtieth are 0.08 seconds, so the other delay of 0.2 is still running.
        // Ten more make 0.25 and end it.
        Step(2);
        Assert.Equal(["cancelled"], Calls);
        Step(10);
        Assert.Equal(["cancelled", "over"], Calls);
        Assert.Contains("on purpose", TakeError());
        Assert.True(World.IsIdle);

        async Task Run(CancellationToken token)
        {
            try
            {
                await Delay.Seconds(0.2, token);
            }
            catch (OperationCanceledException)
            {
                Calls.Add("cancelled");
                // Thrown on so that the task ends as cancelled, which Forget doesn't log, unlike
                // the exception below.
                throw;
            }
            Calls.Add("over");
            throw new InvalidOperationException("on purpose");
        }
    }

    [Fact]
    public void OneWaitServesManyRoutines()
    {
        var a = Make("a");
        var wait = Wait.Seconds(0.1f);
        a.StartRoutine(Steps("first"));
        Step(4);
        a.StartRoutine(Steps("second"));
        // The wait takes six steps. The first routine has had eight by now and the second four, so
        // the time must be counted for each routine and not in the shared wait, or both would end
        // together.
        Step(4);
        Assert.Contains("first", Calls);
        Assert.DoesNotContain("second", Calls);

        IEnumerator Steps(string name)
        {
            yield return wait;
            Calls.Add(name);
        }
    }

    [Fact]
    public void StoppingEndsTheInnerStepsFirstAndWakesNobodyWhoEndsToo()
    {
        var a = Make("a");
        var other = Make("other", a.Transform);
        var inner = a.StartRoutine(Hold("inner"));
        // One waiter sits on a child of the object and one on the object itself. Both end together
        // with the routine they wait for, so neither may go on to its note.
        other.StartRoutine(After(inner));
        a.StartRoutine(After(inner));
        a.Object.SetActive(false);
        var outer = other.StartRoutine(Hold("no"));
        Step();
        Assert.DoesNotContain("after", Calls);
        Calls.Clear();

        a.Object.SetActive(true);
        Calls.Clear();
        outer = a.StartRoutine(Outer());
        // The inner enumerator is a step of the same routine, not a routine of its own. Stopping
        // runs its finally block at once, before that of the enumerator which yielded it.
        outer.Stop();
        Step(2);
        Assert.Equal(["inner", "outer"], Calls.Where(call => !call.Contains('.')));

        IEnumerator Outer()
        {
            try
            {
                yield return Hold("inner");
            }
            finally
            {
                Calls.Add("outer");
            }
        }

        IEnumerator Hold(string name)
        {
            try
            {
                while (true) yield return null;
            }
            finally
            {
                Calls.Add(name);
            }
        }

        IEnumerator After(Routine routine)
        {
            yield return routine;
            Calls.Add("after");
        }
    }

    [Fact]
    public void AFailingListenerStopsOnlyItselfAndADestroyedComponentRunsNothing()
    {
        var a = Make("a");
        var routine = a.StartRoutine(Once());
        routine.WhenEnded(_ => throw new InvalidOperationException("listener"));
        routine.WhenEnded(_ => Calls.Add("told"));
        Step();
        Assert.Contains("listener", TakeError());
        Assert.Contains("told", Calls);

        // Replaces the routine, which had ended by itself, with one started during the
        // destruction. Finding Stopped afterwards shows that the start gave back an ended routine
        // instead of throwing.
        a.Then["Destroyed"] = () => routine = a.StartRoutine(Once());
        a.DestroyNow();
        Assert.Equal(RoutineState.Stopped, routine.State);
        Assert.Equal(RoutineState.Stopped, a.StartRoutine(Once()).State);

        static IEnumerator Once()
        {
            yield return null;
        }
    }
}
